/*
 * Checks wagers against the board and the account, prices them and books them. confirm runs its
 * checks in a fixed order and answers with the wager, either priced or marked with an error key.
 * post runs confirm again and goes on only when that key is empty, so an earlier confirmation
 * counts for nothing. atPresent brings lines up to the board, and isMoved reads the marks that it
 * leaves. A wager with FilledWager fills the open spots of a booked one instead of becoming a new
 * one.
 */
import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import type { CompiledDetails, CompiledObject } from '../../src/app/models/wager-compile.ts';
import { openSpot } from '../../src/app/odds/parlay-formulas.ts';
import type { RiskAndWin } from '../../src/app/odds/reverse.ts';
import { cents } from '../../src/app/odds/whole-amounts.ts';
import { findGame, findSpot } from './board.ts';
import { type Desk, refused } from './compile.ts';
import { available, book, openWagers, replace } from './ledger.ts';
import { ifBetTotal, riskAndWinOf } from './price.ts';
import {
  bookedLine,
  isGenuine,
  lineOf,
  pickOf,
  type ServerLine,
  withPurchase,
} from './server-line.ts';
import { teasers } from './terms.ts';
import type { ServerWager, Wager } from './wager.ts';

export const insufficientFunds = refused('TL-7-6', 'Insufficient funds.');

export const invalidAmount = ({ account }: Desk): CompiledObject =>
  refused('AMOUNT', account.idLanguage === 1 ? 'Monto invalido' : 'Invalid amount');

/** Prices the wager at the amounts that came with it. Books nothing. */
export function confirm(desk: Desk, wager: ServerWager): ServerWager {
  const refuse = (key: string, message: string): ServerWager => ({
    ...wager,
    ...refused(key, message),
  });
  // Without a FilledWager no id matches, and the wager is treated as a new one.
  const filled = openWagers(desk.account).find(({ id }) => id === wager.FilledWager);
  const list = filled ? filling(filled, wager) : (wager.CompiledDetailsList ?? []);
  // The list is also empty when filling found that the lines don't fit the booked wager.
  if (wager.FilledWager && (!filled || !list.length)) {
    return refuse('FILLED', 'This wager has been filled already.');
  }
  const lines: readonly ServerLine[] = list.flatMap((entry) => entry.CompiledLineDetailsList);
  // The seals of lines that are booked already. These lines skip the board check and keep their
  // price, since their bet stands whatever the board does now. For a new wager the set is empty.
  const booked = new Set(filled?.lines.map(({ Seal }) => Seal));
  // This comes before the lines are looked up or priced, because they arrive with the request. The
  // length needs its own test, as every is true for an empty list.
  if (!lines.length || !lines.every(isGenuine)) {
    return refuse('SECURITY', 'Invalid Security validation.');
  }
  if (lines.some((line) => !booked.has(line.Seal) && isOffBoard(desk, line))) {
    return refuse('OFFBOARD', 'A game of this wager is no longer on the board.');
  }

  // From here on the amounts rest on the board's present lines, not on the prices that were sent.
  const current = list.map((entry) => atPresent(desk, entry, booked));
  const totals = current.map((entry) => riskAndWinOf(entry, desk.account));
  // A wager that can't be priced counts as zero for now, so that a moved line can be reported
  // first. The test for undefined totals follows after that.
  const amounts = totals.map((total): RiskAndWin => total ?? [0, 0]);
  // Two legs that each risk 110 to win 100, the second played only after a win, risk 110 in all:
  // the second adds 110 - 100 = 10 at most, which is less than the first. As separate wagers they
  // would risk 220.
  const whole = isIfBet(list) ? ifBetTotal(amounts, list[0]?.WagerType) : sum(amounts);
  const priced: ServerWager = {
    ...wager,
    CompiledDetailsList: current.map((entry, index) => {
      const [Risk, Win] = amounts[index] ?? [0, 0];
      return { ...entry, Risk: cents(Risk), Win: cents(Win) };
    }),
    ...(isIfBet(list) && { IfBetRisk: cents(whole[0]), IfBetWin: cents(whole[1]) }),
  };
  if (current.some(isMoved)) {
    return {
      ...priced,
      LineChanged: true,
      ErrorMsgKey: 'GAMELINECHANGE',
      ErrorMsg: 'The line changed for one (or more) of your selections.',
    };
  }
  if (totals.includes(undefined)) {
    return { ...wager, ...invalidAmount(desk) };
  }
  const funds = wager.UserFreePlayAvailable ? desk.account.freePlay : available(desk.account);
  // A risk equal to the funds passes. A filled wager skips this test because its amount is the
  // risk that it was booked with.
  if (whole[0] > funds && !filled) return { ...priced, ...insufficientFunds };
  return {
    ...priced,
    LineChanged: false,
    ErrorMsgKey: '',
    ErrorMsg: '',
  };
}

