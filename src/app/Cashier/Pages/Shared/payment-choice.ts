import { Component, computed, input, type Signal } from '@angular/core';
import { AmountPipe } from '../../../Pipes/amount.pipe';
import { type Choice, ChoiceField } from '../../../ui/choice-field';
import { LoadProgress } from '../../../ui/load-progress';
import type { Load } from '../../../ui/player-load';
import type { Form } from './form';

/** The question for a list, or a part of what it answers. */
interface ListLoad<T> extends Load {
  readonly answer: Signal<readonly T[] | undefined>;
}

/** A field of a record; where there are several kinds of records, of one of them. */
export type FieldOf<R> = (keyof R & string) | (R extends object ? keyof R & string : never);

/**
 * One of the records that a list offers, such as a country. What was chosen stays until the player
 * chooses again, also when the list comes late or lacks it.
 */
@Component({
  selector: 'app-payment-choice',
  imports: [ChoiceField, LoadProgress],
  template: `
    <app-choice-field
      [class.amount]="text() === 'Amount'"
      [name]="name()"
      [label]="label()"
      [isNamed]="!!place() || !!placeholder()"
      [placeholder]="
        load()?.progress() === 'loading' ? 'Generics.Loading' : placeholder() || label()
      "
      [options]="choices()"
      [problem]="problem()"
      [value]="place()"
      (valueChange)="choose(+$event)"
    />
    @if (load(); as load) {
      @if (load.progress() === 'failed') {
        <app-load-progress [load]="load" />
      }
    }
  `,
  host: { class: 'in-board' },
})
export class PaymentChoice<F extends object, K extends keyof F & string> {
  readonly payment = input.required<{
    readonly form: Form<F>;
    readonly crossed?: Signal<string>;
  }>();
  /** Its place in the form. */
  readonly name = input.required<K>();
  /** The key of its name. */
  readonly label = input.required<string>();
  /** The key of what stands there until something is chosen, if not its name. */
  readonly placeholder = input('');
  /** What there is to choose from: the list itself, or the question for it. */
  readonly list = input.required<readonly NonNullable<F[K]>[] | ListLoad<NonNullable<F[K]>>>();
  /** What a record is shown by: a text, or an amount of money. */
  readonly text = input.required<FieldOf<NonNullable<F[K]>>>();
  /** What a record is found by in the list, such as its number, if not by that. */
  readonly key = input<FieldOf<NonNullable<F[K]>>>();
  /** What stands behind the texts of records that read alike. */
  readonly mark = input<(record: NonNullable<F[K]>) => string | undefined>();

  /** The key of what is said where there is nothing to choose from. */
  readonly nothing = input('Cashier.ContactCSMsjPayment');

  protected readonly load = computed(() => {
    const list = this.list();
    return 'progress' in list ? list : undefined;
  });
  private readonly chosen = computed(() => this.payment().form.values()[this.name()] ?? undefined);
  private readonly records = computed(() => {
    const list = this.list();
    return 'progress' in list ? (list.answer() ?? []) : list;
  });
  /** What the list lacks stands at -1: if a choice moved the others, the field would show a wrong one. */
  protected readonly choices = computed(() => {
    const chosen = this.place() === '-1' ? this.chosen() : undefined;
    const listed = this.records().map((record, place) => this.choiceOf(record, place));
    const choices = chosen === undefined ? listed : [this.choiceOf(chosen, -1), ...listed];
    return choices.map(({ mark, ...choice }) => {
      const isAlike = mark && choices.filter(({ text }) => text === choice.text).length > 1;
      return isAlike ? { ...choice, text: `${choice.text} ${mark}` } : choice;
    });
  });
  protected readonly place = computed(() => {
    const [records, chosen] = [this.records(), this.chosen()];
    if (chosen === undefined) return '';
    const key = this.key() ?? this.text();
    const place = records.indexOf(chosen);
    return String(place < 0 ? records.findIndex((one) => one[key] === chosen[key]) : place);
  });
  protected readonly problem = computed(() => {
    const { form, crossed } = this.payment();
    const limit = (this.name() === 'Amount' && crossed?.()) || '';
    const problem = form.problems()[this.name()] ?? limit;
    const progress = this.load()?.progress();
    const isKnown = progress !== 'loading' && progress !== 'failed' && form.canChoose(this.name());
    return problem && isKnown && !this.choices().length ? this.nothing() : problem;
  });

  protected choose(place: number): void {
    const record = this.records()[place];
    if (record !== undefined) this.payment().form.choose(this.name(), record);
  }

  private choiceOf(record: NonNullable<F[K]>, place: number): Choice & { mark?: string } {
    return { value: String(place), text: this.textOf(record), mark: this.mark()?.(record) };
  }

  private textOf(record: NonNullable<F[K]>): string {
    const text: unknown = record[this.text()];
    if (typeof text === 'number') return new AmountPipe().transform(text);
    return typeof text === 'string' ? text : '';
  }
}
