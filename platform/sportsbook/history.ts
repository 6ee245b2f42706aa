import {
  BetResult,
  type GradedBetItem,
  type OpenBetItem,
  type PH_wager,
  type PlayerHistoryDto,
} from '../../src/app/models/history.ts';
import { cents } from '../../src/app/odds/whole-amounts.ts';
import type { Account, Movement } from '../accounts.ts';
import { dayText, momentText, timeText } from '../texts.ts';
import { openWagers } from './ledger.ts';
import type { Wager } from './wager.ts';

/** Of one sport, or all of them. */
export function openBets(account: Account, sport?: string): OpenBetItem[] {
  return openWagers(account).filter(isOf(sport)).map(betItem);
}

export function gradedBets(
  account: Account,
  weeksAgo: number,
  now: Date,
  sport?: string,
): GradedBetItem[] {
  const monday = mondayOf(now, weeksAgo);
  const end = dayFrom(monday, 7);
  return account.wagers.filter(isOf(sport)).flatMap((wager) => {
    const { graded } = wager;
    if (!graded || graded.at < monday || graded.at >= end) return [];
    const Result = graded.isCancelled ? BetResult.Cancelled : results[graded.result];
    return { ...betItem(wager), Result };
  });
}

const results = { WIN: BetResult.Win, LOSE: BetResult.Lose, PUSH: BetResult.Push };

const isOf =
  (sport: string | undefined) =>
  ({ lines }: Wager): boolean =>
    !sport || lines.some(({ IdSport }) => IdSport === sport);

const betItem = (wager: Wager): OpenBetItem => ({
  TicketNumber: wager.ticket,
  BetDescription: (wager.isFreePlay ? 'FREE PLAY\r' : '') + wager.title,
  DatePlaced: momentText(wager.placed),
  GameDate: wager.lines[0]?.GameDateTime ?? '',
  Risk: wager.risk,
  Win: wager.win,
  Details: wager.lines.map((_line, index) => ({ Detail: detailOf(wager, index) })),
});

/** The house writes lines for its own desk: a parlay's in brackets, an if-bet's with the next bet. */
function detailOf({ lines, legs }: Wager, index: number): string {
  const text = lines[index]?.DescriptionEng ?? '';
  const next = legs?.[index + 1];
  if (next) return ` ${text}(THEN $${next[0]} to win $${next[1]})`;
  return lines.length > 1 && !legs ? `(${text})` : ` ${text} `;
}

/** A week of the ledger, from Monday to Sunday; every balance follows from the one of now. */
export function weekOf(account: Account, weeksAgo: number, now: Date): PlayerHistoryDto {
  const monday = mondayOf(now, weeksAgo);
  const sum = (from: Date, to: Date): { won: number; cash: number } => {
    const isIn = (at: Date): boolean => at >= from && at < to;
    const graded = account.wagers.flatMap((wager) => wager.graded ?? []);
    const amounts = graded.filter(({ at }) => isIn(at)).map(({ amount }) => amount);
    const cash = account.movements
      .filter(({ at, isFreePlay }) => isIn(at) && !isFreePlay)
      .map(({ amount }) => amount);
    const total = (list: number[]): number => cents(list.reduce((one, other) => one + other, 0));
    return { won: total(amounts), cash: total(cash) };
  };
  const balanceAt = (date: Date): number => {
    const since = sum(date, dayFrom(now, 1));
    return cents(account.balance - since.won - since.cash);
  };

  const week: Record<string, unknown> = {
    StartDate: dayText(monday),
    EndDate: dayText(dayFrom(monday, 6)),
    Bal0: balanceAt(monday),
  };
  const Details = Array.from({ length: 7 }, (_, index) => {
    const [day, next] = [dayFrom(monday, index), dayFrom(monday, index + 1)];
    const { won, cash } = sum(day, next);
    const Balance = balanceAt(next);
    week[`Day${index + 1}`] = `${day.getMonth() + 1}/${day.getDate()}`;
    week[`Bal${index + 1}`] = Balance;
    week[`WonLost${index + 1}`] = won;
    week[`Cash${index + 1}`] = cash;
    return {
      Dates: dayText(day),
      Balance,
      WinLossAmount: won,
      CashInOut: cash,
      Wagers: entriesOf(account, day, next),
    };
  });
  const end = dayFrom(monday, 7);
  const { won, cash } = sum(monday, end);
  return { ...week, Bal8: balanceAt(end), WonLost8: won, Cash8: cash, Details };
}

const mondayOf = (now: Date, weeksAgo: number): Date =>
  dayFrom(now, -((now.getDay() + 6) % 7) - 7 * weeksAgo);

function dayFrom(date: Date, days: number): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);
}

function entriesOf(account: Account, from: Date, to: Date): PH_wager[] {
  const wagers = account.wagers
    .filter(({ graded }) => graded && graded.at >= from && graded.at < to)
    .map(wagerEntry);
  const movements = account.movements.filter(({ at }) => at >= from && at < to).map(movementEntry);
  return [...wagers, ...movements];
}

function wagerEntry({
  title,
  lines,
  risk,
  win,
  ticket,
  placed,
  graded,
  isFreePlay,
}: Wager): PH_wager {
  const WinLoss = graded?.amount ?? 0;
  return {
    WagerOrTrans: 'WAGER',
    HeaderDesc: title + (isFreePlay ? '<br>FREE PLAY' : ''),
    Details: lines.map(({ DescriptionEng = '', GameDateTime = '', IdSport, Rotation }, index) => {
      const [GameDate = '', ...time] = GameDateTime.split(' ');
      return {
        DetailDesc: Rotation ? `${Rotation} ${DescriptionEng}` : DescriptionEng,
        DetailResult: graded?.lines[index] ?? '',
        GameDate,
        GameTime: time.join(' '),
        IdSport,
      };
    }),
    Result: graded?.result ?? '',
    WinLoss,
    RiskAmount: risk,
    WinAmount: win,
    TicketNumber: ticket,
    PlacedDate: dayText(placed),
    PlacedTime: timeText(placed),
    UserName: 'Internet',
  };
}

function movementEntry({ at, title, amount }: Movement): PH_wager {
  return {
    WagerOrTrans: 'TRANSACTION',
    HeaderDesc: title,
    Details: [],
    Result: '',
    WinLoss: amount,
    RiskAmount: 0,
    WinAmount: 0,
    TicketNumber: 0,
    PlacedDate: dayText(at),
    PlacedTime: timeText(at),
    UserName: 'Internet',
  };
}
