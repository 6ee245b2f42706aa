// Sends what a button or a form holds to its action, and shows the page anew.
const send = async (action, record) => {
  // The answer is awaited before the page is fetched, so the new page shows what the action did.
  const reply = await fetch(`/control/${action}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(record),
  });
  if (!reply.ok) return alert(`That didn't work (${reply.status}).`);
  // New details come closed or open as the HTML has them, so the old state is kept by position and
  // put back below. This needs the same details in the same order.
  const open = [...document.querySelectorAll('details')].map((details) => details.open);
  const page = await (await fetch('/control')).text();
  document
    .querySelector('main')
    .replaceWith(new DOMParser().parseFromString(page, 'text/html').querySelector('main'));
  document.querySelectorAll('details').forEach((details, place) => (details.open = open[place]));
};

document.addEventListener('click', (event) => {
  const button = event.target.closest('button[data-action]');
  if (button) send(button.dataset.action, JSON.parse(button.dataset.record));
});

/** A plain text needs no quotes. */
const parsed = (text) => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

document.addEventListener('submit', (event) => {
  event.preventDefault();
  const { fault, answer, ...fields } = Object.fromEntries(new FormData(event.target));
  const filled = Object.entries(fields).filter(([, value]) => value);
  // A fault is JSON: the operation Connect with {"status":500} gives one record with both keys.
  // Forms without that field add nothing.
  const record = { ...Object.fromEntries(filled), ...JSON.parse(fault ?? '{}') };
  // Only a fault that has an answer takes the typed one; left empty, its null stays.
  if (answer && 'answer' in record) record.answer = parsed(answer);
  send(event.target.dataset.action, record);
});
