/*
 * Taps a game in a small lobby page and compares the address that ends up in its frame. The tap
 * travels through `GameService` to the launch, which makes the address itself for four configured
 * products and asks the server for any other. The server is replaced by fixed answers, so each row
 * depends only on the product, the bonus and the languages of its game.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { firstValueFrom, of, timer } from 'rxjs';
import { DeviceKind, type GameDto } from '../../../models/casino';
import type { ConfigSite } from '../../../models/site-config';
import { BrandConfiguration } from '../../../Services/brand-configuration';
import { DataService } from '../../../Services/DataService';
import { GameService } from '../../../Services/game.service';
import { PlayerService } from '../../../Services/player.service';
import { GameLaunch } from './game-launch';
import { GameWindow } from './game-window';

const site = 'https://games.example';
/**
 * The numbers tie a game to its provider: 15, 57, 58 and 59 get addresses made from these entries,
 * while 60 matches none and takes the server's.
 */
const config: Partial<ConfigSite> = {
  CasionoBetSoftId: 15,
  BetSoftUrl: `${site}/b?bankId=`,
  BetSoftUrlCashBonus: `${site}/b/cash?`,
  BetSoftUrlRoundsBonus: `${site}/b/rounds?`,
  CasinoNucleusId: 57,
  NucleusUrl: `${site}/n?bankId=`,
  NucleusUrlCashBonus: `${site}/n/cash?`,
  NucleusUrlRoundsBonus: `${site}/n/rounds?`,
  CasinoConceptId: 58,
  ConceptUrl: `${site}/c?token=`,
  PatagoniaId: 59,
  PatagoniaUrl: `${site}/p?token=`,
};
/**
 * The two bank numbers differ, so an address made with the wrong one fails its row.
 */
const banks = { BetsoftBankId: 41, NucleusBankId: 52, Token: 'tok' };

@Component({ imports: [GameWindow], template: '<app-game-window [launch]="launch" />' })
class Lobby {
  /**
   * Having `lobby` here is what switches on the addresses made by the page; without it every row
   * would get the server's.
   */
  readonly launch = new GameLaunch(() => ({
    config: config as ConfigSite,
    SiteId: 101,
    lobby: { banks: of(banks) },
  }));
}

function game(ProductId: number, BonusTypeId?: number, ...Languages: string[]): GameDto {
  const version = { Id: 1, DeviceId: DeviceKind.Any, SourceId: 'fox', Languages };
  const BonusInfo = { BonusTypeId: BonusTypeId ?? 0, ExternalBonusId: 'x7' };
  // Without a bonus type the spread adds nothing, and the game has no `BonusInfo` at all.
  return { Id: 1, ProductId, GamesByDevice: [version], ...(BonusTypeId && { BonusInfo }) };
}

/** The address in the frame after a player who speaks Spanish has tapped the game. */
async function shownFor(tapped: GameDto): Promise<string | null | undefined> {
  // What the browser of the tests lacks.
  Object.assign(HTMLDialogElement.prototype, {
    showModal: () => undefined,
    close: () => undefined,
  });
  const players = {
    // The launch expects the address in Base64 and decodes it before use.
    InitProduct: () => of({ Url: btoa(`${site}/server`) }),
    // Emitting at once matters even though the value is unused: a silent answer would hold the
    // launch until its timer of 20 seconds.
    ValidateUrl: () => of(undefined),
  };
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: BrandConfiguration, useValue: { current: () => Promise.resolve(config) } },
      { provide: PlayerService, useValue: players },
    ],
  });
  TestBed.inject(DataService).changeDataUserSession({ IdPlayer: 7, IdLanguage: 1 });
  const fixture = TestBed.createComponent(Lobby);
  // The launch listens only while its page is shown, so the page has to settle before the tap.
  await fixture.whenStable();
  TestBed.inject(GameService).EmitGame(tapped);
  // Even without a configured delay the address passes through a timer, so it arrives after the
  // tap has returned. The second wait lets the frame take it.
  await firstValueFrom(timer(20));
  await fixture.whenStable();
  return (fixture.nativeElement as HTMLElement).querySelector('iframe')?.getAttribute('src');
}

// Spanish is used only where the version lists it: `en` and `fr` give `lang=en`, and so does an
// empty list. The last row shows a bonus on product 59 opening at the first provider's address,
// with bank 41.
it.each([
  ['of any provider', game(60, undefined, 'es'), '/server'],
  [
    'of the first',
    game(15, undefined, 'es'),
    '/b?bankId=41&gameId=fox&mode=real&token=tok&lang=es',
  ],
  [
    'of the first, without Spanish',
    game(15, undefined, 'en', 'fr'),
    '/b?bankId=41&gameId=fox&mode=real&token=tok&lang=en',
  ],
  [
    'of the first, on a cash bonus',
    game(15, 1, 'es'),
    '/b/cash?gameId=fox&bonusId=x7&token=tok&lang=es&bankId=41',
  ],
  [
    'of the first, on free rounds',
    game(15, 2),
    '/b/rounds?gameId=fox&bonusId=x7&token=tok&lang=en&bankId=41',
  ],
  [
    'of the second',
    game(57, undefined, 'es'),
    '/n?bankId=52&gameId=fox&mode=real&token=tok&lang=es',
  ],
  [
    'of the second, on a cash bonus',
    game(57, 1),
    '/n/cash?gameId=fox&bonusId=x7&token=tok&lang=en&bankId=52',
  ],
  [
    'of the second, on free rounds',
    game(57, 2, 'es'),
    '/n/rounds?gameId=fox&bonusId=x7&token=tok&lang=es&bankId=52',
  ],
  ['of the third', game(58), '/c?token=tok&game_id=fox&language=en'],
  ['of the fourth', game(59, undefined, 'es'), '/p?token=tok&pn=tolo&lang=es&game=fox'],
  [
    'of the fourth, on a cash bonus',
    game(59, 1, 'es'),
    '/b/cash?gameId=fox&bonusId=x7&token=tok&lang=es&bankId=41',
  ],
])('A game %s opens at its address', async (_case, tapped, address) => {
  expect(await shownFor(tapped)).toBe(site + address);
});
