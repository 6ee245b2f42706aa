import type { Type } from '@angular/core';
import type { PlayerProducts } from '../../../models/player';
import type { ConfigSite } from '../../../models/site-config';
import { DisplayProductComponent } from '../display-product/display-product.component';

/** Shows a provider's games. */
export interface Launcher {
  /** May fetch it: only the usual one comes with the lobby. */
  readonly load: () => Promise<Type<unknown>>;
  readonly inputs: (provider: PlayerProducts, config: ConfigSite) => Record<string, unknown>;
}

/** By the id of the provider's product. */
const launchers: Readonly<Record<number | 'other', Launcher>> = {
  other: {
    load: () => Promise.resolve(DisplayProductComponent),
    inputs: ({ Id }, config) => ({ ProductId: Id, _configData: config }),
  },
};

export function launcherOf({ Id }: PlayerProducts): Launcher {
  return launchers[Id] ?? launchers.other;
}
