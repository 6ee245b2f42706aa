import { Component } from '@angular/core';
import { ProviderGrid } from '../provider-grid';

@Component({
  selector: 'app-casino-bet-soft',
  imports: [ProviderGrid],
  template: `<app-provider-grid siteProduct="CasionoBetSoftId" [productId]="15" />`,
})
export class CasinoBetSoftComponent {}
