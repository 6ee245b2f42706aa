const waiting: (() => void)[] = [];

/** Lets pieces of work take turns, one between two frames. */
export function inTurn(work: () => void): void {
  waiting.push(work);
  if (waiting.length === 1) requestAnimationFrame(next);
}

function next(): void {
  waiting.shift()?.();
  if (waiting.length) requestAnimationFrame(next);
}
