import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { LineCompile } from '../../../../models/wager-compile';
import { Selection } from '../../selection';

@Component({
  selector: 'app-remove-pick',
  imports: [TranslatePipe],
  template: `
    <button
      class="icon-button"
      type="button"
      [attr.aria-label]="('BSLinesSection.Remove' | translate) + ' ' + about()"
      (click)="selection.DeleteSelectedLine(pick())"
    >
      <i class="icon icon-trash"></i>
    </button>
  `,
  styles: ':host { display: contents }',
})
export class RemovePick {
  protected readonly selection = inject(Selection);
  readonly pick = input.required<LineCompile>();
  /** What the pick is on, for those who don't see where the button stands. */
  readonly about = input<string>();
}
