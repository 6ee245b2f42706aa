/*
 * Runs bets through the desk as a client would: picks are read from the board, compiled into
 * wagers, given an amount, then posted, filled or graded. Each test starts from a new world, and
 * the desk holds the same board and account objects as that world, so a price moved or a wager
 * booked shows at once in what is read next. Order matters in the tests of moved lines, where the
 * compile must come before the move for the slip to hold the old price.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import type {
  CompiledDetails,
  CompiledObject,
  CompileWagerDto,
  LineCompile,
} from '../../src/app/models/wager-compile.ts';
import type { Account } from '../accounts.ts';
import { createWorld, type World } from '../world.ts';
import { compileList, compileOne, type Desk } from './compile.ts';
import { compileFill, fillableWagers } from './fill.ts';
import { weekOf } from './history.ts';
import { amountAtRisk, available, grade, openWagers } from './ledger.ts';
import { linesOf } from './lines.ts';
import { postList, postProcess } from './lists.ts';
import { movePrice } from './market.ts';
import { confirm, post } from './place.ts';
import { settlement } from './results.ts';

let world: World;
let account: Account;
let desk: Desk;

// The tests change balances, prices and open wagers in place, so a world kept from one test to the
// next would make the expected amounts depend on the order in which they run.
beforeEach(() => {
  world = createWorld();
  account = world.accounts[0] as Account;
  desk = { board: world.board, account };
});

/** The visitor's spread of a game of the first league, as the lines page picks it. */
function pick(game: number): LineCompile {
  // The board is read at the moment of the call: a pick taken before a price moves keeps the old
  // odds, and one taken after it has the new.
  const [league] = linesOf(world.board, [11], { origin: '' });
  const { IdGame = 0, Lines = [] } = league?.Games[game] ?? {};
  const line = Lines[0];
  return { IdGame, Play: 0, Points: line?.Vsprdt ?? '', Odds: line?.Vsprdoddst ?? '' };
}

/**
 * Without overrides this asks for straights; the tests pass 1 for a parlay and 2 for a teaser.
 */
const request = (games: number[], over: Partial<CompileWagerDto> = {}): CompileWagerDto => ({
  Details: games.map(pick),
  WagerType: 0,
  IdWagerType: 0,
  OpenSpots: 0,
  ...over,
});

/** Sets an amount on every wager, as the slip does before it sends them. */
function stake(compiled: CompiledObject, over: Partial<CompiledDetails>): CompiledObject {
  // The overrides replace whole fields, so a CompiledLineDetailsList given here takes the place of
  // all the lines of the wager. The compiled object that came in stays as it was.
  const list = compiled.CompiledDetailsList?.map((wager) => ({ ...wager, ...over }));
  return { ...compiled, CompiledDetailsList: list };
}

const move = (game: number, odds: number): void => {
  // Only the odds change. The points are read from the row and handed back, so that a test sees a
  // moved price and not a moved spread.
  const row = world.board[0]?.games[game]?.rows[0];
  if (row) movePrice(row, 0, { points: row.prices[0]?.points ?? 0, odds });
};

