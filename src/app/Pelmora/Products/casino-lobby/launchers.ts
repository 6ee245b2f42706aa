import type { PlayerProducts } from '../../../models/player';
import { ProductEnum } from '../../../models/product';
import { DisplayProductComponent } from '../display-product/display-product.component';
import type { LauncherLoad } from '../launcher-place';

/** Shows a provider's games. */
export interface Launcher {
  /** May fetch it: only the usual one comes with the lobby. */
  readonly load: LauncherLoad;
  /** The site is the one that sent the player; empty for players of our own. */
  readonly inputs?: (provider: PlayerProducts, site: string) => Record<string, unknown>;
}

const displayProduct = (): ReturnType<LauncherLoad> => Promise.resolve(DisplayProductComponent);

/** The provider's own lobby, in a frame. */
const lobbyInputs = ({ Id, Name }: PlayerProducts): Record<string, unknown> => ({
  ProductId: Id,
  name: Name,
  _ManagerType: 3,
});
const ownLobby: Launcher = { load: displayProduct, inputs: lobbyInputs };

/** By the id of the provider's product. */
const launchers: Readonly<Record<number | 'other', Launcher>> = {
  [ProductEnum.TomHorn]: {
    load: () =>
      import('../casino-tom-horn/casino-tom-horn.component').then(
        (file) => file.CasinoTomHornComponent,
      ),
  },
  [ProductEnum.VivoGaming]: {
    load: () =>
      import('../casino-vivo-gaming/casino-vivo-gaming.component').then(
        (file) => file.CasinoVivoGamingComponent,
      ),
  },
  [ProductEnum.LiveDealer]: {
    load: () =>
      import('../live-dealer/live-dealer.component').then((file) => file.LiveDealerComponent),
  },
  [ProductEnum.Platinum]: {
    load: () => import('../casino/casino.component').then((file) => file.CasinoComponent),
  },
  [ProductEnum.BetGames]: {
    load: () =>
      import('../casino-bet-games-tv/casino-bet-games-tv.component').then(
        (file) => file.CasinoBetGamesTvComponent,
      ),
    inputs: (_, _ExternalSIteId) => ({ _ExternalSIteId }),
  },
  [ProductEnum.VIG]: {
    load: displayProduct,
    inputs: (provider, ExternalSIteId) => ({ ...lobbyInputs(provider), ExternalSIteId }),
  },
  [ProductEnum.EvolutionGaming]: ownLobby,
  96: ownLobby,
  103: ownLobby,
  other: { load: displayProduct, inputs: ({ Id }) => ({ ProductId: Id }) },
};

export function launcherOf({ Id }: PlayerProducts): Launcher {
  return launchers[Id] ?? launchers.other;
}
