import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Games } from '../../../models/lines';
import { OutsidePage } from '../../../ui/outside-page';
import { LinesBoard } from './lines-board';

/** Another site's propositions on a game. The frame is as high as that site says. */
@Component({
  selector: 'app-props-frame',
  imports: [OutsidePage, TranslatePipe],
  template: `
    @if (address(); as address) {
      <app-outside-page
        [name]="'Generics.DigitalSports' | translate"
        frameClass="cs-iframe-props-builder"
        [frameId]="'Iframe_props_builder_' + game().IdGame"
        [address]="address"
        [heightIn]="heightOf"
        [tellers]="[address]"
        [scrolls]="false"
      />
    }
  `,
  styles: `
    /* It takes no room before it has said so. */
    app-outside-page {
      height: 0;
    }
  `,
})
export class PropsFrame {
  private readonly board = inject(LinesBoard);

  readonly game = input.required<Games>();

  protected readonly address = computed(() => this.board.propsAddress(this.game()));
  protected readonly heightOf = heightOf;
}

/** The message is a list: its second entry says what it tells, the fourth is the height. */
function heightOf(message: unknown): unknown {
  return Array.isArray(message) && message[1] === 'ds::widgets::height' ? message[3] : undefined;
}
