import { Clipboard } from '@angular/cdk/clipboard';
import { Component, DestroyRef, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** Milliseconds in which a player sees that it was copied. */
const reading = 2000;

/** A row of facts that the player needs elsewhere. A touch anywhere on it copies its text. */
@Component({
  selector: 'div[appCopyRow]',
  imports: [TranslatePipe],
  template: `
    <dt>{{ label() | translate }}</dt>
    <dd>
      @if (link(); as address) {
        <a rel="noopener" target="_blank" [href]="address">
          <i class="icon icon-chat"></i>{{ text() }}
        </a>
      }
      <button
        type="button"
        [attr.aria-label]="
          ((isCopied() ? 'Cashier.Copied' : 'Cashier.Copy') | translate) + ' ' + text()
        "
        (click)="copy()"
      >
        @if (!link()) {
          {{ text() }}
        }
        <i [class]="isCopied() ? 'icon icon-done' : 'icon icon-copy'"></i>
      </button>
    </dd>
  `,
  styleUrl: './copy-row.css',
})
export class CopyRow {
  private readonly clipboard = inject(Clipboard);
  private end?: ReturnType<typeof setTimeout>;

  /** The key of its name. */
  readonly label = input.required<string>();
  readonly text = input.required<string>();
  /** Where a touch leads instead: then only the icon copies. */
  readonly link = input<string>();

  protected readonly isCopied = signal(false);

  constructor() {
    inject(DestroyRef).onDestroy(() => clearTimeout(this.end));
  }

  protected copy(): void {
    clearTimeout(this.end);
    this.isCopied.set(this.clipboard.copy(this.text()));
    this.end = setTimeout(() => this.isCopied.set(false), reading);
  }
}
