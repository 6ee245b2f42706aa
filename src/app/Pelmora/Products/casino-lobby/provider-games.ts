import { Component, computed, input } from '@angular/core';
import type { PlayerProducts } from '../../../models/player';
import type { ConfigSite } from '../../../models/site-config';
import { LauncherPlace } from '../launcher-place';
import { launcherOf } from './launchers';

/** What the chosen provider has to play, shown by the launcher that it needs. */
@Component({
  selector: 'app-provider-games',
  imports: [LauncherPlace],
  template: `<app-launcher-place [load]="launcher().load" [inputs]="inputs()" />`,
})
export class ProviderGames {
  readonly provider = input.required<PlayerProducts>();
  readonly config = input.required<ConfigSite>();

  protected readonly launcher = computed(() => launcherOf(this.provider()));
  protected readonly inputs = computed(() =>
    this.launcher().inputs(this.provider(), this.config()),
  );
}
