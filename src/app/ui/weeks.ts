import type { Choice } from './choice-field';

const names = ['thisWeek', 'lastWeek', ...[2, 3, 4, 5, 6, 7].map((ago) => `${ago}weeksAgo`)];

/** The weeks that the servers look back to: 0 is this one. */
export const weeks: readonly Choice[] = names.map((name, ago) => ({
  value: String(ago),
  text: `playerHistory.${name}`,
}));
