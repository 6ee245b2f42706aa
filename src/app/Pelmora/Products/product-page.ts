import { Component, inject, ViewEncapsulation } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { PlainPage } from '../../ui/plain-page';
import { type LauncherLoad, LauncherPlace } from './launcher-place';

/** What the route of a product says. */
export interface ProductRoute {
  /** The key of its title. */
  readonly heading: string;
  readonly launcher: LauncherLoad;
  readonly inputs?: Record<string, unknown>;
}

/**
 * A page of ours around another house's product. It has no inputs, and its launcher gets those of the
 * route's data alone: the router would fill open ones from the address, which anybody can write.
 */
@Component({
  selector: 'app-product-page',
  imports: [LauncherPlace, PlainPage],
  template: `
    <app-plain-page width="product" [heading]="product.heading">
      <app-launcher-place [load]="product.launcher" [inputs]="product.inputs ?? {}" />
    </app-plain-page>
  `,
  styleUrl: '../../../styles/provided.css',
  encapsulation: ViewEncapsulation.None,
})
export class ProductPage {
  protected readonly product = inject(ActivatedRoute).snapshot.data as ProductRoute;
}
