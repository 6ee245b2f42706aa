import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Refusal } from './verdict';

/** Why a server has said no. It stays beside what was pressed, until the next press. */
@Component({
  selector: 'app-refusal-text',
  imports: [TranslatePipe],
  template: `
    <p class="wrong-text">
      {{ refusal().text | translate }}
      @for (part of refusal().more; track $index) {
        {{ part | translate }}
      }
    </p>
  `,
  styles: `
    :host {
      grid-column: 1 / -1;
    }
  `,
})
export class RefusalText {
  readonly refusal = input.required<Refusal>();
}
