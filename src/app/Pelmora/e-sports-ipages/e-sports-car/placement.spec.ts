import { HttpErrorResponse } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { Subject } from 'rxjs';
import type {
  RequestESportsBetDto as Line,
  ResponseESportsBetDto as Answer,
} from '../../../models/esports';
import { Api } from '../../../Services/api';
import { BrandConfiguration } from '../../../Services/brand-configuration';
import { DataService } from '../../../Services/DataService';
import { ESportsService } from '../../../Services/eSportsService';
import { LinesService } from '../../../Services/lines.service';
import { LoadingService } from '../../../Services/loading.service';
import { NoticationService } from '../../../Services/notication.service';
import { Placement } from './placement';
import { SlipLines } from './slip-lines';

/**
 * One id serves for match, market and odd. All three have to be there, because Placement drops a
 * refused line that lacks one of them.
 */
const pick = (Id: number, Value = 150): Line => ({
  Match: { Id },
  Market: { Id },
  Odd: { Id, Value, Title: `Team ${Id}` },
});

function open() {
  // A Subject keeps nothing for those who subscribe later, so a test waits for isSent before it
  // answers.
  const answer = new Subject<Answer>();
  const InserteSportBet = vi.fn(() => answer);
  const ErrorAlertWithHeader = vi.fn(() => Promise.resolve());
  const during = <T>(work: () => Promise<T>): Promise<T> => work();
  const current = () => Promise.resolve({ WebApiUrl: '/api/' });
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: Api, useValue: {} },
      { provide: BrandConfiguration, useValue: { current } },
      { provide: LinesService, useValue: { InserteSportBet } },
      { provide: LoadingService, useValue: { during } },
      { provide: NoticationService, useValue: { ErrorAlertWithHeader } },
    ],
  });
  const data = TestBed.inject(DataService);
  // The session and the record are there before SlipLines is created, whose constructor subscribes
  // to both the players and their records and takes the 50 from there.
  data.changeDataUserSession({ IdPlayer: 1, Player: 'ana' });
  data.changePlayerInfo({ FreePlay: 50, FreePlayOddsLimit: 400, FreePlayMaxPayout: 500 });
  const store = TestBed.inject(ESportsService);
  const lines = TestBed.inject(SlipLines);
  const placement = TestBed.inject(Placement);
  // With the slip in sight Placement doesn't announce the outcome in a notice, so the tests read
  // it from its signals.
  placement.isInSight = () => true;
  // The call toggles a line, so the two ids have to differ for both lines to stay.
  [1, 2].forEach((id) => store.AddRemoveBet(pick(id)));
  const amounts = () => store.GetList().map(({ Risk, Win }) => [Risk, Win]);
  // Serves twice: it waits until the request has gone out, and fails if there was more than one.
  const isSent = () => vi.waitFor(() => expect(InserteSportBet).toHaveBeenCalledOnce());
  return { answer, amounts, data, lines, placement, store, isSent };
}

/** What the lobby publishes after a snapshot in which the first line has another price. */
const move = ({ store }: ReturnType<typeof open>, Value: number) =>
  store.UpdateList(
    store.GetList().map((line, place) => (place ? line : { ...line, Odd: { ...line.Odd, Value } })),
  );

it('computes a line only when its price moves, and never what is being typed', () => {
  const slip = open();
  // The defaults only satisfy the types, as the slip has two lines. Both objects grow old with the
  // first change, which does no harm because SlipLines finds a line by the id of its odd.
  const [first = pick(0), second = pick(0)] = slip.store.GetList();
  slip.lines.CalculateStraightBet(second, 'Win', { Win: 100 });
  slip.lines.beginWin(first);
  slip.lines.CalculateStraightBet(first, 'Win', { Win: 100 });
  const [, calm] = slip.store.GetList();
  move(slip, 200);
  // The first line keeps its typed win, so at +200 its risk falls from 67 to 50. The second didn't
  // move and keeps 67, which is 100 / 1.5 rounded.
  expect(slip.amounts()).toEqual([
    [50, 100],
    [67, 100],
  ]);
  // The very same object, not just equal amounts: a line whose price stands still is handed on
  // untouched.
  expect(slip.store.GetList()[1]).toBe(calm);
  slip.lines.endWin(first);
  move(slip, 110);
  // With the typing over, the risk leads again: 50 at +110 wins 55.
  expect(slip.amounts()[0]).toEqual([50, 55]);
});