describe('A wager', () => {
  it('is booked at the price that was compiled, and is at risk at once', () => {
    const before = available(account);
    const parlay = stake(compileOne(desk, request([0, 2], { WagerType: 1 })), { Amount: 100 });
    const posted = post(desk, parlay, world.nextTicket);
    // Two teams pay 2.6 to 1 in the parlay table, so 100 wins 260.
    expect(posted).toMatchObject({
      ErrorMsgKey: '',
      CompiledDetailsList: [{ Risk: 100, Win: 260 }],
    });
    expect(available(account)).toBe(before - 100);
  });

  it('is there twice when it is posted twice', () => {
    const open = openWagers(account).length;
    const parlay = stake(compileOne(desk, request([0, 2], { WagerType: 1 })), { Amount: 10 });
    post(desk, parlay, world.nextTicket);
    post(desk, parlay, world.nextTicket);
    expect(openWagers(account)).toHaveLength(open + 2);
  });

  it.each([
    ['its price', { Odds: 500 }],
    ['its game', { IdGame: 50002 }],
    ['its text', { Description: 'Harbor City Gulls +100' }],
  ])('is refused when %s was altered', (_case, altered) => {
    // The price and the game are part of the hash in the seal, so altering them gives another
    // hash. The description is not hashed; it is compared with the text built from the line's own
    // fields and with the texts of the points on sale.
    const compiled = compileOne(desk, request([0, 2], { WagerType: 1 }));
    const [wager] = compiled.CompiledDetailsList ?? [];
    const lines = wager?.CompiledLineDetailsList.map((line) => ({ ...line, ...altered })) ?? [];
    const sent = stake(compiled, { Amount: 10, CompiledLineDetailsList: lines });
    expect(confirm(desk, sent).ErrorMsg).toBe('Invalid Security validation.');
  });

  it('comes back with the old line when a line moved, and is booked once that is sent', () => {
    const parlay = stake(compileOne(desk, request([0, 2], { WagerType: 1 })), { Amount: 100 });
    // The slip was compiled at -110 and the board now says -130, which is the difference that the
    // post has to notice.
    move(0, -130);
    const changed = post(desk, parlay, world.nextTicket);
    expect(changed).toMatchObject({ LineChanged: true, ErrorMsgKey: 'GAMELINECHANGE' });
    expect(changed.CompiledDetailsList?.[0]?.CompiledLineDetailsList[0]).toMatchObject({
      PreviousLineDescription: 'Sacramento Rivermen +7&frac12; -110',
      Description: 'Sacramento Rivermen +7&frac12; -130',
    });
    // The answer already carries the line at its new price, so sending it back unchanged is how
    // the player accepts it.
    expect(post(desk, changed, world.nextTicket).ErrorMsgKey).toBe('');
  });

  it('needs the funds for it', () => {
    const parlay = stake(compileOne(desk, request([0, 2], { WagerType: 1 })), { Amount: 5000 });
    expect(post(desk, parlay, world.nextTicket).ErrorMsgKey).toBe('TL-7-6');
  });

  it('fills the open spot of an earlier one', () => {
    const [open] = fillableWagers(desk).Wagers ?? [];
    // For a fill, WagerType carries the id of the earlier wager and not a type of wager. No amount
    // is set here, as the stake was settled when that wager was booked.
    const fill = compileFill(desk, request([3], { WagerType: open?.IdWager ?? 0 }));
    const posted = post(desk, fill, world.nextTicket);
    expect(posted.ErrorMsgKey).toBe('');
    expect(fillableWagers(desk).Wagers).toEqual([]);
    // The same fill again finds its spot taken.
    expect(post(desk, fill, world.nextTicket).ErrorMsgKey).toBe('FILLED');
    expect(amountAtRisk(account)).toBe(207.5);
  });

  it('keeps a place in a parlay for a pick that is still to come', () => {
    // One pick and one open spot are priced as two teams, hence 260 for 100 again.
    const compiled = compileOne(desk, request([0], { WagerType: 1, OpenSpots: 1 }));
    const posted = post(desk, stake(compiled, { Amount: 100 }), world.nextTicket);
    expect(posted).toMatchObject({ ErrorMsgKey: '', CompiledDetailsList: [{ Win: 260 }] });
    // A new account already has a wager with an open spot, so the one booked here is the last of
    // the list.
    const booked = fillableWagers(desk).Wagers?.at(-1);
    expect(booked?.Details?.map(({ DetailDesc }) => DetailDesc)).toContain('OPEN PLAY');

    const fill = compileFill(desk, request([1], { WagerType: booked?.IdWager ?? 0 }));
    // The amount sent with a fill has no effect: the risk stays at the 100 of the first booking.
    const tooMuch = post(desk, stake(fill, { Amount: 1e6 }), world.nextTicket);
    expect(tooMuch.CompiledDetailsList).toMatchObject([{ Risk: 100 }]);
    // The pick takes the place of the open spot under the same id, so there are two lines and not
    // three.
    expect(openWagers(account).find(({ id }) => id === booked?.IdWager)?.lines).toHaveLength(2);
  });

  it('is graded by the points that the player has', () => {
    const teaser = compileOne(desk, request([0, 1], { WagerType: 2, IdWagerType: 201 }));
    // Teaser 201 gives six points in football and the player buys one more: 7.5 + 6 + 1 = 14.5 for
    // the first line.
    post(desk, stake(teaser, { Amount: 110, TeaserPointPurchased: '1' }), world.nextTicket);
    const straight = compileOne(desk, request([0]));
    const [first] = straight.CompiledDetailsList?.[0]?.CompiledLineDetailsList ?? [];
    // The options lie outside the seal, so the player can set them on a compiled line. One point
    // bought moves +7.5 to +8.5 and costs 20 in the odds, from -110 to -130, so 130 wins 100.
    const WagerOptions = { OptionType: 0, OptionParameter: 1 } as const;
    const lines = first ? [{ ...first, WagerOptions }] : [];
    const bought = stake(straight, { Amount: 130, CompiledLineDetailsList: lines });
    post(desk, bought, world.nextTicket);
    const [teased, alone] = openWagers(account).slice(-2);
    expect(teased?.lines.map(({ BetPoints }) => BetPoints)).toEqual([14.5, 10]);
    expect(alone).toMatchObject({
      win: 100,
      lines: [{ BetPoints: 8.5, Description: 'Sacramento Rivermen +8&frac12; -130' }],
    });
  });

  it.each([
    ['won', 'WIN', 10, 15],
    ['push', 'PUSH', 0, 25],
    ['lost', 'LOSE', 0, 15],
  ] as const)('of free play that is %s reads %s', (forced, result, amount, freePlay) => {
    const straight = compileOne(desk, request([1]));
    // Free play is a flag on the compiled object as a whole, beside the list of wagers and not in
    // it.
    const free = { ...stake(straight, { Amount: 10.5 }), UserFreePlayAvailable: true };
    post(desk, free, world.nextTicket);
    const wager = openWagers(account).at(-1);
    if (!wager) throw new Error('no open wager');
    const settled = settlement(desk, wager, forced);
    expect(settled).toMatchObject({ result, amount });
    grade(account, wager, settled, new Date());
    // The account starts with 25 of free play. A win or a loss uses up the stake, 25 - 10.5 =
    // 14.5, while a push leaves the 25 whole.
    expect(account.freePlay).toBeCloseTo(freePlay - (forced === 'push' ? 0 : 0.5), 6);
  });

  it('pays into the balance when it is graded, and stands in the history', () => {
    // Copied before grading, because grading changes the account itself.
    const { balance } = account;
    const [wager] = openWagers(account);
    if (!wager) throw new Error('no open wager');
    grade(account, wager, settlement(desk, wager, 'won'), new Date());
    expect(account.balance).toBe(balance + wager.win);
    const week = weekOf(account, 0, new Date());
    // The days of the week run from Monday, while getDay counts from Sunday: Wednesday 3 becomes
    // 2, and Sunday 0 becomes 6.
    const today = week.Details?.[(new Date().getDay() + 6) % 7];
    expect(today?.Wagers?.map(({ TicketNumber }) => TicketNumber)).toContain(wager.ticket);
    expect(week.Bal8).toBe(account.balance);
  });
});

