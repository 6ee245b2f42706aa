import { Component } from '@angular/core';
import { ProviderGrid } from '../provider-grid';

@Component({
  selector: 'app-casino-nucleus',
  imports: [ProviderGrid],
  template: `<app-provider-grid siteProduct="CasinoNucleusId" [productId]="57" />`,
})
export class CasinoNucleusComponent {}
