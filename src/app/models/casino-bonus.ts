import type { CategoryDto } from './casino.ts';

export interface RequestBetsoftBonusCash {
  /** The player's bank at the provider: `ReponseBanksProvidersDto` has it. */
  BankId: number;
}

export type RequestBetsoftBonusRounds = RequestBetsoftBonusCash;

/** An active bonus at a casino provider. */
export interface BonusTransactionBetsoftCashDto {
  /** 1 cash, 2 free rounds. */
  TransactionType?: { Id: number };
  Description?: string;

  // Cash
  Balance?: number;
  /** What must be played through, and what was. */
  Rollover?: number;
  Collected?: number;

  // Free rounds
  Rounds?: number;
  RoundsLeft?: number;

  ExpirationDate?: string;
  /** Where the bonus can be played. */
  Games?: readonly CategoryDto[];
}

export type BonusTransactionBetsoftRoundsDto = BonusTransactionBetsoftCashDto;
