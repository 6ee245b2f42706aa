import type { OpenBetItem } from '../models/history';

/** A line of a wager without what the server adds for its own pages: brackets, the next bet, a sign. */
export function ReplaceDescription(text?: string | null): string {
  const [line = ''] = (text ?? '').trim().split('(THEN', 1);
  return (line.startsWith('(') ? line.slice(1, -1) : line).replace('$', '');
}

/** The time without its seconds: "12/22/2026 5:41 PM". */
export function ReplaceHours(text?: string | null): string {
  return (text ?? '').trim().replace(/(:\d\d):\d\d ?(AM|PM)$/, '$1 $2');
}

/** Those placed at the same time stay in the server's order; a time that can't be read counts as old. */
export function newestFirst(bets: readonly OpenBetItem[]): OpenBetItem[] {
  const placed = ({ DatePlaced = '' }: OpenBetItem): number => Date.parse(DatePlaced) || 0;
  return [...bets].sort((one, other) => placed(other) - placed(one));
}
