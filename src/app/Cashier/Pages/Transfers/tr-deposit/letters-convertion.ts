const units = ['', 'UN', 'DOS', 'TRES', 'CUATRO', 'CINCO', 'SEIS', 'SIETE', 'OCHO', 'NUEVE'];
const teens = ['DIEZ', 'ONCE', 'DOCE', 'TRECE', 'CATORCE', 'QUINCE'];
const tens = [
  ...['', '', 'VEINTE', 'TREINTA', 'CUARENTA'],
  ...['CINCUENTA', 'SESENTA', 'SETENTA', 'OCHENTA', 'NOVENTA'],
];
const hundreds = [
  ...['', 'CIENTO', 'DOSCIENTOS', 'TRESCIENTOS', 'CUATROCIENTOS'],
  ...['QUINIENTOS', 'SEISCIENTOS', 'SETECIENTOS', 'OCHOCIENTOS', 'NOVECIENTOS'],
];

/** Writes an amount in Spanish words, as declarations need it. */
export class LettersConvertion {
  NumberToLetter(amount: number | string, currency: string): string {
    const [whole, cents] = parts(Math.round(Number(amount) * 100), 100);
    return joined(
      whole ? inWords(whole) : 'CERO',
      currency,
      whole !== 1 && '(s)',
      cents > 0 && `CON ${cents}/100`,
    );
  }
}

function inWords(whole: number): string {
  const [millions, rest] = parts(whole, 1_000_000);
  const [thousands, below] = parts(rest, 1000);
  return joined(
    millions > 1 ? `${inWords(millions)} MILLONES` : millions === 1 && 'UN MILLON',
    thousands > 1 ? `${belowThousand(thousands)} MIL` : thousands === 1 && 'MIL',
    belowThousand(below),
  );
}

function belowThousand(number: number): string {
  const [hundred, rest] = parts(number, 100);
  return number === 100 ? 'CIEN' : joined(hundreds[hundred], belowHundred(rest));
}

function belowHundred(number: number): string {
  const [ten, unit] = parts(number, 10);
  if (ten === 1) return teens[unit] ?? `DIECI${units[unit]}`;
  if (ten === 2 && unit) return `VEINTI${units[unit]}`;
  return joined(tens[ten], ten > 2 && unit > 0 && 'Y', units[unit]);
}

const parts = (number: number, by: number): [whole: number, rest: number] => [
  Math.floor(number / by),
  number % by,
];

const joined = (...words: readonly (string | false | undefined)[]): string =>
  words.filter(Boolean).join(' ');
