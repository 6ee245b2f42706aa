/** Numbers, whichever way a server writes them. In other fields a text may begin with zeros that count. */
const numbers: ReadonlySet<string> = new Set([
  'Amount',
  'Fee',
  'IdProvider',
  'IdTransaction',
  'IdTransStatus',
  'IdTypeStatusCode',
  'StatusCode',
  'Total',
  'TotalPayment',
  'code',
]);

const flags: ReadonlySet<string> = new Set(['IsSuccess', 'IsValid', 'Success']);
/** What is neither a yes nor a no counts as missing: a payment that may have been made isn't refused. */
const words: ReadonlyMap<string, boolean> = new Map([
  ['true', true],
  ['1', true],
  ['false', false],
  ['0', false],
]);

/**
 * An answer as its record describes it. Some servers name what they leave out, and write numbers as texts, or
 * a status as a number: a payment that was accepted must not pass for a refusal.
 */
export function plainAnswer<R>(answer: R): R {
  if (typeof answer !== 'object' || !answer || Array.isArray(answer)) return answer;
  const record = { ...answer };
  for (const [name, value] of Object.entries(answer)) {
    const plain = plainValue(name, value);
    if (plain === undefined) Reflect.deleteProperty(record, name);
    else Reflect.set(record, name, plain);
  }
  return record;
}

/** Undefined for one that is missing. */
function plainValue(name: string, value: unknown): unknown {
  if (value === null) return undefined;
  if (name === 'Status' && typeof value === 'number') return String(value);
  if (typeof value !== 'string') return value;
  if (flags.has(name)) return words.get(value.trim().toLowerCase());
  if (!numbers.has(name)) return value;
  if (!value.trim()) return undefined;
  const number = Number(value);
  return Number.isFinite(number) ? number : value;
}
