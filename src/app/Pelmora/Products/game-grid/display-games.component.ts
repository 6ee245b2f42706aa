import { Component, computed, inject, input, signal, ViewEncapsulation } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { map, merge, of, switchMap, timer } from 'rxjs';
import type { DisabledCasinoGamesResult, GameDto } from '../../../models/casino';
import type { ConfigSite } from '../../../models/site-config';
import { GameService } from '../../../Services/game.service';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { LoadingText } from '../../../ui/loading-text';
import { LongList } from '../../../ui/long-list';
import { Picture } from '../../../ui/picture';
import { SearchField } from '../../../ui/search-field';
import { runsHere } from '../game-launch/game-launch';
import { gridPlace } from './grid-place';
import { playable } from './playable';

/** So many games are found without a search. */
const fewGames = 7;
/** Milliseconds until the games show without the server's word on which are disabled. */
const patience = 5000;

/**
 * Games by their pictures. A tapped one goes out on the stream of `GameService`: the page opens it. One
 * that is no favourite any more stays until the page gives another list.
 */
@Component({
  selector: 'app-display-games',
  imports: [LoadingText, LongList, Picture, SearchField, TranslatePipe],
  templateUrl: './display-games.component.html',
  styleUrl: '../../../../styles/casino.css',
  encapsulation: ViewEncapsulation.None,
})
export class DisplayGamesComponent {
  private readonly games = inject(GameService);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  readonly _Games = input.required<readonly GameDto[]>();
  readonly _configData = input.required<ConfigSite>();

  private readonly _DisabledCasinoGames = signal<readonly DisabledCasinoGamesResult[] | undefined>(
    undefined,
  );
  /** The marks that were changed here. */
  private readonly marks = signal<ReadonlyMap<number, boolean>>(new Map());
  private readonly _LoadingFavorite = signal(false);
  protected readonly _FilterGame = signal('');

  protected readonly prepared = computed(() => {
    const disabled = this._DisabledCasinoGames();
    return disabled && playable(this._Games(), disabled);
  });
  private readonly found = computed(
    () => this.prepared()?.filter(({ GamesByDevice }) => GamesByDevice?.length).length,
  );
  protected readonly _showSearch = computed(() => (this.found() ?? 0) > fewGames);
  protected readonly _ShowNoGames = computed(() => this.found() === 0);

  /** A game has a tile for each version that runs here. */
  private readonly tiles = computed(() => {
    const wanted = this._FilterGame().toLowerCase();
    return (this.prepared() ?? [])
      .filter(({ Name }) => (Name ?? '').toLowerCase().includes(wanted))
      .flatMap((game) =>
        (game.GamesByDevice ?? []).filter(runsHere).map((version) => ({ game, version })),
      );
  });
  protected readonly place = gridPlace();
  protected readonly rows = computed(() => inRows(this.tiles(), this.place().columns));

  constructor() {
    this.requests.players
      .pipe(
        switchMap(() => {
          const answer = this.requests.ask(this.players.GetDisabledCasinoGames);
          return this.requests.player.IdPlayer
            ? merge(answer, timer(patience).pipe(map(() => undefined)))
            : of();
        }),
        takeUntilDestroyed(),
      )
      .subscribe((disabled) =>
        this._DisabledCasinoGames.update((known) => disabled ?? known ?? []),
      );
  }

  protected isFavorite({ Id, IsFavorite }: GameDto): boolean {
    return this.marks().get(Id) ?? !!IsFavorite;
  }

  protected picture({ ImageUrl }: GameDto): string {
    return `${this._configData().ImgServerPath}Products/${ImageUrl}`;
  }

  protected EmitGame(game: GameDto): void {
    this.games.EmitGame({ ...game, IsFavorite: this.isFavorite(game) });
  }

  /** The server turns the mark that it is sent. */
  protected EmitFavorite(tapped: GameDto): void {
    if (this._LoadingFavorite() || !this.requests.player.IdPlayer) return;
    this._LoadingFavorite.set(true);
    const game = { ...tapped, IsFavorite: this.isFavorite(tapped) };
    this.requests.send(this.players.InsertUpdateFavoriteGameByPlayer, game).subscribe({
      next: (isStored) => {
        if (!isStored) return;
        const IsFavorite = !game.IsFavorite;
        this.marks.update((marks) => new Map(marks).set(game.Id, IsFavorite));
        this.games.EmitFavoriteGame({ ...game, IsFavorite });
      },
      complete: () => this._LoadingFavorite.set(false),
    });
  }
}

function inRows<T>(tiles: readonly T[], length: number): readonly (readonly T[])[] {
  return Array.from({ length: Math.ceil(tiles.length / length) }, (_, row) =>
    tiles.slice(row * length, (row + 1) * length),
  );
}
