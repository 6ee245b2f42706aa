import {
  Component,
  computed,
  inject,
  input,
  model,
  OnInit,
  output,
  type Signal,
} from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../../environments/environment';
import { DeviceInfo } from '../../../../device/device-info';
import { LoadProgress } from '../../../../ui/load-progress';
import { nextFocus, problem } from '../../../../ui/next-focus';
import { PhoneBack } from '../../../../ui/phone-back';
import { packWalletCard } from '../../../control-data';
import type { CreditCardInfoDto } from '../../../Models/credit-card';
import type { CountryDto, StateDto } from '../../../Models/customer';
import { CashierSessions } from '../../../Services/cashier-sessions';
import { CardField, lastMonth } from '../../Shared/card-field';
import { Form, ofLength } from '../../Shared/form';
import { countries, customerDetails, statesOf } from '../../Shared/form-loads';
import { PaymentChoice } from '../../Shared/payment-choice';
import { PaymentField } from '../../Shared/payment-field';
import { RefusalText } from '../../Shared/refusal-text';
import type { Refusal } from '../../Shared/verdict';
import { CardHolder } from '../card-holder';

interface BillingAddress {
  readonly Address: string;
  readonly Country: CountryDto | undefined;
  /** Null: none is chosen, and not every country has any. */
  readonly State: StateDto | null;
  readonly City: string;
  readonly PostalCode: string;
}

/** A new card with its billing address, or another address for one that is stored. */
@Component({
  selector: 'app-wallet-card',
  imports: [
    CardField,
    CardHolder,
    LoadProgress,
    PaymentChoice,
    PaymentField,
    PhoneBack,
    RefusalText,
    TranslatePipe,
  ],
  templateUrl: './wallet-card.html',
  styles: `
    .closing {
      text-wrap: pretty;
    }
    .link {
      color: var(--info);
      font: inherit;
      text-decoration: underline;
    }
  `,
})
export class WalletCard implements OnInit {
  private readonly device = inject(DeviceInfo);
  private readonly focus = nextFocus();
  private readonly navigation = inject(NavController);
  private readonly sessions = inject(CashierSessions);

  /** As the server listed it; undefined for a new one. */
  readonly card = input<CreditCardInfoDto>();
  /** Whether there are cards to go back to. */
  readonly hasOthers = input.required<boolean>();
  readonly loadUpdate = input.required<boolean>();
  /** Why the last press was refused. */
  readonly refusal = model<Refusal>();
  /** The card as it travels. */
  readonly save = output<CreditCardInfoDto>();
  readonly leave = output();

  /** What the player types of the card lives here alone, and goes with the form. */
  protected readonly typed = {
    form: new Form(() => ({ CreditCardNumber: '', Exp_Month: '', Exp_Year: '' }), {
      CreditCardNumber: ofLength('Cashier.InvalidCreditCard', 16),
      Exp_Month: ofLength('Cashier.InvalidMonth', 2),
      Exp_Year: ofLength('Cashier.InvalidYear', 2),
    }),
  };
  protected readonly address = {
    form: new Form<BillingAddress>(
      () => ({ Address: '', Country: undefined, State: null, City: '', PostalCode: '' }),
      { State: (state) => (state || !this.needsState() ? '' : 'Cashier.Mandatory') },
      { State: 'Country' },
    ),
  };
  protected readonly lastMonth = lastMonth;
  protected readonly thisYear = thisYear;

  protected readonly _customerDetails = customerDetails();
  protected readonly _countries = countries();
  protected readonly _states = statesOf(() => this.address.form.values().Country);
  /** While the states aren't known, the country may have some. */
  private readonly needsState: Signal<boolean> = computed(
    () => this._states.answer()?.length !== 0,
  );

  ngOnInit(): void {
    this.address.form.fill(this.stored());
  }

  protected submit(): void {
    this.refusal.set(undefined);
    const card = this.card() ?? this.typed.form.press();
    const address = this.address.form.press();
    if (!card || !address) return this.focus(problem);
    const { State, ...others } = address;
    const { CustomerInfo } = this.sessions;
    this.save.emit({
      ...(this.card() ?? { Id: 0, DeviceInfo: this.device.read() }),
      ...packWalletCard(card, environment.CardPacking),
      Address: { ...this.stored(), ...others, State: State ?? undefined },
      CustomerInfo: { ...CustomerInfo, ip: CustomerInfo.ip ?? environment.CardPlaceholderIp },
    });
  }

  protected GoEditPersonalInfo(): void {
    void this.navigation.navigateForward('/backend/playerInfo');
  }

  private stored() {
    return this.card()?.Address ?? {};
  }
}

/** A card that is good to the end of an earlier year pays no more. */
function thisYear(typed: string): string {
  const year = String(new Date().getFullYear()).slice(-2);
  return typed.length >= 2 && Number(typed) < Number(year) ? year : typed;
}
