import { TestBed } from '@angular/core/testing';
import { LoadingService } from './loading.service';
import { hurry, MoneyGuard } from './money-guard';
import { PlayerRequests } from './player-requests';

afterEach(() => vi.useRealTimers());

it('keeps a hurried finger away from what a press brings, also soon after another press', async () => {
  vi.useFakeTimers();
  const pause = (length: number) => new Promise((end) => setTimeout(end, length));
  const overlay = {
    during: async (work: () => Promise<unknown>) => {
      await work();
      // The overlay takes its time to leave.
      await pause(300);
    },
  };
  const guard = TestBed.configureTestingModule({
    providers: [
      { provide: LoadingService, useValue: overlay },
      { provide: PlayerRequests, useValue: {} },
    ],
  }).inject(MoneyGuard);

  void guard.alone(() => pause(100));
  await vi.advanceTimersByTimeAsync(500);
  void guard.alone(() => pause(hurry - 200));
  await vi.advanceTimersByTimeAsync(hurry + 100 + hurry - 50);
  expect(guard.isSettling()).toBe(true);
  await vi.advanceTimersByTimeAsync(50);
  expect(guard.isSettling()).toBe(false);
});
