import { NEVER, of, Subject } from 'rxjs';
import type { PlayerDto } from '../models/player';
import type { PlayerRequests } from './player-requests';
import { Press, PressEnded } from './press';

function begin() {
  const requests: { player: PlayerDto; base: () => Promise<string> } = {
    player: { IdPlayer: 1, Player: 'ana' },
    base: () => Promise.resolve('/api/'),
  };
  return { requests, press: new Press(requests as PlayerRequests) };
}

it('sends nothing more when its player has left, and tells the next one nothing', async () => {
  const { requests, press } = begin();
  const answer = new Subject<string>();
  const first = press.answerTo(() => answer, {});
  await Promise.resolve();
  requests.player = { IdPlayer: 2, Player: 'ben' };
  answer.next('booked');
  await expect(first).rejects.toThrow(PressEnded);
  const next = vi.fn(() => of('booked'));
  await expect(press.answerTo(next, {})).rejects.toThrow(PressEnded);
  expect(next).not.toHaveBeenCalled();
});

it('ends without an answer in time, and hands over a late one', async () => {
  vi.useFakeTimers();
  const { press } = begin();
  const answer = new Subject<number>();
  const late = vi.fn();
  const first = press.answerTo(() => answer, {}, late);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await first).toBeUndefined();
  await expect(press.answerTo(() => NEVER, {})).rejects.toThrow(PressEnded);
  answer.next(0);
  await vi.advanceTimersByTimeAsync(0);
  expect(late).toHaveBeenCalledExactlyOnceWith(0);
  vi.useRealTimers();
});
