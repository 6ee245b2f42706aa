import { Component, input } from '@angular/core';
import type { Games } from '../../../models/lines';
import { KvpDatePipe } from '../Utils/Pipes/KvpDate/kvp-date.pipe';

@Component({
  selector: 'app-game-time',
  imports: [KvpDatePipe],
  template: `<b>{{ game().Gmtm?.slice(0, 5) }}</b> - {{ game().Gmdt | kvpDate }}`,
  host: { class: 'game-time' },
})
export class GameTime {
  readonly game = input.required<Games>();
}
