import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import type { CompiledDetails, CompiledObject } from '../../src/app/models/wager-compile.ts';
import type { RiskAndWin } from '../../src/app/odds/reverse.ts';
import { cents } from '../texts.ts';
import { findGame, findSpot } from './board.ts';
import { type Desk, refused } from './compile.ts';
import { available, book, openWagers } from './ledger.ts';
import { ifBetTotal, riskAndWinOf } from './price.ts';
import { isGenuine, lineOf, pickOf, type ServerLine } from './server-line.ts';
import { teasers } from './terms.ts';

/** A compiled wager that fills the open spots of one booked before names it here. */
export interface ServerWager extends CompiledObject {
  readonly FilledWager?: number;
}

const insufficientFunds = refused('TL-7-6', 'Insufficient funds.');

/** Prices the wager at the amounts that came with it. Books nothing. */
export function confirm(desk: Desk, wager: ServerWager): ServerWager {
  const list = wager.CompiledDetailsList ?? [];
  const lines: readonly ServerLine[] = list.flatMap((entry) => entry.CompiledLineDetailsList);
  if (!lines.length || !lines.every(isGenuine)) {
    return refused('SECURITY', 'Invalid Security validation.');
  }
  const filled = openWagers(desk.account).find(({ id }) => id === wager.FilledWager);
  if (wager.FilledWager && !filled) {
    return refused('FILLED', 'This wager has been filled already.');
  }
  const booked = new Set(filled?.lines.map(({ Seal }) => Seal));
  if (lines.some((line) => !booked.has(line.Seal) && isOffBoard(desk, line))) {
    return refused('OFFBOARD', 'A game of this wager is no longer on the board.');
  }
  const current = list.map((entry) => atPresent(desk, entry, booked));
  if (current.some(isMoved)) {
    return {
      ...wager,
      CompiledDetailsList: current,
      LineChanged: true,
      ErrorMsgKey: 'GAMELINECHANGE',
      ErrorMsg: 'The line changed for one (or more) of your selections.',
    };
  }

  const totals = list.map((entry) => riskAndWinOf(entry, desk.account));
  if (!totals.every((total) => total !== undefined)) {
    return refused('AMOUNT', desk.account.idLanguage === 1 ? 'Monto invalido' : 'Invalid amount');
  }
  const whole = isIfBet(list) ? ifBetTotal(totals) : sum(totals);
  const funds = wager.UserFreePlayAvailable ? desk.account.freePlay : available(desk.account);
  if (whole[0] > funds && !wager.FilledWager) return insufficientFunds;
  return {
    ...wager,
    CompiledDetailsList: list.map((entry, index) => {
      const [Risk, Win] = totals[index] ?? [0, 0];
      return { ...entry, Risk: cents(Risk), Win: cents(Win) };
    }),
    ...(isIfBet(list) && { IfBetRisk: cents(whole[0]), IfBetWin: cents(whole[1]) }),
    LineChanged: false,
    ErrorMsgKey: '',
    ErrorMsg: '',
  };
}

/** Confirms the wager once more, and books it. Whoever posts twice has two wagers. */
export function post(desk: Desk, wager: ServerWager, nextTicket: () => number): ServerWager {
  const confirmed = confirm(desk, wager);
  if (confirmed.ErrorMsgKey !== '') return confirmed;
  const list = confirmed.CompiledDetailsList ?? [];
  const ticket = nextTicket();
  const booked = {
    id: ticket,
    ticket,
    placed: new Date(),
    isFreePlay: !!confirmed.UserFreePlayAvailable,
  };

  if (confirmed.FilledWager) replaceFilled(desk, confirmed.FilledWager);
  const [first] = list;
  for (const entry of isIfBet(list) && first ? [joined(confirmed, first)] : list) {
    book(desk.account, {
      ...booked,
      type: entry.WagerType,
      ...(entry.IDWT && { idTeaser: entry.IDWT }),
      title: entry.WagerDescriptionEng ?? '',
      amount: entry.Amount ?? 0,
      ...(isIfBet(list) && { legs: list.map(({ Risk = 0, Win = 0 }): RiskAndWin => [Risk, Win]) }),
      ...(entry.RoundRobinCombination && { sizes: entry.RoundRobinCombination }),
      lines: entry.CompiledLineDetailsList,
      risk: entry.Risk ?? 0,
      win: entry.Win ?? 0,
    });
  }
  return {
    ...confirmed,
    CompiledDetailsList: list.map((entry) => ({ ...entry, TicketNumber: String(ticket) })),
  };
}

export function isOffBoard({ board }: Desk, { IdGame, IdSport }: ServerLine): boolean {
  if (IdSport === 'OPENPLAY') return false;
  const found = findGame(board, IdGame ?? 0);
  return !found || !!found.game.isOffBoard;
}

/**
 * The wager with each line as the board has it now; a moved one tells what it was. Lines that are
 * booked already keep the price that they were booked at.
 */
export function atPresent(
  { board }: Desk,
  entry: CompiledDetails,
  booked: ReadonlySet<string | undefined> = new Set(),
): CompiledDetails {
  const teaser = teasers.find(({ IdWagerType }) => IdWagerType === entry.IDWT);
  const lines = (entry.CompiledLineDetailsList as readonly ServerLine[]).map((line) => {
    const isFixed = line.IdSport === 'OPENPLAY' || booked.has(line.Seal);
    const spot = isFixed ? undefined : findSpot(board, pickOf(line));
    const present = spot && lineOf(spot, teaser);
    if (!present || present.Seal === line.Seal) {
      return { ...line, PreviousLineDescription: '', LineChangesMsg: '' };
    }
    return {
      ...present,
      ...(line.WagerOptions && { WagerOptions: line.WagerOptions }),
      PreviousLineDescription: line.Description,
      LineChangesMsg: 'The line changed.',
    };
  });
  return { ...entry, CompiledLineDetailsList: lines };
}

export function isMoved(entry: CompiledDetails): boolean {
  return entry.CompiledLineDetailsList.some(({ LineChangesMsg }) => !!LineChangesMsg);
}

const isIfBet = ([first]: readonly CompiledDetails[]): boolean =>
  first?.WagerType === Type.IfWinOnly || first?.WagerType === Type.IfWinOrTie;

const sum = (totals: readonly RiskAndWin[]): RiskAndWin =>
  totals.reduce<RiskAndWin>(([risk, win], next) => [risk + next[0], win + next[1]], [0, 0]);

/** An if-bet is one wager of the ledger. */
function joined(
  { CompiledDetailsList = [], IfBetRisk, IfBetWin }: CompiledObject,
  first: CompiledDetails,
): CompiledDetails {
  const lines = CompiledDetailsList.flatMap((entry) => entry.CompiledLineDetailsList);
  return { ...first, CompiledLineDetailsList: lines, Risk: IfBetRisk, Win: IfBetWin };
}

function replaceFilled({ account }: Desk, id: number): void {
  const place = account.wagers.findIndex((wager) => wager.id === id);
  if (place >= 0) account.wagers.splice(place, 1);
}
