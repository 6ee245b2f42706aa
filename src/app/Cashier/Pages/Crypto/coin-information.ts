import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import type { CoinsDto } from '../../Models/crypto';
import { EnumPaymentMethodTolo as Id } from '../../Models/ids';

interface Notes {
  readonly limits: readonly [string, string];
  /** What stands before the link to the coin's site, and its name. */
  readonly site: readonly [string, string];
  readonly others: readonly string[];
}

/** The keys of what a player should know of each coin. */
const notes: Readonly<Record<number, Notes>> = {
  [Id.BitCoins]: {
    limits: ['Cashier.depositbtc.DepositLimits', 'Cashier.depositbab.DepositLimits2'],
    site: ['Cashier.depositbtc.InfoBitcoin', 'Cashier.depositbtc.BitcoinCashAddress'],
    others: [
      'Cashier.depositbtc.BitcoinWallet',
      'Cashier.depositbtc.BitcoinConvertion',
      'Cashier.depositbab.Advertisement',
      'Cashier.depositbtc.Advertisement2',
      'Cashier.depositbtc.Advertisement3',
    ],
  },
  [Id.Ethereum]: {
    limits: ['Cashier.depositEther.DepositLimits', 'Cashier.depositbab.DepositLimits2'],
    site: ['Cashier.depositEther.InfoEthereum', 'Cashier.depositEther.EthereumAddress'],
    others: [
      'Cashier.depositEther.PayOutLimit',
      'Cashier.depositEther.EthereumCovertion',
      'Cashier.depositEther.miliEthereum',
      'Cashier.depositbab.Advertisement',
      'Cashier.depositEther.Advertisement2',
      'Cashier.depositEther.Advertisement3',
    ],
  },
  [Id.BitCoinCash]: {
    limits: ['Cashier.depositbab.DepositLimits', 'Cashier.depositbab.DepositLimits2'],
    site: ['Cashier.depositbab.InfoBitcoinCash', 'Cashier.depositbab.BitcoinCashAddress'],
    others: [
      'Cashier.depositbab.PayOutLimit',
      'Cashier.depositbab.BCCashConvertion',
      'Cashier.depositbab.miliBCCashConvertion',
      'Cashier.depositbab.Advertisement',
      'Cashier.depositbab.Advertisement2',
      'Cashier.depositbab.Advertisement3',
    ],
  },
  [Id.Dash]: {
    limits: ['Cashier.depositdash.DepositLimits', 'Cashier.depositdash.DepositLimits2'],
    site: ['Cashier.depositdash.InfoDash', 'Cashier.depositdash.DashAddress'],
    others: [
      'Cashier.depositdash.DashWallet',
      'Cashier.depositdash.DashConvertion',
      'Cashier.depositbab.Advertisement',
      'Cashier.depositdash.Advertisement2',
      'Cashier.depositdash.Advertisement3',
    ],
  },
  [Id.LiteCoin]: {
    limits: ['Cashier.depositlite.DepositLimits', 'Cashier.depositlite.DepositLimits2'],
    site: ['Cashier.depositlite.InfoLite', 'Cashier.depositlite.LiteAddress'],
    others: [
      'Cashier.depositlite.LiteWallet',
      'Cashier.depositlite.LiteConvertion',
      'Cashier.depositbab.Advertisement',
      'Cashier.depositlite.Advertisement2',
      'Cashier.depositlite.Advertisement3',
    ],
  },
};

/** What a player should know before they send a coin. */
@Component({
  selector: 'app-coin-information',
  imports: [TranslatePipe],
  template: `
    @if (notes(); as notes) {
      <h3>{{ 'Cashier.Information' | translate }}</h3>
      <ul>
        <li>{{ notes.limits[0] | translate }} {{ notes.limits[1] | translate }}</li>
        @if (site(); as address) {
          <li>
            {{ notes.site[0] | translate }}
            <a rel="noopener" target="_blank" [href]="address">{{ notes.site[1] | translate }}</a>
          </li>
        }
        @for (note of notes.others; track note) {
          <li>{{ note | translate }}</li>
        }
      </ul>
    }
  `,
  styles: `
    :host {
      display: block;
      margin-top: var(--s4);
    }
    h3 {
      font: var(--name);
    }
    li {
      margin-top: var(--s2);
      font: var(--read);
      color: var(--text-quiet);
      text-wrap: pretty;
    }
    a {
      font-family: var(--face-bold);
      font-weight: 600;
      color: var(--info);
    }
  `,
})
export class CoinInformation {
  readonly coin = input.required<CoinsDto>();
  protected readonly notes = computed(() => notes[this.coin().IdPaymentMethod]);
  protected readonly site = computed(() => environment.CoinSites[this.coin().Name]);
}