/** Confirms the wager once more, and books it. Whoever posts twice has two wagers. */
export function post(desk: Desk, wager: ServerWager, nextTicket: () => number): ServerWager {
  const confirmed = confirm(desk, wager);
  if (confirmed.ErrorMsgKey !== '') return confirmed;
  const filled = openWagers(desk.account).find(({ id }) => id === confirmed.FilledWager);
  const known = new Set(filled?.lines.map(({ Seal }) => Seal));
  // Lines known from the open wager stay untouched; the new ones go through bookedLine with the
  // teaser points of their entry.
  const list = (confirmed.CompiledDetailsList ?? []).map((entry) => ({
    ...entry,
    CompiledLineDetailsList: entry.CompiledLineDetailsList.map((line: ServerLine) =>
      known.has(line.Seal) ? line : bookedLine(line, Number(entry.TeaserPointPurchased ?? 0)),
    ),
  }));

  // The number is drawn after the refusals, so a refused wager uses none. A filled wager keeps the
  // ticket that it has.
  const ticket = filled?.ticket ?? nextTicket();
  const [first] = list;
  if (filled && first) {
    const lines = first.CompiledLineDetailsList;
    // Filling changes the lines and the win; the risk, the type and the time of booking stay.
    replace(desk.account, filled, { ...filled, lines, win: first.Win ?? 0 });
  } else {
    // Several entries of one list share the ticket, and also the id, which is the same number.
    for (const booked of wagersOf(confirmed, list, ticket)) book(desk.account, booked);
  }
  return {
    ...confirmed,
    CompiledDetailsList: list.map((entry) => ({ ...entry, TicketNumber: String(ticket) })),
  };
}

/** What the ledger holds of a confirmed wager: an if-bet is one entry, whatever its legs. */
function wagersOf(
  confirmed: ServerWager,
  list: readonly CompiledDetails[],
  ticket: number,
): Wager[] {
  const about = {
    id: ticket,
    ticket,
    placed: new Date(),
    isFreePlay: !!confirmed.UserFreePlayAvailable,
  };
  // The legs keep their own amounts, since joined puts the totals in place of them. The settlement
  // pairs these with the lines by position, so the order must not change.
  const legs = list.map(({ Risk = 0, Win = 0 }): RiskAndWin => [Risk, Win]);
  const [first] = list;
  const entries = isIfBet(list) && first ? [joined(confirmed, list, first)] : list;
  return entries.map((entry) => ({
    ...about,
    type: entry.WagerType,
    ...(entry.IDWT && { idTeaser: entry.IDWT, teaserPoints: entry.TeaserPointPurchased }),
    title: entry.WagerDescriptionEng ?? '',
    amount: entry.Amount ?? 0,
    ...(isIfBet(list) && { legs }),
    ...(entry.RoundRobinCombination && { sizes: entry.RoundRobinCombination }),
    lines: entry.CompiledLineDetailsList,
    risk: entry.Risk ?? 0,
    win: entry.Win ?? 0,
  }));
}

/**
 * The filled wager on the terms that it was booked on. Without one of its old lines, or with more lines
 * than it has spots, it is no wager at all.
 */
