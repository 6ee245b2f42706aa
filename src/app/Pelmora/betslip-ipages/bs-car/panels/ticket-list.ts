import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AmountPipe } from '../../../../Pipes/amount.pipe';
import { PlainTextPipe } from '../../../../Pipes/plain-text.pipe';
import { textOf } from '../line-changes';
import { Placing } from '../placing';
import { GetWagerType } from '../tickets';

/** What was booked, and what couldn't be, as its games left the board. */
@Component({
  selector: 'app-ticket-list',
  imports: [AmountPipe, PlainTextPipe, TranslatePipe],
  template: `
    @let gone = placing.offBoardList();
    @if (gone.length) {
      <section class="notice danger" role="alert">
        <h2>
          {{
            (gone.length > 1
              ? 'BSCarSection.WagersRemovedFromBoard'
              : 'BSCarSection.WagerRemovedFromBoard'
            ) | translate
          }}
        </h2>
        @for (wager of gone; track $index) {
          @if (wager.CompiledLineDetailsList[0]; as line) {
            <p>{{ line.GameDateTime }} {{ textOf(line) | plainText }}</p>
          }
        }
      </section>
    }
    @for (ticket of placing.TicketList(); track $index) {
      <article class="ticket">
        <h2 [innerHTML]="GetWagerType(ticket.TicketDetail)"></h2>
        <p class="ticket-number">
          # {{ 'OpenBets.ticketNumber' | translate }} {{ ticket.TicketNumber }}
        </p>
        <div class="ledger">
          <p [innerHTML]="ticket.TicketDetail"></p>
          <p class="money-cell">
            {{ (ticket.IsFreePlay ? 'Generics.FreePlay' : 'OpenBets.risk') | translate }}
            <b class="sum">{{ ticket.TicketRisk | amount }}</b>
          </p>
          <p class="money-cell">
            {{ 'OpenBets.win' | translate }} <b class="sum">{{ ticket.TicketWin | amount }}</b>
          </p>
        </div>
      </article>
    }
  `,
  styles: ':host { display: contents }',
  host: { role: 'status' },
})
export class TicketList {
  protected readonly placing = inject(Placing);
  protected readonly GetWagerType = GetWagerType;
  protected readonly textOf = textOf;
}
