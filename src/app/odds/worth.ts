/** American odds jump from -100 to +100: this doesn't. The more a price pays, the more it is worth. */
export function worth(odds: number): number {
  return odds > 0 ? odds - 100 : odds + 100;
}

/** Where a price went. */
export function wayOf(before: number, now: number): '' | 'up' | 'down' {
  const way = worth(now) - worth(before);
  if (!way) return '';
  return way > 0 ? 'up' : 'down';
}
