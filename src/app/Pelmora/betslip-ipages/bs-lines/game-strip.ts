import {
  afterNextRender,
  Component,
  computed,
  DestroyRef,
  ElementRef,
  forwardRef,
  inject,
  input,
  signal,
} from '@angular/core';
import type { Games } from '../../../models/lines';
import { GameBlock } from './game-block';
import { inTurn } from './in-turn';

/** So many games make a strip: the first number that is less than there are. */
const lengths = [144, 12, 1];
/** So many games fill a screen. */
const first = 4;

/** Games of a league. They are drawn only near the part of the page that is in sight. */
@Component({
  selector: 'app-game-strip',
  imports: [GameBlock, forwardRef(() => GameStrip)],
  template: `
    @if (isNear()) {
      @for (strip of strips(); track $index) {
        <app-game-strip
          [games]="strip"
          [isFirst]="isFirst() && $index < (strip.length > 1 ? 1 : first)"
          [before]="strips()[$index - 1]?.at(-1) ?? before()"
          [sport]="sport()"
          [is1X2]="is1X2()"
          [stream]="stream()"
        />
      } @empty {
        @if (games()[0]; as game) {
          <app-game-block
            [game]="game"
            [before]="before()"
            [sport]="sport()"
            [is1X2]="is1X2()"
            [stream]="stream()"
          />
        }
      }
    }
  `,
  host: { '[style.height.px]': 'isNear() ? null : height()' },
})
export class GameStrip {
  readonly games = input.required<readonly Games[]>();
  /** The game above the first one. */
  readonly before = input<Games>();
  readonly sport = input<string>();
  readonly is1X2 = input(false);
  readonly stream = input<string>();

  /** A strip consists of shorter ones, down to single games: a slow phone draws one between two frames. */
  protected readonly strips = computed(() => {
    const length = lengths.find((some) => some < this.games().length);
    return length ? stripsOf(this.games(), length) : [];
  });
  /** At the top of its league: drawn at once, as it is what the player waits for. */
  readonly isFirst = input(true);

  protected readonly first = first;
  private readonly isSeen = signal<boolean | undefined>(undefined);
  protected readonly isNear = computed(() => this.isSeen() ?? this.isFirst());
  private readonly measured = signal<number | undefined>(undefined);
  protected readonly height = computed(() => {
    const usual = this.is1X2() ? 132 : 178;
    return this.measured() ?? this.games().length * usual;
  });

  constructor() {
    const strip = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const destroyed = inject(DestroyRef);
    afterNextRender(() => {
      const rootMargin = this.strips().length ? '1600px 0px' : '800px 0px';
      let isWanted = false;
      const observer = new IntersectionObserver(
        (entries) => {
          const entry = entries.at(-1);
          // The whole page is hidden: what was drawn stays, or the player would come back to its top.
          if (!entry?.boundingClientRect.width) return;
          isWanted = entry.isIntersecting;
          if (isWanted === this.isNear()) return;
          if (!isWanted) this.measured.set(entry.boundingClientRect.height);
          const follow = (): void => this.isSeen.set(isWanted);
          if (isWanted && !this.strips().length) inTurn(follow);
          else follow();
        },
        { root: strip.closest('.scroller'), rootMargin },
      );
      observer.observe(strip);
      destroyed.onDestroy(() => observer.disconnect());
    });
  }
}

function stripsOf(games: readonly Games[], length: number): readonly (readonly Games[])[] {
  return Array.from({ length: Math.ceil(games.length / length) }, (_, index) =>
    games.slice(index * length, (index + 1) * length),
  );
}
