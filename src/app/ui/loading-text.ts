import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** Stands where something is still to come. */
@Component({
  selector: 'app-loading-text',
  imports: [TranslatePipe],
  template: `
    <p class="loading-text" role="status">
      <span class="flaps" aria-hidden="true"><i></i><i></i><i></i></span>
      {{ 'Generics.Loading' | translate }}
    </p>
  `,
  styles: ':host { display: block; }',
})
export class LoadingText {}
