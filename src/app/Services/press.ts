import { firstValueFrom, map, skip } from 'rxjs';
import { credentialsOf } from './authorisation';
import { inTime } from './in-time';
import type { Operation, PlayerRequests } from './player-requests';

/** How long a server may think about a step. */
const patience = 30_000;

/** Nothing more of the press is sent: a step got no answer in time, or the player has left. */
export class PressEnded extends Error {}

/** One press that moves money, in the name of the player who pressed. */
export class Press {
  private readonly player;
  private readonly leaving: Promise<void>;
  private hasLeft = false;
  private isStalled = false;

  constructor(private readonly requests: PlayerRequests) {
    this.player = requests.player;
    const changes = requests.players.pipe(
      skip(1),
      map(() => void (this.hasLeft = true)),
    );
    this.leaving = firstValueFrom(changes, { defaultValue: undefined });
  }

  /** Whether what comes of the press is still anybody's business: its player hasn't left since. */
  get isOwn(): boolean {
    return !this.hasLeft;
  }

  /** Undefined also without an answer in time. One that comes later is handed over. */
  async answerTo<B, R>(
    operation: Operation<B, R>,
    body: B,
    late?: (answer: R) => void,
  ): Promise<R | undefined> {
    const base = await this.requests.base();
    if (this.isStalled || !this.isOwn) throw new PressEnded();
    const reply = operation(base, body, credentialsOf(this.player));
    const answer = firstValueFrom(reply, { defaultValue: undefined });
    const told = answer.then((record) => ({ record }));
    const found = await inTime(Promise.race([told, this.leaving]), patience);
    if (!this.isOwn) throw new PressEnded();
    if (found) return found.record ?? undefined;
    this.isStalled = true;
    void answer.then(
      (record) => {
        // 0 is an answer too.
        if (record !== null && record !== undefined && this.isOwn) late?.(record);
      },
      () => undefined,
    );
    return undefined;
  }
}
