import { Component, computed, input, type Signal, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { nextFocus } from '../../../../ui/next-focus';
import type { PlayerLoad } from '../../../../ui/player-load';
import type { Question } from '../../../Services/cashier-requests';
import { askOnce, currencies } from '../form-loads';

/** What an editor of accounts is opened for. */
export const ActionAccount = { New: 0, Edit: 1, Delete: 2 } as const;
export type ActionAccount = (typeof ActionAccount)[keyof typeof ActionAccount];

/** The form of a payment, in which the player chooses one of their accounts. */
interface Choice<A> {
  readonly values: Signal<{ readonly Account: A | undefined }>;
  choose(name: 'Account', record: undefined): void;
}

interface Account {
  /** By the cashier's number, where its bank has another one. */
  readonly Currency?: { readonly Id: number };
  readonly CurrencyId?: { readonly Id: number };
}

interface Opened<A> {
  readonly ActionAccount: ActionAccount;
  /** None: a new one. */
  readonly AccountSelected?: A;
}

/**
 * The bank accounts that a player keeps with the cashier, and the one that is open in an editor. While one
 * is, the editor stands in the place of the payment's form. Made in a page's field.
 */
export class SavedAccounts<A extends Account> {
  private readonly currencies = currencies();
  private readonly focus = nextFocus();

  readonly list: PlayerLoad<readonly A[]>;
  readonly _viewAccount = signal<Opened<A> | undefined>(undefined);
  readonly chosen = computed(() => this.form().values().Account);

  constructor(
    question: Question<readonly A[]>,
    private readonly form: () => Choice<A>,
  ) {
    this.list = askOnce(question, (accounts) => accounts ?? []);
  }

  /** The code of its currency, of which an account has the number alone. */
  readonly currencyOf = ({ Currency, CurrencyId }: A): string | undefined => {
    const number = (Currency ?? CurrencyId)?.Id;
    return this.currencies.answer()?.find(({ Id }) => Id === number)?.Code;
  };

  /** Takes the choice away: the player makes it again when they come back. */
  GoAccount(action: ActionAccount): void {
    const account = this.chosen();
    if (action !== ActionAccount.New && !account) return;
    this._viewAccount.set({
      ActionAccount: action,
      ...(action !== ActionAccount.New && { AccountSelected: account }),
    });
    this.form().choose('Account', undefined);
  }

  /**
   * Back from the editor, whatever was done there. No payment may go to an account as it was before:
   * there is none to choose until the server has listed them anew.
   */
  GoDeposit(): void {
    this._viewAccount.set(undefined);
    this.list.answer.set(undefined);
    this.list.repeat();
    this.focus('select[name="Account"]');
  }
}

const actions = [
  { action: ActionAccount.New, icon: 'icon-plus', text: 'Generics.AddAccount' },
  { action: ActionAccount.Edit, icon: 'icon-edit', text: 'Generics.EditAccount' },
  { action: ActionAccount.Delete, icon: 'icon-trash', text: 'Generics.DeleteAccount' },
];

/** Opens the editor. It stands below the list of the accounts. */
@Component({
  selector: 'app-account-actions',
  imports: [TranslatePipe],
  template: `
    @for (one of actions; track one.action) {
      <button
        type="button"
        [disabled]="!isReady() || (one.action && !accounts().chosen())"
        (click)="accounts().GoAccount(one.action)"
      >
        <i [class]="'icon ' + one.icon"></i>{{ one.text | translate }}
      </button>
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: repeat(3, minmax(0, 1fr));
      gap: var(--seam);
    }
    button {
      display: flex;
      align-items: center;
      justify-content: center;
      gap: var(--s2);
      height: var(--touch);
      border-radius: var(--radius-seam);
      background: var(--tile);
      font: var(--label);
    }
    button:active {
      background: var(--tile-pressed);
    }
    button:disabled {
      color: var(--text-off);
    }
    .icon {
      width: 20px;
      height: 20px;
    }
  `,
  host: { class: 'in-board' },
})
export class AccountActions<A extends Account> {
  readonly accounts = input.required<SavedAccounts<A>>();
  /** Whether the page has what its editor needs. */
  readonly isReady = input(true);
  protected readonly actions = actions;
}
