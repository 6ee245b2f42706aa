import { Component, computed, inject, input, OnInit, output, type Signal } from '@angular/core';
import { of } from 'rxjs';
import { PlayerLoad } from '../../../../ui/player-load';
import type { AccountDepositModel, AccountRestrictionsModel } from '../../../Models/accounts';
import type { CurrencyDto } from '../../../Models/banks';
import { CashierRequests } from '../../../Services/cashier-requests';
import { CashierService } from '../../../Services/cashier.service';
import {
  AccountDraft,
  type AccountField,
  type AccountValues,
  haveCome,
} from '../../Shared/accounts/account-draft';
import { AccountEditor } from '../../Shared/accounts/account-editor';
import { ActionAccount } from '../../Shared/accounts/saved-accounts';
import { ofLength } from '../../Shared/form';
import { askOnce } from '../../Shared/form-loads';
import { bareVerdict } from '../../Shared/verdict';

interface RuledField extends AccountField {
  /** What the server calls the field in its rules. */
  readonly flag: keyof AccountRestrictionsModel;
}

const fields: readonly RuledField[] = [
  { flag: 'Country', name: 'CountryId', label: 'Cashier.Transfer.Country', isHalf: true },
  { flag: 'State', name: 'StateId', label: 'Cashier.Transfer.State', isHalf: true },
  { flag: 'Bank', name: 'Bank', label: 'Cashier.Transfer.BeneficiaryBank', isHalf: true },
  { flag: 'Currency', name: 'CurrencyId', label: 'Cashier.Transfer.Currency', isHalf: true },
  { flag: 'Address', name: 'Address', label: 'Cashier.Transfer.Address' },
  { flag: 'Alias', name: 'Alias', label: 'Cashier.Transfer.Alias', isHalf: true },
  {
    flag: 'TypeIdentification',
    name: 'TypeIdentificationId',
    label: 'Cashier.Transfer.TypeIdentification',
    isHalf: true,
  },
  {
    flag: 'Identification',
    name: 'Identification',
    label: 'Cashier.Transfer.Identification',
    isHalf: true,
  },
  {
    flag: 'TypeAccount',
    name: 'TypeAccountId',
    label: 'Cashier.Transfer.TypeAccount',
    isHalf: true,
  },
  { flag: 'AccountNumber', name: 'Account', label: 'Cashier.Transfer.Account' },
  { flag: 'Email', name: 'Email', label: 'Cashier.Transfer.Email' },
  { flag: 'Swift', name: 'Swift', label: 'Cashier.Transfer.Swift', isHalf: true },
  { flag: 'SinpeOrClabe', name: 'Sinpe_Clabe', label: 'Cashier.Transfer.SinpeClabe', isHalf: true },
  { flag: 'PropetaryName', name: 'PropetaryName', label: 'Cashier.Transfer.PropetaryName' },
  {
    flag: 'PropetaryAddress',
    name: 'PropetaryAddress',
    label: 'Cashier.Transfer.PropetaryAddress',
  },
  { flag: 'Description', name: 'Description', label: 'Cashier.Transfer.Description' },
];

const isLong = ofLength('Cashier.Mandatory', 5, Infinity);

/**
 * Adds, changes or deletes an account that the player transfers from and is paid to. Which fields it has is
 * for the server to say, by bank and country.
 */
@Component({
  selector: 'app-tr-accounts',
  imports: [AccountEditor],
  template: `
    <app-account-editor
      [draft]="draft"
      [ActionAccount]="ActionAccount()"
      [name]="AccountSelected()?.Alias ?? ''"
      [fields]="isSettled() ? shown() : undefined"
      [banks]="_Banks"
      [currencies]="_CurrencyOfBank"
      (leave)="viewAccount.emit(false)"
    />
  `,
})
export class TrAccountsComponent implements OnInit {
  private readonly cashier = inject(CashierService);
  private readonly requests = inject(CashierRequests);

  /** As the server listed it. */
  readonly AccountSelected = input<AccountDepositModel>();
  readonly ActionAccount = input<ActionAccount>(ActionAccount.New);
  /** False: the player is done here. */
  readonly viewAccount = output<boolean>();

  protected readonly draft: AccountDraft<string | number> = new AccountDraft<string | number>({
    isShown: (name) => this.shown().some((field) => field.name === name),
    rules: {
      Alias: isLong,
      Identification: isLong,
      Account: isLong,
      Email: isLong,
      PropetaryName: isLong,
      PropetaryAddress: isLong,
      Description: isLong,
    },
    followers: { CurrencyId: 'Bank' },
    isSettled: () => this.isSettled(),
    save: (changes) => this.send(changes),
    remove: () => this.send({}, true),
    verdict: bareVerdict(),
    done: () => this.viewAccount.emit(false),
  });
  private readonly bank = computed(() => this.draft.form.values().Bank?.Id ?? 0);
  private readonly country = computed(
    () => this.draft.form.values().CountryId?.idISOCountry ?? 'US',
  );

  protected readonly _Banks = askOnce(this.cashier.GetBanks);
  protected readonly _CurrencyOfBank = new PlayerLoad<readonly CurrencyDto[]>(
    () => {
      const bank = this.bank();
      if (!bank) return of([]);
      return this.requests.send(this.cashier.GetCurrencyOfBank.bind(this.cashier), bank);
    },
    { lasts: true, follows: this.bank },
  );
  private readonly _ARestrictions = new PlayerLoad(
    () =>
      this.requests.ask((base, session) =>
        this.cashier.GetRestrictionsAccount(base, this.bank(), this.country(), session),
      ),
    { lasts: true, follows: () => `${this.bank()} ${this.country()}` },
  );
  protected readonly isSettled: Signal<boolean> = computed(() =>
    haveCome(this._ARestrictions, this._CurrencyOfBank),
  );
  /** Without rules an account has every field. */
  protected readonly shown = computed(() => {
    const rules = this._ARestrictions.answer();
    return fields.filter(
      ({ flag }) => (rules?.[flag] ?? !rules) && (flag !== 'Currency' || this.hasCurrencies()),
    );
  });

  constructor() {
    // A saved account keeps its own, also where its bank lists another one first, or none.
    this.draft.onceListed('CurrencyId', this._CurrencyOfBank.answer, (listed, chosen) =>
      listed.some(({ Id }) => Id === chosen?.Id) ? chosen : (listed[0] ?? chosen),
    );
  }

  ngOnInit(): void {
    this.draft.open(this.AccountSelected() ?? {});
  }

  /** A bank with a single one leaves nothing to choose. */
  private hasCurrencies(): boolean {
    return !!this.bank() && this._CurrencyOfBank.answer()?.length !== 1;
  }

  private send(changes: Partial<AccountValues>, isDeletion = false) {
    const account = { Id: 0, ...this.AccountSelected(), ...changes };
    return this.requests.ask((base, session) =>
      this.cashier.AddUpdateAccountDeposit(base, isDeletion, account, session),
    );
  }
}
