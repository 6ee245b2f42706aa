import { Component, DestroyRef, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { inTime } from '../../../../Services/in-time';
import { LoadProgress } from '../../../../ui/load-progress';
import { nextFocus } from '../../../../ui/next-focus';
import { PhoneBack } from '../../../../ui/phone-back';
import { patience } from '../../../../ui/player-load';
import type { CreditCardInfoDto } from '../../../Models/credit-card';
import { CashierMiscService } from '../../../Services/cashier-misc.service';
import { CashierRequests } from '../../../Services/cashier-requests';
import { CashierService } from '../../../Services/cashier.service';
import { askOnce } from '../../Shared/form-loads';
import { RefusalText } from '../../Shared/refusal-text';
import type { Refusal } from '../../Shared/verdict';
import { deletionVerdict, saveVerdict } from '../card-answers';
import { CardLogo } from '../card-logo';
import { CreditcardDepositComponent } from '../creditcard-deposit/creditcard-deposit';
import { WalletCard } from './wallet-card';

const View = { Cards: 0, Form: 1, Question: 2, Deposit: 3 } as const;
type View = (typeof View)[keyof typeof View];

/** The cards that a player keeps with the cashier: to pay with, to add, to change and to delete. */
@Component({
  selector: 'app-creditcard-wallet',
  imports: [
    CardLogo,
    CreditcardDepositComponent,
    LoadProgress,
    PhoneBack,
    RefusalText,
    TranslatePipe,
    WalletCard,
  ],
  templateUrl: './creditcard-wallet.html',
  styleUrl: './creditcard-wallet.css',
})
export class CreditcardWalletComponent {
  private readonly cashier = inject(CashierService);
  private readonly focus = nextFocus();
  private readonly misc = inject(CashierMiscService);
  private readonly page = inject(DestroyRef);
  private readonly requests = inject(CashierRequests);
  protected readonly View = View;

  protected readonly _creditCards = askOnce(
    this.cashier.GetCreditCardsInfo,
    (cards) => cards ?? [],
  );
  protected readonly _Step = signal<View>(View.Cards);
  /** None: a new one. */
  protected readonly _creditCardSelected = signal<CreditCardInfoDto | undefined>(undefined);
  protected readonly loadUpdate = signal(false);
  /** Why the last press was refused. */
  protected readonly refusal = signal<Refusal | undefined>(undefined);

  protected show(view: View, card?: CreditCardInfoDto): void {
    this._creditCardSelected.set(card);
    this._Step.set(view);
    this.refusal.set(undefined);
  }

  /** Back to the cards, as they are now. */
  protected GetCreditCards(): void {
    this.show(View.Cards);
    this._creditCards.repeat();
  }

  protected async AddUpdateCreditCard(card: CreditCardInfoDto, isDeletion = false): Promise<void> {
    if (this.loadUpdate()) return;
    this.loadUpdate.set(true);
    this.refusal.set(undefined);
    const question = this.requests.ask((base, session) =>
      this.cashier.AddUpdateCreditCard(base, card, isDeletion, session),
    );
    const reply = firstValueFrom(question, { defaultValue: undefined });
    const answer = await inTime(reply, patience).catch(() => undefined);
    this.loadUpdate.set(false);
    if (this.page.destroyed) return;
    const verdict = isDeletion ? deletionVerdict(answer) : saveVerdict(answer);
    if (verdict !== 'accepted') {
      this.refusal.set(verdict);
      // A button that is busy lets go of it.
      this.focus('.main-button');
      return this.misc.tellRefusal(verdict);
    }
    // Those from before know nothing of it.
    this._creditCards.answer.set(undefined);
    this.GetCreditCards();
    const change = card.Id ? 'Cashier.UpdateS' : 'Cashier.CreateS';
    void this.misc.SetMsjSuccess(isDeletion ? 'Cashier.DeleteS' : change);
  }
}