describe('A list of straights', () => {
  const staked = (games: number[]) => {
    const list = compileList(desk, request(games));
    // Only the straights, which come first, get an amount. The other wagers offered travel along
    // without one.
    const [straights, ...others] = list.Details ?? [];
    const detail = stake(straights ?? {}, { Amount: 11, RiskWin: 2 });
    return { listCompile: { ...list, Details: [detail, ...others] }, currentUser: {} };
  };

  it('offers the other wagers of the same picks beside them', () => {
    const { Details = [] } = compileList(desk, request([0, 1, 2]));
    const types = Details.map(({ CompiledDetailsList: list = [] }) =>
      list.map((one) => one.WagerType),
    );
    // Type 2 stands there twice because the terms have two teasers for three teams, one for each
    // set of points.
    expect(types).toEqual([[0, 0, 0], [1], [2], [2], [15]]);
  });

  it('books those that stand, asks about the moved ones, and names the games that left', () => {
    const sent = staked([0, 1, 2]);
    // Picked before the board changes, so that all three still have the price the player saw.
    const lineCompile = [0, 1, 2].map(pick);
    move(1, -120);
    const gone = world.board[0]?.games[2];
    if (gone) gone.isOffBoard = true;

    const answer = postProcess(desk, { ...sent, lineCompile }, world.nextTicket);
    expect(answer.CompileResultModel?.Details).toHaveLength(1);
    // The amount and RiskWin survive the change of line, so the player need not enter them again.
    expect(answer.CompileResultLineChanged).toMatchObject({
      ErrorMsgKey: 'GAMELINECHANGE',
      Details: [{ LineChanged: true, CompiledDetailsList: [{ Amount: 11, RiskWin: 2 }] }],
    });
    expect(answer.OffBoardCompiledDetailsList).toHaveLength(1);
    expect(answer._ListOfLinesSelectedByPlayerChanged).toMatchObject([{ Odds: '-120' }]);
  });

  it('reports an amount that is missing everywhere', () => {
    const list = compileList(desk, request([0]));
    const sent = { listCompile: list, lineCompile: [], currentUser: {} };
    expect(postProcess(desk, sent, world.nextTicket).ErrorMsg).toBe('Invalid amount');
  });

  it('is booked one by one when the moved lines were accepted', () => {
    const { listCompile } = staked([0, 1]);
    const answer = postList(desk, listCompile, world.nextTicket);
    // One empty key for each straight: the wagers without an amount leave no entry in the answer.
    expect(answer.Details?.map(({ ErrorMsgKey }) => ErrorMsgKey)).toEqual(['', '']);
  });
});