function filling(filled: Wager, { CompiledDetailsList }: ServerWager): CompiledDetails[] {
  const [entry] = CompiledDetailsList ?? [];
  const lines: readonly ServerLine[] = entry?.CompiledLineDetailsList ?? [];
  const seals = new Set(lines.map(({ Seal }) => Seal));
  const kept = filled.lines.filter(({ IdSport }) => IdSport !== openSpot);
  // A wager booked with two picks and one open spot must come back with three lines, both booked
  // seals among them. A spot that stays open has to be sent along too, or the count is wrong.
  const isWhole = lines.length === filled.lines.length && kept.every(({ Seal }) => seals.has(Seal));
  if (!entry || !isWhole) return [];
  // The booked teaser points and risk replace what the request says, so filling can't change the
  // terms.
  return [
    {
      ...entry,
      ...(filled.teaserPoints && { TeaserPointPurchased: filled.teaserPoints }),
      Amount: filled.risk,
      RiskWin: 2,
    },
  ];
}

/**
 * An open spot has no game to lose. A game that the board doesn't know counts as off, and a parent
 * that is off takes its child games with it.
 */
export function isOffBoard({ board }: Desk, { IdGame, IdSport }: ServerLine): boolean {
  if (IdSport === openSpot) return false;
  const found = findGame(board, IdGame ?? 0);
  return !found || !!found.game.isOffBoard || !!found.parent?.isOffBoard;
}

/**
 * The wager with each line as the board has it now; a moved one tells what it was. Lines that are
 * booked already keep the price that they were booked at.
 */
export function atPresent(
  desk: Desk,
  entry: CompiledDetails,
  booked: ReadonlySet<string | undefined> = new Set(),
): CompiledDetails {
  const teaser = teasers.find(({ IdWagerType }) => IdWagerType === entry.IDWT);
  const lines = (entry.CompiledLineDetailsList as readonly ServerLine[]).map((line) => {
    const isFixed = line.IdSport === openSpot || booked.has(line.Seal);
    const spot = isFixed ? undefined : findSpot(desk, pickOf(line));
    // Both texts are cleared even for a line that stays as it is; otherwise isMoved would read a
    // mark left from an earlier answer.
    if (!spot) return { ...line, PreviousLineDescription: '', LineChangesMsg: '' };
    const present = lineOf(spot, teaser);
    // A teaser has a price of its own: only the points of its lines matter.
    const isSame = present.Points === line.Points && (!!teaser || present.Odds === line.Odds);
    // The comparison above uses the line as the board offers it, before the chosen options are put
    // on it, so a purchase alone doesn't look like a move.
    return {
      ...withPurchase(present, line.WagerOptions),
      PreviousLineDescription: isSame ? '' : line.Description,
      LineChangesMsg: isSame ? '' : 'The line changed.',
    };
  });
  return { ...entry, CompiledLineDetailsList: lines };
}

/**
 * Means something only for entries that come from atPresent, as it reads the message and compares
 * no prices.
 */
export function isMoved(entry: CompiledDetails): boolean {
  return entry.CompiledLineDetailsList.some(({ LineChangesMsg }) => !!LineChangesMsg);
}

/**
 * The first entry decides for the whole list; an empty list is no if-bet.
 */
const isIfBet = ([first]: readonly CompiledDetails[]): boolean =>
  first?.WagerType === Type.IfWinOnly || first?.WagerType === Type.IfWinOrTie;

const sum = (totals: readonly RiskAndWin[]): RiskAndWin =>
  totals.reduce<RiskAndWin>(([risk, win], next) => [risk + next[0], win + next[1]], [0, 0]);

/**
 * Type, title and amount are those of the first leg, while the lines are those of the whole chain
 * in the order of the legs.
 */
function joined(
  { IfBetRisk, IfBetWin }: CompiledObject,
  list: readonly CompiledDetails[],
  first: CompiledDetails,
): CompiledDetails {
  const lines = list.flatMap((entry) => entry.CompiledLineDetailsList);
  return { ...first, CompiledLineDetailsList: lines, Risk: IfBetRisk, Win: IfBetWin };
}
