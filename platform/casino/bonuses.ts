/*
 * Builds the record of one bonus, cash or free rounds, by merging the fixed figures of its kind
 * with an expiry counted from the given time and with the games it can be played on. The games
 * pass through gameRecord first, so a player's favourites are marked here just as in the lobby.
 */
import type { CategoryDto } from '../../src/app/models/casino.ts';
import type { BonusTransactionBetsoftCashDto } from '../../src/app/models/casino-bonus.ts';
import type { ReponseBanksProvidersDto } from '../../src/app/models/product-launch.ts';
import { bonusGames, type CasinoGame } from './games.ts';
import { gameRecord } from './lobby.ts';

const day = 86_400_000;
const bonusType = { cash: 1, rounds: 2 } as const;

export const banks = {
  BetsoftBankId: 4101,
  NucleusBankId: 5102,
} satisfies ReponseBanksProvidersDto;

/** The active bonuses of every player. */
export function bonusOf(
  kind: keyof typeof bonusType,
  favorites: ReadonlySet<number>,
  now: Date,
): BonusTransactionBetsoftCashDto {
  // Ids count from 1 in the order of bonusGames: Jackpots is 2 under cash, though its shelf in the
  // lobby has 5.
  const shelf = (
    [Description, games]: [string, readonly CasinoGame[]],
    index: number,
  ): CategoryDto => ({
    Id: index + 1,
    Description,
    Games: games.map((game) => ({
      ...gameRecord(game, favorites),
      BonusInfo: { BonusTypeId: bonusType[kind], ExternalBonusId: `${kind}-7310` },
    })),
  });
  const figures = {
    cash: { Description: 'Winter Cash Bonus', Balance: 150, Rollover: 1500, Collected: 420 },
    rounds: { Description: 'Free Rounds on Paper Dragon', Rounds: 50, RoundsLeft: 32 },
  };
  return {
    ...figures[kind],
    TransactionType: { Id: bonusType[kind] },
    ExpirationDate: new Date(+now + 13 * day).toISOString(),
    Games: Object.entries(bonusGames[kind]).map(shelf),
  };
}