it('offers the free play that the server told last, less what the lines hold', () => {
  const { data, lines, store } = open();
  const [first = pick(0), second = pick(0)] = store.GetList();
  lines.CalculateStraightBet(first, 'Risk', { Risk: 20, UseFreePlay: true });
  const offers = () => [first, second].map((line) => lines._FreePlayerAmount(line));
  // A line's own share doesn't count against it: the first is still offered all 50, the second
  // what the 20 leave.
  expect(offers()).toEqual([50, 30]);
  // An empty record stands for a question that failed, so the last known amount has to survive it.
  data.changePlayerInfo({});
  expect(offers()).toEqual([50, 30]);
  data.changePlayerInfo({ FreePlay: 40.5 });
  expect(offers()).toEqual([40.5, 20.5]);
  lines.DeleteSelectedLine(first);
  // The deleted line holds nothing any more, so its 20 are free again for the other.
  expect(offers()).toEqual([40.5, 40.5]);
});

const ticket = { ...pick(1), TicketNumber: 7 };
const refusal = { ...pick(2), Description: 'esports.MaxBet' };
const status = (code: number) => new HttpErrorResponse({ status: code });

// Two lines are sent each time. The outcome is unknown when fewer than two are accounted for and
// no message speaks for all; only refused lines stay in the slip.
it.each<[string, Answer | HttpErrorResponse, number, number, boolean]>([
  // Tickets and lines that are left, and whether the outcome is unknown.
  ['one placed', { SuccessBets: [ticket], ErrorBets: [refusal] }, 1, 1, false],
  ['a ticket among the errors', { SuccessBets: [], ErrorBets: [ticket, refusal] }, 1, 1, false],
  ['a line of which nothing is said', { SuccessBets: [ticket] }, 1, 0, true],
  ['a word for all', { GlobalMsg: 'esports.ErrorFunds' }, 0, 0, false],
  ['nothing', {}, 0, 0, true],
  ['an answer that got lost', status(0), 0, 0, true],
  ['a fault of the server', status(500), 0, 0, true],
  ['a request that was refused', status(400), 0, 2, false],
  ['a login that was refused', status(401), 0, 2, false],
])('after %s', async (_, answer, tickets, left, isUnknown) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const slip = open();
  const end = slip.placement.InserteSportBet();
  await slip.isSent();
  // The second press has to come back while the first still waits for its answer, and must not
  // send the slip again.
  await slip.placement.InserteSportBet();
  // Lines that come back after a failed request are those that were sent, so a price that moves in
  // between must not upset the result.
  move(slip, 999);
  if (answer instanceof HttpErrorResponse) slip.answer.error(answer);
  else slip.answer.next(answer);
  await end;
  await slip.isSent();
  expect(slip.placement._ListSuccessBet()).toHaveLength(tickets);
  expect(slip.store.GetList()).toHaveLength(left);
  expect(slip.placement.isUnknown()).toBe(isUnknown);
  // The balance is asked for after every one of these outcomes, also a refusal.
  expect(slip.data.UpdateBalance.value).toBe(true);
});

it('tells the next player nothing of an answer that comes after a logout', async () => {
  const { answer, data, placement, store, isSent } = open();
  const end = placement.InserteSportBet();
  await isSent();
  data.changeDataUserSession(null);
  // The placement ends with the logout although the server hasn't answered; otherwise this would
  // wait forever.
  await end;
  store.UpdateList([pick(3)]);
  data.changeDataUserSession({ IdPlayer: 2, Player: 'bob' });
  // The old answer carries a ticket, a refusal and an amount of free play, so a leak into the new
  // session would show in the tickets or the lines.
  answer.next({ SuccessBets: [ticket], ErrorBets: [refusal], FreePlayAmount: 7 });
  await Promise.resolve();
  expect(placement._ListSuccessBet()).toEqual([]);
  expect(store.GetList()).toEqual([pick(3)]);
});
