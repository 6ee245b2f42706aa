import { NgComponentOutlet } from '@angular/common';
import { Component, computed, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { defer, retry, switchMap } from 'rxjs';
import type { PlayerProducts } from '../../../models/player';
import type { ConfigSite } from '../../../models/site-config';
import { LoadingText } from '../../../ui/loading-text';
import { launcherOf } from './launchers';

/** What the chosen provider has to play, shown by the launcher that it needs. */
@Component({
  selector: 'app-provider-games',
  imports: [LoadingText, NgComponentOutlet],
  template: `
    @if (component(); as launcher) {
      <ng-container [ngComponentOutlet]="launcher" [ngComponentOutletInputs]="inputs()" />
    } @else {
      <app-loading-text />
    }
  `,
})
export class ProviderGames {
  readonly provider = input.required<PlayerProducts>();
  readonly config = input.required<ConfigSite>();

  private readonly launcher = computed(() => launcherOf(this.provider()));
  protected readonly component = toSignal(
    toObservable(this.launcher).pipe(
      switchMap(({ load }) => defer(load).pipe(retry({ delay: 2000 }))),
    ),
  );
  protected readonly inputs = computed(() =>
    this.launcher().inputs(this.provider(), this.config()),
  );
}
