import { Component, input } from '@angular/core';
import type { CoinsDto } from '../../Models/crypto';
import type { Form } from '../Shared/form';
import { PaymentChoice } from '../Shared/payment-choice';

interface CoinValues {
  readonly Coin: CoinsDto | undefined;
}

/** The coin to pay in, with its logo in the field. */
@Component({
  selector: 'app-coin-choice',
  imports: [PaymentChoice],
  template: `
    <app-payment-choice
      name="Coin"
      label="Cashier.CoinS"
      text="Name"
      [list]="coins()"
      [payment]="payment()"
    />
    @if (payment().form.values().Coin; as coin) {
      <img class="plate" alt="" [src]="coin.Img" />
    }
  `,
  styles: `
    :host {
      position: relative;
    }
    .plate {
      position: absolute;
      top: calc((var(--control) - 35px) / 2);
      right: 40px;
      pointer-events: none;
    }
  `,
  host: { class: 'in-board' },
})
export class CoinChoice<F extends CoinValues> {
  readonly payment = input.required<{ readonly form: Form<F> }>();
  readonly coins = input.required<readonly CoinsDto[]>();
}
