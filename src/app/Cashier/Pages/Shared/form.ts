import { computed, signal, type WritableSignal } from '@angular/core';

/** The key of what is wrong with a value; empty where nothing is. */
export type Rules<F> = { readonly [K in keyof F]?: (value: F[K], form: F) => string };

type Problems<F> = { [K in keyof F]?: string };

/** What a player fills in, and after a press what is wrong with it. Each text must be filled. */
export class Form<F extends object> {
  readonly values: WritableSignal<F>;
  private readonly isPressed = signal(false);
  readonly problems = computed((): Problems<F> =>
    this.isPressed() ? this.problemsIn(this.values()) : {},
  );

  constructor(
    private readonly fresh: () => F,
    private readonly rules: Rules<F> = {},
  ) {
    this.values = signal(fresh());
  }

  write(name: keyof F & string, text: string): void {
    this.values.update((values) => ({ ...values, [name]: text }));
  }

  empty(): void {
    this.values.set(this.fresh());
    this.isPressed.set(false);
  }

  /** Undefined while something is missing or wrong. */
  press(): F | undefined {
    this.isPressed.set(true);
    return Object.keys(this.problems()).length ? undefined : this.values();
  }

  private problemsIn(values: F): Problems<F> {
    const problems: Problems<F> = {};
    for (const name in values) {
      const value = values[name];
      const problem = value === '' ? 'Cashier.Mandatory' : this.rules[name]?.(value, values);
      if (problem) problems[name] = problem;
    }
    return problems;
  }
}
