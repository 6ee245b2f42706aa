import { Component } from '@angular/core';
import { ProviderGrid } from '../provider-grid';

@Component({
  selector: 'app-casino-concept',
  imports: [ProviderGrid],
  template: `<app-provider-grid siteProduct="CasinoConceptId" [productId]="13" />`,
})
export class CasinoConceptComponent {}
