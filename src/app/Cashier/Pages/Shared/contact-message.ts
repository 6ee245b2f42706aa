import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ResultMessagePayment } from '../../Models/check-action';
import { CopyRow } from './copy-row';

/** How a player reaches whoever takes or pays their money; without a way to them, customer service knows. */
@Component({
  selector: 'app-contact-message',
  imports: [CopyRow, TranslatePipe],
  template: `
    @let way = message();
    @let chat = way.PhoneWO && way.Phone;
    @if (way.Email || chat || way.OtherInfo) {
      <p>{{ intro() | translate }}:</p>
      <dl>
        @if (way.Email; as address) {
          <div appCopyRow label="Cashier.Email" [text]="address"></div>
        }
        @if (chat) {
          <div appCopyRow label="Cashier.WhatsApp" [text]="chat" [link]="way.PhoneWO"></div>
        }
      </dl>
      <p class="other">{{ way.OtherInfo }}</p>
    } @else {
      <p class="notice warning">{{ 'Cashier.ContactCSMsjPayment' | translate }}</p>
    }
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
