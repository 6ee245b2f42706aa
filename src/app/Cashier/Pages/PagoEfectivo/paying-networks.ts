import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';

interface Networks {
  /** The keys of a way to pay, and of who takes such payments. */
  readonly notes: readonly (readonly [way: string, networks: string])[];
  /** The files of their pictures. */
  readonly pictures: readonly string[];
}

const usual: Networks = {
  notes: [
    ['Cashier.PagoEfectivo.Cash', 'Cashier.PagoEfectivo.CashNetworks'],
    ['Cashier.PagoEfectivo.Transfers', 'Cashier.PagoEfectivo.TransferNetworks'],
  ],
  pictures: [
    'BBVA',
    'BCP',
    'Interbank',
    'Scotiabank',
    'Banbif',
    'Westernunion',
    'Tambo',
    'Kasnet',
    'Fullcarga',
    'Reddigital',
    'Moneygram',
    'Cajaarequipa',
    'Disashop',
    'Banconacion',
    'Cajasullana',
    'Cajalosandes',
    'Cajapaita',
    'Cajatrujillo',
    'Bancoazteca',
    'Cajadelsanta',
    'Cajaraiz',
  ],
};

const ofDollarSite: Networks = {
  notes: [['Cashier.PagoEfectivo.Cash', 'Cashier.PagoEfectivo.DollarNetworks']],
  pictures: [
    'Facilito',
    'RedActivaWu',
    'Tia',
    'MiNegocioEfectivo',
    'PonleMas',
    'MiComisariato',
    'Servientrega',
    'Farmacias911',
    'bancoAmazonas',
    'La29',
    'OroCash',
  ],
};

/** Where a player can pay the code that they get. The gateway tells it in Spanish only. */
@Component({
  selector: 'app-paying-networks',
  imports: [TranslatePipe],
  template: `
    @for (note of networks().notes; track note[0]) {
      <p>
        <b>{{ note[0] | translate }}</b> {{ note[1] | translate }}
        <a rel="noopener" target="_blank" [href]="explanation">{{
          'Cashier.PagoEfectivo.HowItWorks' | translate
        }}</a>
      </p>
    }
    <div class="pictures">
      @for (name of networks().pictures; track name) {
        <img
          alt=""
          loading="lazy"
          width="85"
          height="27"
          [src]="'assets/images/PagoEfectivo/' + name + '.png'"
        />
      }
    </div>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--s3);
      margin-top: var(--s4);
      padding-top: var(--s4);
      border-top: 1px solid var(--tile);
    }
    p {
      color: var(--text-quiet);
      text-wrap: pretty;
    }
    b {
      color: var(--text);
    }
    a {
      white-space: nowrap;
      color: var(--info);
    }
    .pictures {
      display: grid;
      grid-template-columns: repeat(auto-fill, 85px);
      gap: var(--s2) var(--seam);
      justify-content: space-between;
    }
    img {
      object-fit: contain;
    }
  `,
  host: { lang: 'es' },
})
export class PayingNetworks {
  readonly isDollarSite = input(false);

  protected readonly networks = computed(() => (this.isDollarSite() ? ofDollarSite : usual));
  protected readonly explanation = `${environment.PagoEfectivo.information}CNT/QueEsPagoEfectivo.aspx`;
}
