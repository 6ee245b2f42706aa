export const escape = (text: unknown): string =>
  String(text).replace(/[&<>"']/g, (mark) => `&#${mark.charCodeAt(0)};`);

export const money = (amount: number): string =>
  amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** A button that sends one record to an action of the page. */
export function button(label: string, action: string, record: object, style = 'button'): string {
  const data = escape(JSON.stringify(record));
  return `<button class="${style}" data-action="${action}" data-record="${data}">${label}</button>`;
}
