const lists = ['Leagues', 'Tournaments', 'Matches', 'Outrights', 'Markets', 'Odds'];

/** Whether a record of the hub can be drawn: what should be a list is one, or isn't there. */
export function isReadable(told: unknown): boolean {
  if (told === null || told === undefined) return true;
  if (Array.isArray(told)) return told.every((entry) => !!entry && isReadable(entry));
  if (typeof told !== 'object') return false;
  const parts = lists.map((name): unknown => Reflect.get(told, name) ?? []);
  return (
    parts.every((part) => Array.isArray(part) && isReadable(part)) &&
    isReadable(Reflect.get(told, 'PrincipalMarket'))
  );
}
