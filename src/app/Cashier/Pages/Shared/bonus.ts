import { Component, inject, input, type Signal, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { LoadingText } from '../../../ui/loading-text';
import { PlayerLoad } from '../../../ui/player-load';
import type { BonusPromotionDto } from '../../Models/bonus';
import { CashierRequests } from '../../Services/cashier-requests';
import { CashierService } from '../../Services/cashier.service';

/** Of the payment: it keeps the offer that was taken or released last. */
interface Choice {
  readonly _IdPaymentMethod: Signal<number>;
  readonly _BonusSelected: Signal<BonusPromotionDto | undefined>;
  BonusEmiter(offer: BonusPromotionDto): void;
}

/** The offers that a player may name with a deposit: one at most. */
@Component({
  selector: 'app-bonus',
  imports: [LoadingText, TranslatePipe],
  template: `
    <p class="notice warning">{{ 'Cashier.RedeemContact' | translate }}</p>
    @if (_Bonus.answer(); as offers) {
      @if (offers.length) {
        <button
          class="row opener corner-tl corner-tr"
          type="button"
          [class]="isOpen() ? '' : 'corner-bl corner-br'"
          [attr.aria-expanded]="isOpen()"
          (click)="isOpen.set(!isOpen())"
        >
          <i class="icon icon-gift"></i>{{ 'Cashier.Bonus.PickBonus' | translate }}
          <i class="icon icon-down turns"></i>
        </button>
        @if (isOpen()) {
          @for (offer of offers; track offer.Id) {
            <label class="row offer" [class]="$last ? 'corner-bl corner-br' : ''">
              <i class="icon icon-gift"></i><span class="cut">{{ offer.Name }}</span>
              <input
                #box
                class="switch"
                type="checkbox"
                role="switch"
                [checked]="isChosen(offer)"
                (change)="payment().BonusEmiter({ ...offer, UsePromotion: box.checked })"
              />
            </label>
          }
        }
      }
    } @else if (['none', 'loading'].includes(_Bonus.progress())) {
      <app-loading-text />
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--seam);
      min-width: 0;
    }
    .row {
      gap: var(--s3);
    }
    .row .icon {
      color: var(--text-quiet);
    }
    .opener {
      width: 100%;
      margin-top: var(--s2);
    }
    .opener .turns {
      width: 20px;
      height: 20px;
      margin-left: auto;
    }
    .offer .cut {
      font: var(--read);
    }
    /* as high as the button that takes its place */
    app-loading-text {
      padding-top: var(--s3);
    }
  `,
})
export class BonusComponent {
  private readonly cashier = inject(CashierService);
  private readonly requests = inject(CashierRequests);
  private readonly translate = inject(TranslateService);

  readonly payment = input.required<Choice>();

  protected readonly _Bonus = new PlayerLoad(
    () =>
      this.requests.send(this.cashier.GetPlayerBonus, {
        IdPaymentMethod: this.payment()._IdPaymentMethod(),
        IdSite: this.requests.session.IdSite,
        LanguageCode: this.translate.getCurrentLang() ?? 'en',
      }),
    { follows: () => this.payment()._IdPaymentMethod() },
  );
  protected readonly isOpen = signal(false);

  /** Until the player chooses, the server has done so. */
  protected isChosen(offer: BonusPromotionDto): boolean {
    const chosen = this.payment()._BonusSelected() ?? offer;
    return chosen.Id === offer.Id && !!chosen.UsePromotion;
  }
}
