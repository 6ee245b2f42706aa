import { computed, signal, type WritableSignal } from '@angular/core';

/** The key of what is wrong with a value; empty where nothing is. */
export type Rules<F> = { readonly [K in keyof F]?: (value: F[K], form: F) => string };

/** A rule for a text: how many characters it takes, and the key of what is said otherwise. */
export function ofLength(problem: string, least: number, most = least) {
  return ({ length }: string): string => (length >= least && length <= most ? '' : problem);
}

/** For a number that money depends on: if its other signs vanished, it would be another one. */
export function figuresAlone(number: string): string {
  return /^\d+$/.test(number.trim()) ? '' : 'Cashier.Transfer.FiguresAlone';
}

type Problems<F> = { [K in keyof F]?: string };

/** What goes when another choice is made: `{ State: 'Country' }`. */
export type Followers<F> = { readonly [K in keyof F]?: keyof F };

/**
 * What a player fills in, and after a press what is wrong with it. Each text must be filled, and each
 * record be chosen. One that there may be nothing to choose for is null.
 */
export class Form<F extends object> {
  readonly values: WritableSignal<F>;
  private readonly isPressed = signal(false);
  readonly problems = computed((): Problems<F> =>
    this.isPressed() ? this.problemsIn(this.values()) : {},
  );

  constructor(
    private readonly fresh: (last?: F) => F,
    private readonly rules: Rules<F> = {},
    private readonly followers: Followers<F> = {},
    /** Where a server chooses the fields: nobody can fill in what isn't there. */
    private readonly isAsked: (name: keyof F) => boolean = () => true,
  ) {
    this.values = signal(fresh());
  }

  /** Opens with a record as a server has stored it: its nulls are empty fields. */
  fill(stored: Partial<F>): void {
    const values = { ...this.fresh() };
    for (const name in values) {
      const value = stored[name];
      if (isFilled(value)) values[name] = value;
    }
    this.values.set(values);
  }

  write(name: keyof F & string, text: string): void {
    this.values.update((values) => ({ ...values, [name]: text }));
  }

  /** Keeps the record whole, as a list offers it. */
  choose<K extends keyof F>(name: K, record: F[K]): void {
    this.values.update((values) => ({ ...values, ...this.followersOf(name), [name]: record }));
  }

  empty(): void {
    this.values.update((last) => this.fresh(last));
    this.isPressed.set(false);
  }

  /** Undefined while something is missing or wrong. */
  press(): F | undefined {
    this.isPressed.set(true);
    return Object.keys(this.problems()).length ? undefined : this.values();
  }

  /** Not while the choice that it follows is still to be made. */
  canChoose(name: keyof F): boolean {
    const leader = this.followers[name];
    return leader === undefined || this.values()[leader] !== undefined;
  }

  /** As they are in a fresh form, with those that follow them. */
  private followersOf(name: keyof F): Partial<F> {
    const [emptied, fresh]: [Partial<F>, F] = [{}, this.fresh()];
    for (const follower in this.followers) {
      if (this.followers[follower] !== name) continue;
      emptied[follower] = fresh[follower];
      Object.assign(emptied, this.followersOf(follower));
    }
    return emptied;
  }

  private problemsIn(values: F): Problems<F> {
    const problems: Problems<F> = {};
    for (const name in values) {
      if (!this.isAsked(name)) continue;
      const value = values[name];
      const isMissing = value === '' || value === undefined;
      const problem = isMissing ? 'Cashier.Mandatory' : this.rules[name]?.(value, values);
      if (problem) problems[name] = problem;
    }
    return problems;
  }
}

/** Some servers name a record that they don't have, and write nulls into it. */
function isFilled<T>(value: T | undefined): value is T & {} {
  if (typeof value !== 'object') return value !== undefined && value !== '';
  return !!value && Object.values(value).some((part) => part !== null);
}
