import { Component, computed, inject, input } from '@angular/core';
import type { PlayerProducts } from '../../../models/player';
import { LauncherPlace } from '../launcher-place';
import { launcherOf } from './launchers';
import { Lobby } from './lobby';

/** What the chosen provider has to play, shown by the launcher that it needs. */
@Component({
  selector: 'app-provider-games',
  imports: [LauncherPlace],
  template: `<app-launcher-place [load]="launcher().load" [inputs]="inputs()" />`,
})
export class ProviderGames {
  private readonly lobby = inject(Lobby);

  readonly provider = input.required<PlayerProducts>();

  protected readonly launcher = computed(() => launcherOf(this.provider()));
  protected readonly inputs = computed(
    () => this.launcher().inputs?.(this.provider(), this.lobby.outsideSite()) ?? {},
  );
}
