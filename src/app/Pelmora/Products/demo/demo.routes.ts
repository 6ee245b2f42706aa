import type { Type } from '@angular/core';
import type { Route, Routes } from '@angular/router';
import { CasinoVIGComponent } from '../casino-VIG/casino-vig.component';
import { CasinoBetSoftComponent } from '../casino-bet-soft/casino-bet-soft.component';
import { CasinoConceptComponent } from '../casino-concept/casino-concept.component';
import { CasinoEndorphinaComponent } from '../casino-endorphina/casino-endorphina.component';
import { CasinoNucleusComponent } from '../casino-nucleus/casino-nucleus.component';
import { CasinoXpressGamingComponent } from '../casino-xpress-gaming/casino-xpress-gaming.component';
import { DisplayProductComponent } from '../display-product/display-product.component';
import { EvolutionGamingComponent } from '../evolution-gaming/evolution-gaming.component';
import type { ProductRoute } from '../product-page';
import { DemoBonusesComponent } from './demo-bonuses.component';
import { DemoBrandListPage } from './demo-brand-list.page';
import { DemoProductPage } from './demo-product.page';

function demo(path: string, heading: string, launcher: Type<unknown>, inputs = {}): Route {
  const data: ProductRoute = { heading, launcher: () => Promise.resolve(launcher), inputs };
  return { path, component: DemoProductPage, data: { ...data } };
}

/** The page around it opens what is picked. */
function host(path: string, heading: string, launcher: Type<unknown>): Route {
  const route = demo(path, heading, launcher);
  return { ...route, data: { ...route.data, opensNothing: true } };
}

const poker = { ProductId: 68, name: 'MainMenu.Trelliq', _ManagerType: 3 };

/** Pages, launchers and manners of opening that the brands have no way to. */
export const demoRoutes: Routes = [
  demo('vig', 'VIG', CasinoVIGComponent),
  host('evolution-gaming', 'Evolution Gaming', EvolutionGamingComponent),
  host('bet-soft', 'BetSoft', CasinoBetSoftComponent),
  host('nucleus', 'Nucleus', CasinoNucleusComponent),
  host('concept', 'Concept', CasinoConceptComponent),
  host('endorphina', 'Endorphina', CasinoEndorphinaComponent),
  host('xpress-gaming', 'Xpress Gaming', CasinoXpressGamingComponent),
  demo('games-and-frame', 'Octave', DisplayProductComponent, {
    ProductId: 61,
    name: 'Octave',
    _ManagerType: 2,
  }),
  demo('other-window', poker.name, DisplayProductComponent, { ...poker, LoadInOtherWindow: true }),
  demo('in-place', poker.name, DisplayProductComponent, { ...poker, ChangeUrlSite: true }),
  host('bonuses', 'casinoLobby.text20', DemoBonusesComponent),
  { path: 'brand-list', component: DemoBrandListPage },
];
