import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** Stands where something is still to come. */
@Component({
  selector: 'app-loading-text',
  imports: [TranslatePipe],
  template: `
    <p class="loading-text" role="status">
      <span class="flaps" aria-hidden="true"><i></i><i></i><i></i></span>
      {{ text() | translate }}
    </p>
  `,
  styles: ':host { display: block; }',
})
export class LoadingText {
  /** Its key. */
  readonly text = input('Generics.Loading');
}
