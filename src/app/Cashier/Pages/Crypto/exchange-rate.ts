import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { FigurePipe } from '../../../Pipes/figure.pipe';
import { PlayerLoad } from '../../../ui/player-load';
import { CashierRequests } from '../../Services/cashier-requests';
import { CashierService } from '../../Services/cashier.service';

/** What other currencies are worth in US dollars. Without an answer nothing is said of them. */
@Component({
  selector: 'app-exchange-rate',
  imports: [FigurePipe, TranslatePipe],
  template: `
    @if (_ExchangeRates(); as rates) {
      <table>
        <thead>
          <tr>
            <th colspan="3">{{ 'Cashier.ExchangeRate' | translate }}</th>
          </tr>
        </thead>
        <tbody>
          @for (rate of rates; track $index) {
            <tr>
              <td>1 {{ rate.code }}</td>
              <td><i class="icon icon-exchange"></i></td>
              <td class="sum">{{ rate.worth | figure }} <small>USD</small></td>
            </tr>
          }
        </tbody>
      </table>
    }
  `,
  styles: `
    :host {
      display: block;
    }
    table {
      width: 100%;
      margin-top: var(--s6);
      border-collapse: collapse;
    }
    th {
      padding: 0 0 var(--s1);
      font: var(--name);
      text-align: left;
    }
    td {
      padding: 0;
      line-height: 28px;
    }
    td:first-child {
      width: 30%;
      color: var(--text-quiet);
    }
    td:last-child {
      text-align: right;
    }
    .icon {
      width: 18px;
      height: 18px;
      color: var(--text-off);
    }
  `,
})
export class ExchangeRateComponent {
  private readonly cashier = inject(CashierService);
  private readonly requests = inject(CashierRequests);
  private readonly GetExchangeRate = new PlayerLoad(() =>
    this.requests.ask((base) => this.cashier.GetExchangeRatesByCurrencies(base)),
  );
  /** The server names how much a dollar buys. A currency without a price is worth nothing that we know. */
  protected readonly _ExchangeRates = computed(() =>
    this.GetExchangeRate.answer()?.flatMap(({ Currency, FlatPrice = 0 }) =>
      FlatPrice > 0 ? { code: Currency?.Code, worth: 1 / FlatPrice } : [],
    ),
  );
}
