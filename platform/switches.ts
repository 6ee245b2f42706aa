/** What goes wrong with the next call of an operation, told on the control page. */
export interface Switch {
  /** Its name; absent: of any. */
  readonly operation?: string;
  /** Milliseconds before the work begins. */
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
