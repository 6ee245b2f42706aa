import { Component } from '@angular/core';
import { LoadingText } from '../../../ui/loading-text';

/** Blank prices in the place of those to come. */
@Component({
  selector: 'app-lines-loading',
  imports: [LoadingText],
  template: `
    <app-loading-text class="inset" />
    @for (game of games; track game) {
      <div class="game board" aria-hidden="true">
        <p class="game-time">&nbsp;</p>
        <div class="team"></div>
        <i class="price blank corner-tl"></i><i class="price blank"></i>
        <i class="price blank corner-tr"></i>
        <div class="team"></div>
        <i class="price blank corner-bl"></i><i class="price blank"></i>
        <i class="price blank corner-br"></i>
      </div>
    }
  `,
})
export class LinesLoading {
  protected readonly games = [0, 1, 2, 3];
}
