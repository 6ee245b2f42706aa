import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** The title of a dialog, and the way out of it. */
@Component({
  selector: 'app-dialog-head',
  imports: [TranslatePipe],
  template: `
    <div class="page-title">
      <h1>{{ heading() | translate }}</h1>
      <button
        class="icon-button at-end"
        type="button"
        [attr.aria-label]="'Generics.Close' | translate"
        (click)="leave.emit()"
      >
        <i class="icon icon-close"></i>
      </button>
    </div>
  `,
})
export class DialogHead {
  /** The key of the title. */
  readonly heading = input.required<string>();
  readonly leave = output();
}
