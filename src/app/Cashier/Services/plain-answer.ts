/** Numbers, whichever way a server writes them. In other fields a text may begin with zeros that count. */
const numbers: ReadonlySet<string> = new Set([
  'Amount',
  'Fee',
  'IdTransaction',
  'IdTransStatus',
  'IdTypeStatusCode',
  'StatusCode',
  'Total',
  'TotalPayment',
  'code',
]);

/**
 * An answer as its record describes it. Some servers name what they leave out, and write numbers as texts, or
 * a status as a number: a payment that was accepted must not pass for a refusal.
 */
export function plainAnswer<R>(answer: R): R {
  if (typeof answer !== 'object' || !answer || Array.isArray(answer)) return answer;
  const record = { ...answer };
  for (const [name, value] of Object.entries(answer) as [string, unknown][]) {
    const isNumber = numbers.has(name) && typeof value === 'string';
    if (value === null || (isNumber && !value.trim())) Reflect.deleteProperty(record, name);
    else if (isNumber && Number.isFinite(Number(value))) Reflect.set(record, name, Number(value));
    else if (name === 'Status' && typeof value === 'number') Reflect.set(record, name, `${value}`);
  }
  return record;
}
