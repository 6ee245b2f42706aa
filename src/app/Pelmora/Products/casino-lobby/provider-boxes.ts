import { Component, inject, input } from '@angular/core';
import type { PlayerProducts } from '../../../models/player';
import { Picture } from '../../../ui/picture';
import { Lobby } from './lobby';

/** Providers by their pictures. One whose picture doesn't come is told by its name. */
@Component({
  selector: 'app-provider-boxes',
  imports: [Picture],
  template: `
    @for (provider of providers(); track provider.Id) {
      <button
        class="pictured"
        type="button"
        [attr.aria-label]="provider.Name"
        (click)="lobby.SelectProduct(provider.Id)"
      >
        <img
          alt=""
          standIn="assets/img/black.jpg"
          [appPicture]="lobby.pictureOf(provider.ImageUrl)"
        />
        <b class="cut">{{ provider.Name }}</b>
      </button>
    }
  `,
})
export class ProviderBoxes {
  protected readonly lobby = inject(Lobby);
  readonly providers = input.required<readonly PlayerProducts[]>();
}
