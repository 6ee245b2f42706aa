import { Component, computed, input, linkedSignal, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { LoadingText } from '../../../../ui/loading-text';
import { nextFocus, problem } from '../../../../ui/next-focus';
import { PhoneBack } from '../../../../ui/phone-back';
import type { PlayerLoad } from '../../../../ui/player-load';
import type { BankModel, CurrencyDto } from '../../../Models/banks';
import { type FieldOf, PaymentChoice } from '../payment-choice';
import { PaymentField } from '../payment-field';
import { RefusalText } from '../refusal-text';
import type { AccountDraft, AccountField, AccountValues } from './account-draft';
import { ActionAccount } from './saved-accounts';

interface PlacedField extends AccountField {
  /** Its classes. */
  readonly place: Readonly<Record<string, boolean>>;
}

type List<T> = readonly T[] | PlayerLoad<readonly T[]>;

type Listed = Exclude<NonNullable<AccountValues[keyof AccountValues]>, string>;

/** What a field takes from a list: the records, and what they are shown by and told apart. */
interface Choice {
  readonly list: List<Listed>;
  readonly text: FieldOf<Listed>;
  readonly key?: FieldOf<Listed>;
}

/** The screen of an editor of bank accounts: its fields, or the question before one is deleted. */
@Component({
  selector: 'app-account-editor',
  imports: [LoadingText, PaymentChoice, PaymentField, PhoneBack, RefusalText, TranslatePipe],
  templateUrl: './account-editor.html',
  styles: `
    :host {
      display: block;
      outline: none;
    }
  `,
  host: { tabindex: '-1' },
})
export class AccountEditor<R extends string | number | object> {
  private readonly focus = nextFocus();
  protected readonly Action = ActionAccount;

  readonly draft = input.required<AccountDraft<R>>();
  readonly ActionAccount = input.required<ActionAccount>();
  /** What the question before a deletion calls the account. */
  readonly name = input.required<string>();
  /** In the order of the screen. Undefined while nobody knows them: those from before stay, and nothing blinks. */
  readonly fields = input.required<readonly AccountField[] | undefined>();
  readonly banks = input.required<List<BankModel>>();
  readonly currencies = input.required<List<CurrencyDto>>();
  readonly leave = output();

  protected readonly isNew = computed(() => !this.ActionAccount());
  protected readonly title = computed(() =>
    this.isNew() ? 'Cashier.Transfer.AddAccount' : 'Cashier.Transfer.EditAccount',
  );
  protected readonly choices = computed((): Partial<Record<keyof AccountValues, Choice>> => {
    const { _Countries, _States, _TypeAccount, _TypeIdentification } = this.draft();
    return {
      CountryId: { list: _Countries, text: 'Country', key: 'idISOCountry' },
      StateId: { list: _States, text: 'State', key: 'idISOState' },
      Bank: { list: this.banks(), text: 'Name', key: 'Id' },
      CurrencyId: { list: this.currencies(), text: 'Description', key: 'Id' },
      TypeAccountId: { list: _TypeAccount, text: 'Description', key: 'Code' },
      TypeIdentificationId: { list: _TypeIdentification, text: 'Description', key: 'Code' },
    };
  });
  protected readonly board = linkedSignal<
    readonly AccountField[] | undefined,
    readonly PlacedField[] | undefined
  >({
    source: this.fields,
    computation: (fields, before) => (fields ? placed(fields) : before?.value),
  });

  constructor() {
    this.focus();
  }

  protected async AddUpdateAccount(): Promise<void> {
    await this.draft().AddUpdateAccount(this.isNew());
    this.focus(problem);
  }
}

/** Only the outer corners of the board are round, whichever fields the server has left on it. */
function placed(fields: readonly AccountField[]): readonly PlacedField[] {
  const rows: AccountField[][] = [];
  for (const field of fields) {
    const row = rows.at(-1);
    if (field.isHalf && row?.length === 1 && row[0]?.isHalf) row.push(field);
    else rows.push([field]);
  }
  return rows.flatMap((row, line) =>
    row.map((field, place) => {
      const [isLeft, isRight] = [!place, place === row.length - 1];
      const [isTop, isBottom] = [!line, line === rows.length - 1];
      const classes = {
        half: !!field.isHalf,
        'corner-tl': isTop && isLeft,
        'corner-tr': isTop && isRight,
        'corner-bl': isBottom && isLeft,
        'corner-br': isBottom && isRight,
      };
      return { ...field, place: classes };
    }),
  );
}
