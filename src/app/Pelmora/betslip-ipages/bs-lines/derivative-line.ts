import { Component, input } from '@angular/core';
import type { Games, Line } from '../../../models/lines';
import type { Layout } from './layouts';
import { LineRows } from './line-rows';

/** A further line of a game, such as that of a period, under its own name. */
@Component({
  selector: 'app-derivative-line',
  imports: [LineRows],
  template: `
    <p class="game-time">{{ line().DerivativeType }} [{{ line().DerivativeLvl }}]</p>
    <app-line-rows [game]="game()" [line]="line()" [layout]="layout()" [sport]="sport()" />
  `,
  host: { class: 'derivative' },
})
export class DerivativeLine {
  readonly game = input.required<Games>();
  readonly line = input.required<Line>();
  readonly layout = input.required<Layout>();
  readonly sport = input<string>();
}
