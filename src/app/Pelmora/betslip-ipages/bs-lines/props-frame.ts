import { Component, computed, DestroyRef, inject, input, signal } from '@angular/core';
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
        [style.height.px]="height()"
      />
    }
  `,
})
export class PropsFrame {
  private readonly board = inject(LinesBoard);

  readonly game = input.required<Games>();

  protected readonly address = computed(() => this.board.propsAddress(this.game()));
  protected readonly height = signal(0);

  constructor() {
    const hear = ({ origin, data }: MessageEvent<unknown>): void => {
      const address = this.address();
      if (!address || !URL.canParse(address) || origin !== new URL(address).origin) return;
      const height = heightOf(data);
      if (height !== undefined) this.height.set(height);
    };
    addEventListener('message', hear);
    inject(DestroyRef).onDestroy(() => removeEventListener('message', hear));
  }
}

/** The message is a list: its second entry says what it tells, the fourth is the height. */
export function heightOf(data: unknown): number | undefined {
  if (!Array.isArray(data) || data.length < 4 || data[1] !== 'ds::widgets::height')
    return undefined;
  const height = Number(data[3]);
  return Number.isFinite(height) && height >= 0 ? height : undefined;
}
