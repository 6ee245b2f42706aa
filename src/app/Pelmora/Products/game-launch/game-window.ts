import {
  afterNextRender,
  Component,
  ElementRef,
  input,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import type { BackButtonEvent } from '@ionic/core';
import { TranslatePipe } from '@ngx-translate/core';
import { LoadingText } from '../../../ui/loading-text';
import { OutsidePage } from '../../../ui/outside-page';
import type { GameLaunch } from './game-launch';

/** A game over the whole window: a dialog, as menu and bars would lie above anything else of a page. */
@Component({
  selector: 'app-game-window',
  imports: [LoadingText, OutsidePage, TranslatePipe],
  template: `
    @let name = launch().game()?.Name ?? ('MainMenu.CasinoLobby' | translate);
    <dialog #place class="game-window" [attr.aria-label]="name" (close)="place.open || end()">
      <section class="whole-window" id="casinoIframeCompleteBlock" tabindex="-1">
        <header class="page-title">
          <h1 class="cut">{{ name }}</h1>
          <button
            class="icon-button at-end"
            type="button"
            [attr.aria-label]="'Generics.Close' | translate"
            (click)="end()"
          >
            <i class="icon icon-close"></i>
          </button>
        </header>
        @if (launch()._loading()) {
          <app-loading-text class="provided" />
        }
        @if (launch()._UrlGame(); as address) {
          <app-outside-page class="provided" [address]="address" [name]="name" />
        }
      </section>
    </dialog>
  `,
  styleUrl: '../../../../styles/provided.css',
  encapsulation: ViewEncapsulation.None,
  host: { '(document:ionBackButton)': 'goBack($event)' },
})
export class GameWindow {
  readonly launch = input.required<GameLaunch>();
  private readonly place = viewChild.required<ElementRef<HTMLDialogElement>>('place');

  constructor() {
    afterNextRender(() => (this.launch().place = this.place().nativeElement));
  }

  /** The key of the phone leaves the game, not the page under it. */
  protected goBack(event: Event): void {
    const { detail } = event as BackButtonEvent;
    // As the toolkit's own dialogs.
    if (this.launch().game()) detail.register(100, () => this.end());
  }

  protected end(): void {
    void this.launch().CloseCompleteScreenElement();
  }
}
