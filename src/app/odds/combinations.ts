/** Every choice of that many elements, each in the list's order, in the order of their positions. */
export function combinationsOf<T>(list: readonly T[], size: number): T[][] {
  if (size <= 0 || size > list.length) return [];
  if (size === 1) return list.map((element) => [element]);
  return list.flatMap((first, position) =>
    combinationsOf(list.slice(position + 1), size - 1).map((others) => [first, ...others]),
  );
}

/** The choices of one element, of two, and so on up to the whole list. */
export function allCombinations<T>(list: readonly T[]): T[][] {
  return list.flatMap((_, position) => combinationsOf(list, position + 1));
}
