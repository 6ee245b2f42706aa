import {
  ChangeDetectorRef,
  computed,
  effect,
  inject,
  linkedSignal,
  type Signal,
  signal,
  untracked,
  type WritableSignal,
} from '@angular/core';
import { catchError, defer, EMPTY, filter, merge, of, skip, Subject, switchMap } from 'rxjs';
import { Network } from '../device/network';
import type { PlayerDto } from '../models/player';
import { type Reply, report } from '../Services/api';
import { DataService } from '../Services/DataService';
import { replyInTime } from '../Services/in-time';
import { PlayerRequests } from '../Services/player-requests';
import { whileShown } from './while-shown';

/** "empty" is a server that answered, but with nothing. */
export type Progress = 'none' | 'guest' | 'loading' | 'failed' | 'empty' | 'found';

/** What the player is told of a load, or of several that count as one. */
export interface Load {
  readonly answer: Signal<unknown>;
  readonly progress: Signal<Progress>;
  repeat(): void;
}

/** How long a player waits before the page offers another try. */
export const patience = 15_000;

interface Options {
  readonly followsBets?: boolean;
  readonly lasts?: boolean;
  readonly follows?: () => unknown;
}

/**
 * What a page shows of its player. It is asked for each time the page comes into sight, for each player
 * who logs in, and again on request, or when the connection that it failed for is back; the latest
 * question wins. Until a new answer is there the last one stays. Made where a page injects.
 */
export class PlayerLoad<T> implements Load {
  private readonly page = inject(ChangeDetectorRef);
  private readonly repeats = new Subject<void>();

  readonly answer: WritableSignal<T | undefined>;
  readonly progress = signal<Progress>('none');

  /**
   * The question's undefined is a failure, like an answer that the page can't draw. What `followsBets` is
   * asked for again after each bet: on a wide screen the slip stands beside the page. What `lasts` is
   * asked for once: the player works on it, and may look at another page in between. Where it `follows` a
   * choice, another one takes the last answer away at once.
   */
  constructor(
    question: (player: PlayerDto) => Reply<T>,
    { followsBets = false, lasts = false, follows }: Options = {},
  ) {
    const requests = inject(PlayerRequests);
    const { UpdateBalance } = inject(DataService);
    const returns = inject(Network).returns.pipe(filter(() => this.progress() === 'failed'));
    const bets = followsBets ? UpdateBalance.pipe(skip(1)) : EMPTY;
    let owner: number | undefined;
    whileShown((visit) => {
      const players = requests.players.pipe(
        filter((player) => !lasts || player?.IdPlayer !== owner || !this.answer()),
      );
      const answers = merge(players, this.repeats, returns, bets).pipe(
        switchMap(() => {
          const { player } = requests;
          if (player.IdPlayer !== owner) this.answer.set(undefined);
          owner = player.IdPlayer;
          this.progress.set(owner ? 'loading' : 'guest');
          return owner ? this.answerTo(defer(() => question(player))) : EMPTY;
        }),
      );
      visit.add(answers.subscribe((found) => this.take(found)));
    });
    const choice = computed(() => follows?.());
    // The choice takes the answer away itself: a quick tap comes before the question is repeated.
    this.answer = linkedSignal({ source: choice, computation: () => undefined });
    if (follows) this.follow(choice);
  }

  repeat(): void {
    this.repeats.next();
  }

  private follow(choice: Signal<unknown>): void {
    effect(() => {
      choice();
      untracked(() => {
        this.answer.set(undefined);
        this.repeat();
      });
    });
  }

  private answerTo(question: Reply<T>): Reply<T> {
    return replyInTime(question, patience).pipe(catchError(() => of(undefined)));
  }

  private take(found: T | null | undefined): void {
    if (found === null || found === undefined) {
      return this.progress.set(found === null ? 'empty' : 'failed');
    }
    const before = this.answer();
    this.answer.set(found);
    this.progress.set('found');
    try {
      // Thrown between two frames, what the page can't read would leave half a page.
      this.page.detectChanges();
    } catch (failure) {
      report('Answer', failure);
      this.answer.set(before);
      this.progress.set('failed');
    }
  }
}
