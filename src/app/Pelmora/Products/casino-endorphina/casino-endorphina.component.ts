import { Component } from '@angular/core';
import { ProviderGrid } from '../provider-grid';

@Component({
  selector: 'app-casino-endorphina',
  imports: [ProviderGrid],
  template: `<app-provider-grid siteProduct="CasinoEndorphinaId" [productId]="24" />`,
})
export class CasinoEndorphinaComponent {}
