import { inputBinding, outputBinding, provideZonelessChangeDetection, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { amountIn, MoneyField } from './money-field';

it.each([
  ['12.', 12],
  ['.5', 0.5],
  ['1,110', 1110],
  ['1,234,567.89', 1234567.89],
  // Keypads of other languages have a comma for the decimals.
  ['12,5', 12.5],
  ['1110,50', 1110.5],
  // Thousands here, decimals there, or neither.
  ['1.110', undefined],
  ['1.110,50', undefined],
  ['1,110,50', undefined],
  ['1110,505', undefined],
  ['0,125', undefined],
])('reads %j', (text, amount) => {
  expect(amountIn(text)).toBe(amount);
});

/** What the field shows and tells after each key, or after a text that was pasted. */
async function steps(keys: readonly string[], kind = ''): Promise<[string, number | undefined][]> {
  const value = signal<number | undefined>(undefined);
  TestBed.configureTestingModule({
    providers: [provideTranslateService(), provideZonelessChangeDetection()],
  });
  const fixture = TestBed.createComponent(MoneyField, {
    bindings: [
      inputBinding('label', () => 'Risk'),
      inputBinding('isWhole', () => kind === 'whole'),
      inputBinding('isFigure', () => kind === 'points'),
      inputBinding('value', value),
      outputBinding<number | undefined>('amount', (amount) => value.set(amount)),
    ],
  });
  await fixture.whenStable();
  const field = (fixture.nativeElement as HTMLElement).querySelector('input');
  if (!field) throw new Error('no field');
  const seen: [string, number | undefined][] = [];
  for (const data of keys) {
    field.setRangeText(data, field.selectionStart ?? 0, field.selectionEnd ?? 0, 'end');
    field.dispatchEvent(new InputEvent('input', { data, inputType: 'insertText' }));
    await fixture.whenStable();
    seen.push([field.value, value()]);
  }
  return seen;
}

const typed = [
  ['1,100', '', ['1', 1], ['1,', 1], ['1,1', 1.1], ['1,10', 1.1], ['1,100', 1100]],
  ['1.105', '', ['1', 1], ['1.', 1], ['1.1', 1.1], ['1.10', 1.1], ['1.10', 1.1]],
  ['9.55', 'whole', ['9', 9], ['9.', 9], ['9.', 9], ['9.', 9]],
  ['1,100', 'whole', ['1', 1], ['1,', 1], ['1,1', undefined], ['1,10', undefined], ['1,100', 1100]],
  [
    '.1255',
    'points',
    ['.', undefined],
    ['.1', 0.1],
    ['.12', 0.12],
    ['.125', 0.125],
    ['.125', 0.125],
  ],
] as const;
it.each(typed)(
  'bets what stands in the field at every key of %j %s',
  async (text, kind, ...expected) => {
    expect(await steps([...text], kind)).toEqual(expected);
  },
);

it('leaves nothing of a pasted amount that can be read in two ways', async () => {
  expect(await steps(['1.100', '$1,100.00 '])).toEqual([
    ['', undefined],
    ['1,100.00', 1100],
  ]);
});
