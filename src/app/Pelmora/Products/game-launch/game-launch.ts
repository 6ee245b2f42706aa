import { inject, signal } from '@angular/core';
import {
  map,
  merge,
  type Observable,
  of,
  type Subscription,
  switchMap,
  take,
  timeout,
  timer,
} from 'rxjs';
import { deviceKind } from '../../../device/device-kind';
import { FullScreen } from '../../../device/full-screen';
import { DeviceKind, type GameByDeviceDto, type GameDto } from '../../../models/casino';
import type { ReponseBanksProvidersDto } from '../../../models/product-launch';
import type { ConfigSite } from '../../../models/site-config';
import { type Reply, report } from '../../../Services/api';
import { Balances } from '../../../Services/balances';
import { GameService } from '../../../Services/game.service';
import { inTime } from '../../../Services/in-time';
import { NoticationService } from '../../../Services/notication.service';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { isWebAddress } from '../../../ui/outside-page';
import { whileShown } from '../../../ui/while-shown';
import { textIn } from '../product-launch/launch-address';
import { providerLaunch } from './provider-launch';

/** What each page does in its own way. */
export interface LaunchTerms {
  readonly config: ConfigSite;
  /** The site that the games are played on. */
  readonly SiteId: number | string;
  /**
   * The lobby's way: the games of four providers open at addresses that are made here, and the server
   * hears of every address. Elsewhere the server names them all.
   */
  readonly lobby?: { readonly banks: Reply<ReponseBanksProvidersDto> };
  /** After a game that didn't open. */
  readonly whenFailed?: () => void;
}

/** Milliseconds that a server may take for its part of a launch. */
const patience = 20_000;

/** These pages count a computer among the phones. */
export const gameDevice = (): DeviceKind =>
  deviceKind() === DeviceKind.Iphone ? DeviceKind.Iphone : DeviceKind.Android;

/** Whether a version of a game runs on this device. */
export function runsHere({ DeviceId }: GameByDeviceDto): boolean {
  return [gameDevice(), DeviceKind.OtherMobile, DeviceKind.Any].includes(DeviceId);
}

/**
 * Opens the games that are tapped while the page is in sight, one at a time. Made where a page injects;
 * the page's `app-game-window` shows them.
 */
export class GameLaunch {
  private readonly balances = inject(Balances);
  private readonly fullScreen = inject(FullScreen);
  private readonly games = inject(GameService);
  private readonly notices = inject(NoticationService);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  /** What the window is open for: a game, or an address without one. */
  readonly game = signal<Partial<GameDto> | undefined>(undefined);
  readonly _loading = signal(false);
  readonly _UrlGame = signal<string | undefined>(undefined);

  /** The window, which says so itself. */
  place?: HTMLDialogElement;
  private launch?: Subscription;

  /** The terms are undefined while the page doesn't know them; they count as they are at the tap. */
  constructor(private readonly terms: () => LaunchTerms | undefined) {
    whileShown((visit) => {
      visit.add(this.games._OpenGame.subscribe((game) => game && this.GoCasino(game)));
      visit.add(this.games._OpenUrl.subscribe((address) => address && this.URLFrame(address)));
      visit.add(() => void this.CloseCompleteScreenElement());
    });
  }

  /** Does nothing while another game is on its way. */
  GoCasino(game: GameDto): void {
    // Nobody else opens it, and the next page doesn't find it.
    this.games.EmitGame(null);
    const terms = this.terms();
    const version = game.GamesByDevice?.find(runsHere);
    if (!terms || !version || this._loading()) return;
    const { config, lobby } = terms;
    const own = lobby && providerLaunch(config, this.requests.player, game, version);
    this.open(game, own?.takesScreen ?? true);
    const addresses = own
      ? lobby.banks.pipe(map((banks) => own.address(banks ?? {})))
      : this.InitProduct(terms, version, game);
    this.show(terms, addresses.pipe(timeout({ first: patience })));
  }

  /** Shows an address that somebody else has found. */
  URLFrame(address: string): void {
    const terms = this.terms();
    if (!terms || this._loading()) return;
    this.open({}, true);
    this.show(terms, of(address));
  }

  /** Ends the game, or its launch. */
  async CloseCompleteScreenElement(): Promise<void> {
    this.launch?.unsubscribe();
    // Whoever played has won or lost.
    if (this._UrlGame()) this.balances.refresh();
    this.game.set(undefined);
    this._UrlGame.set(undefined);
    this._loading.set(false);
    this.place?.close();
    await this.fullScreen.leave();
  }

  private open(game: Partial<GameDto>, takesScreen: boolean): void {
    this.launch?.unsubscribe();
    this.game.set(game);
    this._UrlGame.set(undefined);
    this._loading.set(true);
    if (!this.place?.open) this.place?.showModal();
    const content = this.place?.firstElementChild;
    if (!(content instanceof HTMLElement)) return;
    // The browser would choose the way out: a second press of the same key would take it.
    content.focus();
    if (takesScreen) this.fullScreen.enter(content);
  }

  private InitProduct(
    { SiteId }: LaunchTerms,
    ChildGame: GameByDeviceDto,
    ParentGame: GameDto,
  ): Observable<string | undefined> {
    const { ProductId } = ParentGame;
    const request = { SiteId, ProductId, ChildGame, ParentGame, DeviceId: gameDevice() };
    return this.requests
      .send(this.players.InitProduct, request)
      .pipe(map((answer) => textIn(answer ?? {})));
  }

  private show(
    { config, lobby, whenFailed }: LaunchTerms,
    addresses: Observable<string | undefined>,
  ): void {
    const { TimeDelayCasino = 0, WebApiUrl = '' } = config;
    const inform = (Url: string): Observable<unknown> =>
      lobby
        ? merge(this.players.ValidateUrl(WebApiUrl, { Url }), timer(patience)).pipe(take(1))
        : of(true);
    this.launch = addresses
      .pipe(
        switchMap((address) => {
          if (!address || !isWebAddress(address)) throw new Error('no address');
          return inform(address).pipe(
            switchMap(() => timer(TimeDelayCasino)),
            map(() => address),
          );
        }),
      )
      .subscribe({
        next: (address) => {
          this._UrlGame.set(address);
          this._loading.set(false);
        },
        error: (failure: unknown) => {
          report('Game', failure);
          whenFailed?.();
          void this.GameError();
        },
      });
  }

  /** The window covers every message: it goes first. Some web views never say that it has. */
  private async GameError(): Promise<void> {
    await inTime(this.CloseCompleteScreenElement(), 1000);
    const reason = this.requests.isShutOut() ? 'Generics.LogInAgain' : 'Casino.GameNotAvailable';
    await this.notices.CustomAlert('Casino.Alert', 'Casino.GameError', reason);
  }
}
