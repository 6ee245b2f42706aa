import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ResultMessagePayment } from '../../Models/check-action';
import { CopyRow } from './copy-row';

/** How a player reaches whoever takes or pays their money, where a method has no form. */
@Component({
  selector: 'app-contact-message',
  imports: [CopyRow, TranslatePipe],
  template: `
    @let way = message();
    <p>{{ intro() | translate }}:</p>
    <dl>
      @if (way.Email; as address) {
        <div appCopyRow label="Cashier.Email" [text]="address"></div>
      }
      @if (way.PhoneWO && way.Phone) {
        <div appCopyRow label="Cashier.WhatsApp" [text]="way.Phone" [link]="way.PhoneWO"></div>
      }
    </dl>
    <p class="other">{{ way.OtherInfo }}</p>
  `,
  styles: `
    :host {
      display: block;
    }
    p {
      text-wrap: pretty;
    }
    dl {
      margin-bottom: var(--s3);
    }
    .other {
      color: var(--text-quiet);
      white-space: pre-line;
      overflow-wrap: anywhere;
    }
  `,
})
export class ContactMessage {
  /** The key of what stands before them. */
  readonly intro = input.required<string>();
  readonly message =
    input.required<Pick<ResultMessagePayment, 'Email' | 'Phone' | 'PhoneWO' | 'OtherInfo'>>();
}
