/** Ends with the work, or without its result when that takes longer than the milliseconds given. */
export function inTime<T>(work: Promise<T>, patience: number): Promise<T | undefined> {
  const end = new Promise<undefined>((resolve) => setTimeout(resolve, patience));
  return Promise.race([work, end]);
}
