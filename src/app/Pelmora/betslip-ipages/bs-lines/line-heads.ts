import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Layout } from './layouts';

/** The names of the columns. */
@Component({
  selector: 'app-line-heads',
  imports: [TranslatePipe],
  template: `
    @for (head of layout().heads; track $index) {
      <span>{{ head | translate }}</span>
    }
  `,
  host: { class: 'board heads', '[class]': 'layout().style' },
})
export class LineHeads {
  readonly layout = input.required<Layout>();
}
