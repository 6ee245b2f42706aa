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
import { cents, nearestWhole } from '../odds/whole-amounts';
import { AmountPipe } from '../Pipes/amount.pipe';
import { FigurePipe } from '../Pipes/figure.pipe';
import { KeyFilter } from './key-filter';

/** An amount of money that the player types or that follows from another one. */
@Component({
  selector: 'app-money-field',
  imports: [KeyFilter, TranslatePipe],
  template: `
    <label class="field money">
      <input
        #field
        appKeys="money"
        autocomplete="off"
        inputmode="decimal"
        placeholder=" "
        [attr.aria-label]="about() ? (label() | translate) + ', ' + about() : null"
        [readonly]="isReadOnly()"
        (focus)="begin()"
        (click)="toEnd()"
        (keydown.enter)="settle($event)"
        (input)="type(field.value)"
        (blur)="typed.set(undefined)"
      />
      <span>{{ label() | translate }}</span>
    </label>
  `,
  styles: ':host { display: block; min-width: 0; }',
})
export class MoneyField {
  /** The key of its name. */
  readonly label = input.required<string>();
  /** What the amount belongs to, for those who don't see where it stands. */
  readonly about = input('');
  readonly isReadOnly = input(false);
  /** What is typed counts as the nearest whole amount. */
  readonly isWhole = input(false);
  /** Points are no money: they have up to three decimals. */
  readonly isPoints = input(false);
  readonly value = input<number>();
  readonly amount = output<number | undefined>();

  /** The text while the player works on it; undefined at other times. */
  protected readonly typed = signal<string | undefined>(undefined);
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');
  private readonly text = computed(() => {
    const [typed, value] = [this.typed(), this.value()];
    const pipe = this.isPoints() ? new FigurePipe() : new AmountPipe();
    if (typed === undefined) return pipe.transform(value);
    // "12." is on its way to an amount, and 0 is none.
    return (this.read(typed) || 0) === (value ?? 0) ? typed : String(value ?? '');
  });

  constructor() {
    // Not bound: a text that is refused must also go when the last one that held was the same.
    effect(() => this.write(this.text()));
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

  /** An amount that counts otherwise than it was typed is shown before anything is done with it. */
  protected settle(enter: Event): void {
    const typed = this.typed();
    if (typed === undefined) return;
    const [amount, figure] = [this.read(typed), Number(typed)];
    // "12.345" are thousands here, and decimals elsewhere.
    const isPlain = !typed || Number.isNaN(figure) || figure === amount;
    if (this.numberIn(typed) === amount && isPlain) return;
    enter.stopPropagation();
    this.begin();
  }

  protected type(text: string): void {
    this.typed.set(text);
    this.amount.emit(this.read(text));
  }

  private write(text: string): void {
    const { nativeElement } = this.field();
    if (nativeElement.value !== text) nativeElement.value = text;
  }

  private read(text: string): number | undefined {
    const amount = this.numberIn(text);
    if (amount === undefined || this.isPoints()) return amount;
    return this.isWhole() ? nearestWhole(amount) : cents(amount);
  }

  private numberIn(text: string): number | undefined {
    return amountIn(text, this.isPoints() ? 3 : 2);
  }
}

/**
 * Some keypads have a comma for the decimals, and some players set thousands apart by points: where there
 * are two decimals at the most, three digits are never those.
 */
export function amountIn(text: string, decimals = 2): number | undefined {
  const isPointed = decimals < 3 && /^[1-9]\d{0,2}(\.\d{3})+(,\d*)?$/.test(text);
  const plain = isPointed ? text.replaceAll('.', '') : text;
  const isDecimal = /^[^.]*,\d{0,2}$/.test(plain);
  const digits = (isDecimal ? plain.replace(/,(\d*)$/, '.$1') : plain).replaceAll(/[, ]/g, '');
  const amount = Number(digits);
  return digits && Number.isFinite(amount) ? amount : undefined;
}
