import { Component, input, output } from '@angular/core';

export interface Tab {
  readonly id: number;
  readonly text?: string;
}

/** Choices in a row that slides between two marks. Until there are any, blank ones hold its place. */
@Component({
  selector: 'app-tab-row',
  template: `
    <div class="between">
      <nav class="tabs" [attr.aria-label]="name()">
        @for (tab of tabs(); track tab.id) {
          <button
            #button
            type="button"
            [attr.aria-pressed]="tab.id === picked()"
            (click)="choose(tab, button)"
          >
            @if (icon()) {
              <i [class]="'icon icon-' + icon()"></i>
            }
            {{ tab.text }}
          </button>
        } @empty {
          <span class="blank"></span>
          <span class="blank"></span>
          <span class="blank"></span>
        }
      </nav>
    </div>
  `,
})
export class TabRow {
  readonly name = input.required<string>();
  readonly tabs = input.required<readonly Tab[]>();
  readonly picked = input<number>();
  /** The name of one that stands before every text. */
  readonly icon = input('');
  readonly pick = output<number>();

  protected choose({ id }: Tab, button: HTMLElement): void {
    // A tab that was cut off by the edge shows its whole name, and the next one.
    button.scrollIntoView({ block: 'nearest', inline: 'center' });
    this.pick.emit(id);
  }
}
