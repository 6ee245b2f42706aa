import { BehaviorSubject, NEVER, of, Subject } from 'rxjs';
import type { PlayerDto } from '../models/player';
import type { PlayerRequests } from './player-requests';
import { Press, PressEnded } from './press';

function begin() {
  const player: PlayerDto = { IdPlayer: 1, Player: 'ana' };
  const players = new BehaviorSubject<PlayerDto | null>(player);
  const requests = { player, players, base: () => Promise.resolve('/api/') };
  return { player, players, press: new Press(requests as unknown as PlayerRequests) };
}

it('ends at once when its player leaves, also for the one who comes back', async () => {
  const { player, players, press } = begin();
  const answer = new Subject<string>();
  const first = press.answerTo(() => answer, {});
  await Promise.resolve();
  players.next(null);
  players.next(player);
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
