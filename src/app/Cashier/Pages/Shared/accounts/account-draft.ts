import {
  ApplicationRef,
  computed,
  DestroyRef,
  effect,
  inject,
  signal,
  untracked,
} from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { defaultIfEmpty, filter, firstValueFrom, type Observable } from 'rxjs';
import type { Reply } from '../../../../Services/api';
import { replyInTime } from '../../../../Services/in-time';
import { failedOutcome } from '../../../../Services/wager-outcome';
import { type Load, patience } from '../../../../ui/player-load';
import type {
  BankModel,
  CurrencyDto,
  TypeAccountModel,
  TypeIdentificationModel,
} from '../../../Models/banks';
import type { CountryDto, StateDto } from '../../../Models/customer';
import { CashierMiscService } from '../../../Services/cashier-misc.service';
import { CashierService } from '../../../Services/cashier.service';
import { type Followers, Form, type Rules } from '../form';
import { askOnce, countries, statesOf } from '../form-loads';
import { type Refusal, refused, unknown, type Verdict } from '../verdict';

const blank = {
  CountryId: undefined as CountryDto | undefined,
  StateId: undefined as StateDto | undefined,
  Bank: undefined as BankModel | undefined,
  CurrencyId: undefined as CurrencyDto | undefined,
  TypeIdentificationId: undefined as TypeIdentificationModel | undefined,
  TypeAccountId: undefined as TypeAccountModel | undefined,
  Address: '',
  Alias: '',
  Identification: '',
  Account: '',
  Email: '',
  Swift: '',
  Sinpe_Clabe: '',
  PropetaryName: '',
  PropetaryAddress: '',
  Description: '',
};

/** What an account is made of. Records are kept whole, as a list offers them. */
export type AccountValues = Readonly<typeof blank>;

export interface AccountField {
  readonly name: keyof AccountValues;
  /** The key of its name. */
  readonly label: string;
  /** Whether it shares its row with another. */
  readonly isHalf?: boolean;
}

interface Plan<R extends string | number | object> {
  /** Whether an account has the field. */
  readonly isShown?: (name: keyof AccountValues) => boolean;
  readonly rules?: Rules<AccountValues>;
  readonly followers?: Followers<AccountValues>;
  /** The codes of those that have such accounts, if not all. */
  readonly countries?: readonly string[];
  /** Whether the last choice has brought what follows it. */
  readonly isSettled?: () => boolean;
  readonly save: (changes: Partial<AccountValues>) => Reply<R>;
  readonly remove: () => Reply<R>;
  readonly verdict: (answer: R) => Verdict;
  /** Back to the accounts as the server lists them now. */
  readonly done: () => void;
}

/** An account while the player works on it: a copy, which only the server's word makes true. */
export class AccountDraft<R extends string | number | object> {
  private readonly app = inject(ApplicationRef);
  private readonly misc = inject(CashierMiscService);
  private readonly page = inject(DestroyRef);
  private readonly settled: Observable<boolean>;
  private opened: AccountValues = blank;

  readonly form: Form<AccountValues>;
  readonly _Countries;
  readonly _States = statesOf(() => this.form.values().CountryId);
  readonly _TypeAccount = askOnce(inject(CashierService).GetTypeAccount);
  readonly _TypeIdentification = askOnce(inject(CashierService).GetTypeIdentification);
  readonly loadUpdate = signal(false);
  /** Why the last change was not made. */
  readonly _message = signal<Refusal | undefined>(undefined);

  constructor(private readonly plan: Plan<R>) {
    this._Countries = countries(plan.countries);
    const { rules, followers, isShown = () => true, isSettled = () => true } = plan;
    // Not every country has states.
    const hasStates = (): boolean =>
      this._States.answer()?.length !== 0 ||
      (isShown('CountryId') && !this.form.values().CountryId);
    const isAsked = (name: keyof AccountValues) =>
      isShown(name) && (name !== 'StateId' || hasStates());
    this.form = new Form(() => blank, rules, { StateId: 'CountryId', ...followers }, isAsked);
    this.settled = toObservable(computed(isSettled));
  }

  open(account: Partial<AccountValues>): void {
    this.form.fill(account);
    this.opened = this.form.values();
  }

  /** What becomes of a choice when the list that it is made from has come. */
  onceListed<K extends keyof AccountValues>(
    name: K,
    list: () => readonly NonNullable<AccountValues[K]>[] | undefined,
    choice: (
      listed: readonly NonNullable<AccountValues[K]>[],
      chosen: AccountValues[K],
    ) => AccountValues[K],
  ): void {
    effect(() => {
      const listed = list();
      if (!listed) return;
      const chosen = untracked(this.form.values)[name];
      const next = choice(listed, chosen);
      if (next !== chosen) this.form.choose(name, next);
    });
  }

  async AddUpdateAccount(isNew: boolean): Promise<void> {
    // The quickest tap comes before the last choice has had its effects.
    this.app.tick();
    await this.alone(async () => {
      await firstValueFrom(this.settled.pipe(filter(Boolean), defaultIfEmpty(false)));
      if (this.page.destroyed || !this.form.press()) return;
      const success = isNew ? 'Cashier.CreateS' : 'Cashier.UpdateS';
      await this.change(this.plan.save(this.changes()), success);
    });
  }

  async DeleteAccount(): Promise<void> {
    await this.alone(() => this.change(this.plan.remove(), 'Cashier.DeleteS'));
  }

  /** What the player has changed. The rest stays as the server wrote it, also what it left out. */
  private changes(): Partial<AccountValues> {
    const values = this.form.values();
    return picked((name) => values[name] !== this.opened[name], values);
  }

  private async alone(work: () => Promise<void>): Promise<void> {
    if (this.loadUpdate()) return;
    this.loadUpdate.set(true);
    this._message.set(undefined);
    await work().finally(() => this.loadUpdate.set(false));
  }

  /** Whoever saved a new account again after a lost answer would have it twice: the list knows. */
  private async change(request: Reply<R>, success: string): Promise<void> {
    const outcome = await this.outcomeOf(request);
    if (this.page.destroyed) return;
    if (outcome === 'accepted') void this.misc.SetMsjSuccess(success);
    else if (outcome.is === 'refused') return this._message.set(outcome);
    else void this.misc.CustomAlert('Cashier.Information', '', 'Cashier.Transfer.ChangeUnknown');
    this.plan.done();
  }

  private async outcomeOf(request: Reply<R>): Promise<Verdict> {
    try {
      const answer = await firstValueFrom(replyInTime(request, patience));
      const isEmpty = answer === undefined || answer === null || answer === '';
      return isEmpty ? unknown() : this.plan.verdict(answer);
    } catch (failure) {
      return failedOutcome(failure) === 'unknown' ? unknown() : refused('Cashier.ErrorGeneric');
    }
  }
}

function picked(
  isWanted: (name: keyof AccountValues) => boolean,
  account: Partial<AccountValues>,
): Partial<AccountValues> {
  const names = Object.keys(blank) as (keyof AccountValues)[];
  return Object.fromEntries(names.filter(isWanted).map((name) => [name, account[name]]));
}

/** Whether the answers are there, or can't be had. */
export function haveCome(...loads: readonly Load[]): boolean {
  return loads.every(({ progress }) => progress() !== 'loading' && progress() !== 'none');
}
