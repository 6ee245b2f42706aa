import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { LoadProgress } from '../../../ui/load-progress';
import { PlayerLoad } from '../../../ui/player-load';
import { type CashierOperation, CashierRequests } from '../../Services/cashier-requests';

/** A row of a panel. Its name stands there also without a value; a link needs its address. */
export interface Fact {
  /** The key of its name. */
  readonly label: string;
  readonly value?: string;
  /** An address that opens beside the client, in place of a value. */
  readonly link?: string;
}

/**
 * What a provider knows of a transaction besides the report: one question, and a row for each fact. What
 * the player can do about it stands between the tags, and shows when the answer is there.
 */
@Component({
  selector: 'app-details-panel',
  imports: [LoadProgress, TranslatePipe],
  template: `
    <app-load-progress [load]="details" />
    @if (details.answer()) {
      <dl class="facts">
        <div class="group">{{ 'Cashier.MoreDetails' | translate }}</div>
        @for (fact of facts(); track fact.label) {
          @if ('value' in fact) {
            <dt>{{ fact.label | translate }}</dt>
            <dd>{{ fact.value }}</dd>
          }
        }
      </dl>
      @for (fact of facts(); track fact.label) {
        @if (fact.link; as address) {
          <a class="outside-link" rel="noopener" target="_blank" [href]="address">
            {{ fact.label | translate }} <i class="icon icon-outside"></i>
          </a>
        }
      }
      <ng-content />
    }
  `,
  styles: ':host { display: block; }',
})
export class DetailsPanel<D> {
  private readonly requests = inject(CashierRequests);

  readonly IdTransaction = input.required<number>();
  readonly question = input.required<CashierOperation<number, D>>();
  readonly rows = input.required<(details: D) => readonly Fact[]>();

  /** A provider that answers nothing is a failure: the player may have something to do here. */
  protected readonly details = new PlayerLoad(
    () =>
      this.requests
        .send(this.question(), this.IdTransaction())
        .pipe(map((details) => details ?? undefined)),
    { lasts: true },
  );
  protected readonly facts = computed(() => {
    const details = this.details.answer();
    return details ? this.rows()(details) : [];
  });
}
