import type { QuickSignUpDto } from '../src/app/models/signup.ts';

/** An account whose owner hasn't typed the code yet. */
export interface Applicant {
  readonly id: number;
  readonly player: string;
  readonly email: string;
  readonly request: QuickSignUpDto;
  code: string;
  expires: number;
}
