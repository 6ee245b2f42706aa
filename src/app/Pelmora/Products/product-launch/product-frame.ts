import {
  afterRenderEffect,
  Component,
  computed,
  ElementRef,
  inject,
  input,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { PlayerRequests } from '../../../Services/player-requests';
import { LoadingText } from '../../../ui/loading-text';
import { LogInAgain } from '../../../ui/log-in-again';
import { type HeightReader, OutsidePage } from '../../../ui/outside-page';
import type { ProductLaunch } from './product-launch';

/**
 * The place of another house's product, in a page (`app-product-page`) or in the lobby: the product, or
 * what is to be said while it isn't there. Content between its tags is the product's own place, for
 * launchers that build the frame themselves.
 */
@Component({
  selector: 'app-product-frame',
  imports: [LoadingText, LogInAgain, OutsidePage, TranslatePipe],
  template: `
    @switch (view()) {
      @case ('refused') {
        <p class="notice danger" role="alert">{{ launch().site().refusal ?? '' | translate }}</p>
      }
      @case ('failed') {
        <div class="form">
          <p class="notice danger" role="alert">{{ 'Generics.GeneralError' | translate }}</p>
          <button class="button" type="button" (click)="launch().repeat()">
            {{ 'Generics.TryAgain' | translate }}
          </button>
        </div>
      }
      @case ('shut out') {
        <app-log-in-again />
      }
      @case ('beside') {
        <div class="form">
          @if (launch().hasWindow()) {
            <p class="notice success" role="status">
              {{ 'Generics.LoadedInOtherWindow' | translate }}
            </p>
          }
          <button
            type="button"
            [class]="launch().hasWindow() ? 'button' : 'main-button'"
            (click)="launch().openBeside()"
          >
            {{ 'Generics.OpenInOtherWindow' | translate }}
          </button>
        </div>
      }
      @default {
        @if (view() !== 'shown') {
          <app-loading-text />
        }
      }
    }
    <div class="provided-site" [class.unseen]="view() !== 'shown'">
      <ng-content />
      @if (launch().address(); as address) {
        <app-outside-page
          [address]="address"
          [name]="name()"
          [frameId]="frameId()"
          [frameClass]="frameClass()"
          [heightIn]="heightIn()"
          [round]="launch().round()"
          [tellers]="tellers()"
          [scrolls]="scrolls()"
        />
      }
    </div>
  `,
  styleUrl: '../../../../styles/provided.css',
  encapsulation: ViewEncapsulation.None,
  host: { '[class.provided]': 'isFraming()' },
})
export class ProductFrame {
  private readonly requests = inject(PlayerRequests);

  readonly launch = input.required<ProductLaunch>();
  /** What the frame is called, by a screen reader. */
  readonly name = input.required<string>();
  readonly frameId = input<string>();
  readonly frameClass = input<string>();
  /** For a product that tells its height, as `app-outside-page` takes them. */
  readonly heightIn = input<HeightReader>();
  readonly tellers = input<readonly string[]>();
  readonly scrolls = input(true);

  protected readonly view = computed(() => {
    const step = this.launch().step();
    return step === 'failed' && this.requests.isShutOut() ? 'shut out' : step;
  });
  protected readonly isFraming = computed(() =>
    ['waiting', 'loading', 'shown'].includes(this.view()),
  );

  constructor() {
    const place = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    // Below games or a lobby's bars it may open out of sight.
    afterRenderEffect(() => {
      if (!this.isFraming()) return;
      const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
      place.scrollIntoView({ behavior: isStill ? 'instant' : 'smooth', block: 'nearest' });
    });
  }
}
