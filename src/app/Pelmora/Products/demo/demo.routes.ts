import type { Route, Routes } from '@angular/router';
import type { LauncherLoad } from '../launcher-place';

const opensNothing = { opensNothing: true };

function demo(path: string, heading: string, launcher: LauncherLoad, data = {}): Route {
  return {
    path,
    loadComponent: () => import('./demo-product.page').then((file) => file.DemoProductPage),
    data: { heading, launcher, ...data },
  };
}

const displayProduct: LauncherLoad = () =>
  import('../display-product/display-product.component').then(
    (file) => file.DisplayProductComponent,
  );
const poker = { ProductId: 68, name: 'MainMenu.Trelliq', _ManagerType: 3 };

/** Launchers, and manners of opening, that the brands have no way to. */
export const demoRoutes: Routes = [
  demo('vig', 'VIG', () =>
    import('../casino-VIG/casino-vig.component').then((file) => file.CasinoVIGComponent),
  ),
  demo(
    'evolution-gaming',
    'Evolution Gaming',
    () =>
      import('../evolution-gaming/evolution-gaming.component').then(
        (file) => file.EvolutionGamingComponent,
      ),
    opensNothing,
  ),
  demo(
    'bet-soft',
    'BetSoft',
    () =>
      import('../casino-bet-soft/casino-bet-soft.component').then(
        (file) => file.CasinoBetSoftComponent,
      ),
    opensNothing,
  ),
  demo(
    'nucleus',
    'Nucleus',
    () =>
      import('../casino-nucleus/casino-nucleus.component').then(
        (file) => file.CasinoNucleusComponent,
      ),
    opensNothing,
  ),
  demo(
    'concept',
    'Concept',
    () =>
      import('../casino-concept/casino-concept.component').then(
        (file) => file.CasinoConceptComponent,
      ),
    opensNothing,
  ),
  demo(
    'endorphina',
    'Endorphina',
    () =>
      import('../casino-endorphina/casino-endorphina.component').then(
        (file) => file.CasinoEndorphinaComponent,
      ),
    opensNothing,
  ),
  demo(
    'xpress-gaming',
    'Xpress Gaming',
    () =>
      import('../casino-xpress-gaming/casino-xpress-gaming.component').then(
        (file) => file.CasinoXpressGamingComponent,
      ),
    opensNothing,
  ),
  demo('games-and-frame', 'Octave', displayProduct, {
    inputs: { ProductId: 61, name: 'Octave', _ManagerType: 2 },
  }),
  demo('other-window', 'MainMenu.Trelliq', displayProduct, {
    inputs: { ...poker, LoadInOtherWindow: true },
  }),
  demo('in-place', 'MainMenu.Trelliq', displayProduct, {
    inputs: { ...poker, ChangeUrlSite: true },
  }),
];
