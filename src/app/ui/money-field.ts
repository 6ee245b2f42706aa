import {
  Component,
  computed,
  effect,
  ElementRef,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AmountPipe } from '../Pipes/amount.pipe';
import { FigurePipe } from '../Pipes/figure.pipe';

/** An amount of money that the player types or that follows from another one. */
@Component({
  selector: 'app-money-field',
  imports: [TranslatePipe],
  template: `
    <label class="field money" [class.long]="shown().length > 9" [class.wrong]="!!problem()">
      <input
        #field
        autocomplete="off"
        placeholder=" "
        [attr.inputmode]="isWhole() ? 'numeric' : 'decimal'"
        [attr.aria-invalid]="!!problem() || null"
        [attr.aria-label]="about() ? (label() | translate) + ', ' + about() : null"
        [readonly]="isReadOnly()"
        (focus)="begin()"
        (click)="toEnd()"
        (input)="type($event)"
        (compositionend)="type($event)"
        (blur)="typed.set(undefined)"
      />
      <span>{{ label() | translate }}{{ note() }}</span>
    </label>
    @if (problem(); as key) {
      <p class="wrong-text" role="alert">{{ key | translate }}</p>
    }
  `,
  styles: ':host { display: block; min-width: 0; }',
})
export class MoneyField {
  /** The key of its name. */
  readonly label = input.required<string>();
  /** Stands after the name as it is. */
  readonly note = input('');
  /** What the amount belongs to, for those who don't see where it stands. */
  readonly about = input('');
  readonly isReadOnly = input(false);
  /** It takes no decimals. */
  readonly isWhole = input(false);
  /** Shown without decimals that it doesn't have. Points are such a figure: they have up to three. */
  readonly isFigure = input(false);
  /** The key of what is wrong; empty while nothing is. */
  readonly problem = input('');
  readonly value = input<number>();
  readonly amount = output<number | undefined>();

  private readonly decimals = computed(() => (this.isWhole() ? 0 : this.isFigure() ? 3 : 2));
  /** The text while the player works on it; undefined at other times. Typed twice it is news twice. */
  protected readonly typed = signal<string | undefined>(undefined, { equal: () => false });
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');
  protected readonly shown = computed(() => {
    const pipe = this.isFigure() ? new FigurePipe() : new AmountPipe();
    return pipe.transform(this.value());
  });
  private readonly text = computed(() => {
    const [typed, value] = [this.typed(), this.value()];
    if (typed === undefined) return this.shown();
    // "12." is on its way to an amount, and 0 is none.
    return (amountIn(typed, this.decimals()) ?? 0) === (value ?? 0) ? typed : String(value ?? '');
  });

  constructor() {
    // Not bound: a text that is refused must also go when the last one that held was the same.
    effect(() => {
      this.typed();
      this.write(this.text());
    });
  }

  focus(): void {
    this.field().nativeElement.focus();
  }

  /** What is typed takes the amount's place, or follows it: no zeros stand between. */
  protected begin(): void {
    if (this.isReadOnly()) return;
    const plain = String(this.value() ?? '');
    this.typed.set(plain);
    this.write(plain);
    this.field().nativeElement.select();
  }

  /** A tap beside the figures sets the caret before them. */
  protected toEnd(): void {
    const { nativeElement } = this.field();
    const { selectionEnd, value } = nativeElement;
    if (!selectionEnd) nativeElement.setSelectionRange(value.length, value.length);
  }

  /** A key that no amount has does nothing. A pasted text that can't be read for sure leaves nothing. */
  protected type(event: Event): void {
    const { data, inputType, isComposing } = event as InputEvent;
    const field = this.field().nativeElement;
    const isPasted = !!inputType && !isComposing && (data?.length ?? 0) > 1;
    const text = isPasted ? field.value.replace(/^[^\d.,]+|[^\d.,]+$/g, '') : field.value;
    if (isBegun(text, this.decimals()) || inputType?.startsWith('delete')) this.take(text);
    else if (isPasted) this.take('');
    // Phone keyboards compose a word, and repeat it if it is changed before its end.
    else if (!isComposing) this.undo(field);
  }

  private take(text: string): void {
    this.write(text);
    this.typed.set(text);
    this.amount.emit(amountIn(text, this.decimals()));
  }

  private undo(field: HTMLInputElement): void {
    const text = this.text();
    const caret = (field.selectionEnd ?? 0) - (field.value.length - text.length);
    field.value = text;
    field.setSelectionRange(caret, caret);
  }

  private write(text: string): void {
    const field = this.field().nativeElement;
    if (field.value === text) return;
    const isSelected = !field.selectionStart && field.selectionEnd === field.value.length;
    field.value = text;
    // An amount that follows another one may change while a finger is on it: what is typed replaces it.
    if (isSelected && field === document.activeElement) field.select();
  }
}

/** An amount as every page writes it, or the beginning of one. */
function isBegun(text: string, decimals: number): boolean {
  const afterPoint = decimals ? `\\d{0,${decimals}}` : '0*';
  const amount = `^(\\d*|[1-9]\\d{0,2}(,\\d{3})*)(\\.${afterPoint}|,\\d{0,2})?$`;
  return new RegExp(amount).test(text);
}

/** Undefined for a text that is no amount, or none yet. */
export function amountIn(text: string, decimals = 2): number | undefined {
  if (!isBegun(text, decimals)) return undefined;
  // Commas part thousands. Some keypads have no point: there a single one starts the decimals.
  const plain = decimals ? text.replace(/^(\d*),(\d{1,2})$/, '$1.$2') : text;
  const amount = /,\d{1,2}$/.test(plain) ? NaN : parseFloat(plain.replaceAll(',', ''));
  return Number.isNaN(amount) ? undefined : amount;
}
