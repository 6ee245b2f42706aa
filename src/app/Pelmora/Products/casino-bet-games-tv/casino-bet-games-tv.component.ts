import {
  Component,
  DOCUMENT,
  effect,
  type ElementRef,
  inject,
  input,
  viewChild,
} from '@angular/core';
import { from, map, type Observable, of, switchMap } from 'rxjs';
import type { PlayerDto } from '../../../models/player';
import { ProductEnum } from '../../../models/product';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { ScriptLoaderService } from '../../../Services/script-loader.service';
import { textIn } from '../product-launch/launch-address';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch, type Site } from '../product-launch/product-launch';
import { type Settings, settingsFor } from './settings';

declare global {
  interface Window {
    /** Defined by the script "BetGamesTv". It puts a frame into the element with the id `frameHolder`. */
    BetGames?: { frame(settings: Settings): void };
  }
}

const frameHolder = 'betgames_div_iframe';

/** Live games of a studio, whose own script frames them. */
@Component({
  selector: 'app-casino-bet-games-tv',
  imports: [ProductFrame],
  template: `
    <app-product-frame name="BetGames TV" [launch]="launch">
      <div #place></div>
    </app-product-frame>
  `,
})
export class CasinoBetGamesTvComponent {
  private readonly document = inject(DOCUMENT);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly scripts = inject(ScriptLoaderService);
  private readonly place = viewChild.required<ElementRef<HTMLElement>>('place');

  /** The site that sent the player; empty for players of our own. */
  readonly _ExternalSIteId = input('');

  protected readonly launch = new ProductLaunch(
    ({ config, host, user }) => {
      const SiteId = Number(this._ExternalSIteId() || host.IdSite);
      const request = { SiteId, ProductId: Number(config.BetGamesId) };
      return this.requests
        .send(this.players.InitProduct, request)
        .pipe(switchMap((answer) => this.addingFile(user, textIn(answer ?? {}))));
    },
    { product: ProductEnum.BetGames, leadsGuestsOn: true },
  );

  constructor() {
    // The script only ever adds a frame: that of the player before would stay.
    effect(() => this.launch.site().isPlaced || this.place().nativeElement.replaceChildren());
  }

  private addingFile(user: PlayerDto, answer: string): Observable<Site> {
    const settings = settingsFor(user, answer, new Date().getTimezoneOffset());
    if (!settings) return of({});
    return from(this.scripts.LoadScript(['BetGamesTv'])).pipe(
      map(() => {
        if (!window.BetGames) return {};
        this.becomeHolder();
        window.BetGames.frame(settings);
        return { isPlaced: true };
      }),
    );
  }

  /** A page that was left may have had the studio's games, too, and the script takes the first holder. */
  private becomeHolder(): void {
    this.document.getElementById(frameHolder)?.removeAttribute('id');
    this.place().nativeElement.id = frameHolder;
  }
}
