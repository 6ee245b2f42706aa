import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** Blank prices in the place of those to come. */
@Component({
  selector: 'app-lines-loading',
  imports: [TranslatePipe],
  template: `
    <p class="loading-text inset" role="status">
      <span class="flaps" aria-hidden="true"><i></i><i></i><i></i></span>
      {{ 'Generics.Loading' | translate }}
    </p>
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
