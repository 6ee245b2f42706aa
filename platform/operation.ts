import type { World } from './world.ts';

export interface Call<Body = unknown> {
  readonly world: World;
  /** Scheme and host, as the client reached the platform. */
  readonly origin: string;
  readonly query: Readonly<Record<string, string>>;
  readonly body: Body;
  /** What the Authorization header encodes, if there is one. */
  readonly credentials?: string;
}

export interface Operation {
  readonly verb: 'GET' | 'POST';
  answer(call: Call): unknown;
}

export function get(answer: (call: Call) => unknown): Operation {
  return { verb: 'GET', answer };
}

/** The body is taken as the record that the client is typed to send. */
export function post<Body = undefined>(answer: (call: Call<Body>) => unknown): Operation {
  return { verb: 'POST', answer: (call) => answer(call as Call<Body>) };
}
