/*
 * Tests how e-sports bets are placed and graded, on a world made anew for each case. The helper
 * bet writes a slip line with the price of that moment, placeBets judges it, and the cases compare
 * the answer with the account's bets and money. Where a price has to move or a match to end, the
 * test goes through act, as the control page does.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import type { RequestESportsBetDto } from '../../src/app/models/esports.ts';
import type { Account } from '../accounts.ts';
import { act } from '../control/actions.ts';
import { gradedBets, openBets } from '../sportsbook/history.ts';
import { available } from '../sportsbook/ledger.ts';
import { createWorld, type World } from '../world.ts';
import { linesOf, resultsOf } from './lines.ts';
import { findOdd } from './market.ts';
import { placeBets } from './place.ts';

let world: World;
let account: Account;

beforeEach(() => {
  world = createWorld();
  account = world.accounts[0] as Account;
});

/**
 * Ids of odds as they are dealt: 1101 is the first match of tournament 11, then come the market, 0
 * for the main one, and the place of the odd. Rook and harbor are the two sides of one match.
 */
const [rook, harbor, orbit, underdog, favourite] = [110101, 110102, 110202, 320301, 320302];

/** A line of the slip, as the hub has the odd now. */
function bet(odd: number, Risk: number, over: Partial<RequestESportsBetDto> = {}) {
  const spot = findOdd(world.matches, odd);
  const Value = spot?.odd.value ?? 0;
  // What the risk wins at American odds: 135 at -135 gives 100, 40 at 150 gives 60.
  const Win = Math.round(Value < 0 ? (-100 * Risk) / Value : (Value * Risk) / 100);
  const Match = { Id: spot?.match.id ?? 0 };
  return {
    Match,
    Market: { Id: spot?.market.id ?? 0 },
    Odd: { Id: odd, Value },
    Risk,
    Win,
    ...over,
  };
}

describe('An e-sports bet', () => {
  it('is judged for itself, and booked at once', () => {
    const [before, open] = [available(account), openBets(account).length];
    // Made before the price moves, so it still holds the old value and is refused with
    // changeLine001.
    const old = bet(harbor, 40);
    act(world, 'moveOdd', { odd: harbor });
    const { SuccessBets, ErrorBets } = placeBets(world, account, [
      bet(rook, 135),
      old,
      bet(orbit, 501),
    ]);
    expect(SuccessBets).toMatchObject([
      { Description: 'Rook Theory vs Glass Harbor - Match Winner - Rook Theory -135', Win: 100 },
    ]);
    expect(ErrorBets).toMatchObject([
      { Description: 'esports.changeLine001', Risk: 40 },
      { Description: 'esports.MaxBet', EndDescription: '500' },
    ]);
    expect(available(account)).toBe(before - 135);
    expect(openBets(account)).toHaveLength(open + 1);
    expect(openBets(account, 'ESPRT')).toMatchObject([
      { TicketNumber: SuccessBets?.[0]?.TicketNumber, Risk: 135, Win: 100 },
    ]);
  });

  // The bets are functions because the table is read before beforeEach has made a world. That also
  // lets them use free, which is set further down.
  it.each([
    ['a little', () => bet(rook, 1), 'MinBet'],
    ['nothing', () => bet(rook, 0), 'MinBet'],
    ['for no win', () => bet(favourite, 3), 'MinWin'],
    ['for more than the price pays', () => bet(rook, 135, { Win: 150 }), 'changeLine001'],
    ['with more free play than there is', () => free(rook, 26), 'FpErrorFunds'],
    ['with free play at long odds', () => free(underdog, 10), 'FPMaxOdd'],
    ['with free play at short odds', () => free(favourite, 20), 'FPMinOdd'],
  ])('is refused: %s', (_case, made, reason) => {
    const { ErrorBets, FreePlayAmount } = placeBets(world, account, [made()]);
    expect(ErrorBets).toMatchObject([{ Description: `esports.${reason}` }]);
    // A refusal uses up no free play: the 25 are still there, and the 26 above ask for just one
    // more.
    expect(FreePlayAmount).toBe(25);
  });
  const free = (odd: number, risk: number) => bet(odd, risk, { UseFreePlay: true });

  it('can be made with the rest of the money alone, and not without the product', () => {
    // Each bet keeps to the limit of 500, but the money covers only two, so the third fails alone.
    const three = placeBets(world, account, [bet(rook, 500), bet(rook, 500), bet(rook, 500)]);
    expect(three.SuccessBets).toHaveLength(2);
    expect(three.ErrorBets).toMatchObject([{ Description: 'esports.ErrorFunds' }]);
    const shutOut = placeBets(world, world.accounts[2] as Account, [bet(rook, 5)]);
    expect(shutOut).toMatchObject({ SuccessBets: [], GlobalMsg: 'esports.DisabledAccount' });
  });

  it('ends as the hub tells it, and its match leaves the lines', () => {
    // One bet on each side, so one has to win and the other to lose. They stand in the order of
    // the odds, as the results are compared by place.
    const { SuccessBets = [] } = placeBets(world, account, [bet(rook, 135), bet(harbor, 50)]);
    const tickets = SuccessBets.map(({ TicketNumber }) => TicketNumber);
    act(world, 'grade', {});
    const today = resultsOf(world.matches).at(-1)?.Matches ?? [];
    const statuses = today[0]?.PrincipalMarket?.Odds?.map(({ Status }) => Status === 1);
    const graded = gradedBets(account, 0, new Date(), 'ESPRT');
    const won = tickets.map(
      (ticket) => graded.find(({ TicketNumber }) => TicketNumber === ticket)?.Result === 1,
    );
    expect(today[0]?.Description).toBe('Rook Theory vs Glass Harbor');
    expect(won).toEqual(statuses);
    expect(won[0]).not.toBe(won[1]);
    expect(linesOf(world.matches, '').Matches?.map(({ Id }) => Id)).not.toContain(1101);
  });
});
