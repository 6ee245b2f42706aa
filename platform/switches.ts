import { setTimeout as wait } from 'node:timers/promises';

/** What goes wrong with the next call of an operation, told on the control page. */
export interface Switch {
  /** Its name; absent: of any. */
  readonly operation?: string;
  /** Milliseconds before the work begins, unless the call is released before. */
  readonly delay?: number;
  /** The status that refuses it; nothing is done then. */
  readonly status?: number;
  /** What it answers instead of doing its work. */
  readonly answer?: unknown;
  /** The work is done, but its answer never arrives. */
  readonly losesAnswer?: boolean;
}

/** Takes out what was switched for this call. */
export function takeSwitch(switches: Switch[], operation: string): Switch {
  const place = switches.findIndex((entry) => !entry.operation || entry.operation === operation);
  return (place >= 0 && switches.splice(place, 1)[0]) || {};
}

/** A call that is kept waiting. */
export interface Waiting {
  readonly operation: string;
  readonly end: AbortController;
}

/** Those of a world, and what awaits the next ones. */
interface Calls {
  readonly waiting: Set<Waiting>;
  readonly switches: Switch[];
}

export async function keepWaiting(
  { waiting }: Calls,
  operation: string,
  { delay }: Switch,
): Promise<void> {
  if (!delay) return;
  const call = { operation, end: new AbortController() };
  waiting.add(call);
  await wait(delay, undefined, { signal: call.end.signal }).catch(() => undefined);
  waiting.delete(call);
}

/** Who waits for an operation, or for any, waits no longer; nor does who was to wait next. */
export function release(
  { waiting, switches }: Calls,
  { operation }: Pick<Switch, 'operation'>,
): void {
  const isMeant = (call: Pick<Switch, 'operation'>): boolean =>
    !operation || call.operation === operation;
  [...waiting].filter(isMeant).forEach(({ end }) => end.abort());
  switches.forEach((entry, place) => {
    if (isMeant(entry)) switches[place] = { ...entry, delay: 0 };
  });
}
