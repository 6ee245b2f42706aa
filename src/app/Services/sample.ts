/**
 * The least that an answer must have. Other fields may be there, and texts may be missing; so may a list
 * with a null after its entry.
 */
export type Sample<T> = T extends readonly (infer Entry)[]
  ? readonly [Sample<Entry>, null?]
  : { readonly [Name in keyof T]?: Sample<NonNullable<T[Name]>> };

/** Whether lists are lists, records have fields and texts are texts, wherever the sample has some. */
export function isLike(answer: unknown, sample: unknown): boolean {
  if (Array.isArray(sample)) {
    if (sample.length > 1 && (answer ?? null) === null) return true;
    return Array.isArray(answer) && answer.every((entry) => !!entry && isLike(entry, sample[0]));
  }
  if (answer === null || answer === undefined) return true;
  if (typeof answer !== typeof sample || Array.isArray(answer)) return false;
  if (typeof sample === 'string') return true;
  const fields = Object.entries(sample as object);
  return (
    !!Object.keys(answer).length &&
    fields.every(([name, part]) => isLike(Reflect.get(answer, name), part))
  );
}
