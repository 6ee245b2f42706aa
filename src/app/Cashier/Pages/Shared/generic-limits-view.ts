import { Component, computed, effect, inject, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { EMPTY } from 'rxjs';
import { FigurePipe } from '../../../Pipes/figure.pipe';
import type { Reply } from '../../../Services/api';
import { PlayerLoad } from '../../../ui/player-load';
import { EnumTransactionType } from '../../Models/ids';
import type { LimitsCustomerDto } from '../../Models/limits';
import { CashierRequests } from '../../Services/cashier-requests';
import { limitTitle } from '../../Services/cashier-texts';
import { CashierService } from '../../Services/cashier.service';
import { boundsOf } from './bounds';

/** How much the player may pay by a method and in a currency. */
@Component({
  selector: 'app-generic-limits-view',
  imports: [FigurePipe, TranslatePipe],
  template: `
    @if (shown().length) {
      <button
        class="more-toggle"
        type="button"
        [attr.aria-expanded]="isOpen()"
        (click)="isOpen.set(!isOpen())"
      >
        {{ 'Cashier.LimitsConfig.ViewAmounLimits' | translate }}
        <i class="icon icon-down turns"></i>
      </button>
      @if (isOpen()) {
        <dl class="facts">
          @for (limit of shown(); track $index) {
            <div class="group">{{ limit.title | translate }}</div>
            @for (bound of limit.bounds; track bound.label) {
              <dt>{{ bound.label | translate }}</dt>
              <dd class="sum">
                {{ bound.amount | figure }} <small>{{ limit.currency }}</small>
              </dd>
            }
          }
        </dl>
      }
    }
  `,
  styles: `
    /* What stands below doesn't move when they come. The actions above them have a shadow. */
    :host {
      position: relative;
      z-index: 1;
      display: block;
      min-height: var(--touch);
    }
  `,
  host: { '[hidden]': '!isAsked()' },
})
export class GenericLimitsViewComponent {
  private readonly cashier = inject(CashierService);
  private readonly requests = inject(CashierRequests);

  readonly IdTransactionType = input.required<number>();
  readonly IdCurrency = input.required<number>();
  readonly IdPaymentMethod = input.required<number>();
  /** The row that each payment is held against; undefined where there is none. */
  readonly DefaultLimit = output<LimitsCustomerDto | undefined>();

  /** Not before there are a method and a currency. */
  protected readonly isAsked = computed(() => this.IdPaymentMethod() > 0 && this.IdCurrency() > 0);
  private readonly _Limits = new PlayerLoad(() => this.ask(), {
    follows: () => [this.IdCurrency(), this.IdPaymentMethod()],
  });
  private readonly isPayout = computed(
    () => this.IdTransactionType() === EnumTransactionType.Payout,
  );
  protected readonly isOpen = signal(false);
  protected readonly shown = computed(() =>
    (this._Limits.answer() ?? [])
      .filter(({ TypeLimit, ShowLimitToCustomer }) => TypeLimit && ShowLimitToCustomer)
      .map((limit) => ({
        title: limitTitle(limit.TypeLimit?.Name),
        currency: limit.Currency?.Code,
        // Only a single payment has a least amount.
        bounds: boundsOf(limit, this.isPayout()).slice(isDefault(limit) ? 0 : 1),
      })),
  );

  constructor() {
    // Those of another method or currency are gone with the choice. A payment that has none to ask for
    // brings its own.
    effect(() => {
      const limits = this._Limits.answer();
      if (this.isAsked()) this.DefaultLimit.emit(limits?.filter(isDefault).at(-1));
    });
  }

  /** Asks once more, unless an answer is on its way. */
  repeat(): void {
    if (this._Limits.progress() !== 'loading') this._Limits.repeat();
  }

  private ask(): Reply<readonly LimitsCustomerDto[]> {
    if (!this.isAsked()) return EMPTY;
    const [method, currency] = [this.IdPaymentMethod(), this.IdCurrency()];
    return this.requests.ask((base, session) =>
      this.cashier.GetLimitsOfCustomerByPaymentMethod(base, method, currency, session),
    );
  }
}

const isDefault = ({ TypeLimit }: LimitsCustomerDto): boolean => !!TypeLimit?.IsDefaultLimit;
