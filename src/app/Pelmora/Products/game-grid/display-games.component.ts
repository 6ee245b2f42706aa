import {
  Component,
  computed,
  inject,
  input,
  linkedSignal,
  signal,
  ViewEncapsulation,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { switchMap } from 'rxjs';
import type { DisabledCasinoGamesResult, GameDto } from '../../../models/casino';
import type { ConfigSite } from '../../../models/site-config';
import { GameService } from '../../../Services/game.service';
import { replyInTime } from '../../../Services/in-time';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { LoadingText } from '../../../ui/loading-text';
import { LongList } from '../../../ui/long-list';
import { Picture } from '../../../ui/picture';
import { SearchField } from '../../../ui/search-field';
import { runsHere } from '../game-launch/game-launch';
import { pictureAddress } from '../picture-address';
import { DisabledGames } from './disabled-games';
import { gridPlace } from './grid-place';
import { playable } from './playable';

/** So many games are found without a search. */
const fewGames = 7;
/** Milliseconds that the server may take to store a mark. */
const patience = 15_000;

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
    // The same answer again draws nothing anew.
    { equal: (one, other) => JSON.stringify(one) === JSON.stringify(other) },
  );
  /** The marks that were changed here; a new list brings its own. */
  private readonly marks = linkedSignal<unknown, ReadonlyMap<number, boolean>>({
    source: this._Games,
    computation: () => new Map(),
  });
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
  /** Games for another kind of phone alone have no tile here. */
  protected readonly _ShowNoGames = computed(
    () => !!this.prepared() && !this._FilterGame() && !this.tiles().length,
  );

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
    const disabled = inject(DisabledGames);
    this.requests.players
      .pipe(
        switchMap(() => disabled.ask()),
        takeUntilDestroyed(),
      )
      .subscribe((found) => this._DisabledCasinoGames.set(found));
  }

  protected isFavorite({ Id, IsFavorite }: GameDto): boolean {
    return this.marks().get(Id) ?? !!IsFavorite;
  }

  protected picture({ ImageUrl }: GameDto): string {
    return pictureAddress(this._configData(), ImageUrl);
  }

  protected EmitGame(game: GameDto): void {
    this.games.EmitGame({ ...game, IsFavorite: this.isFavorite(game) });
  }

  /** The server turns the mark that it is sent. The player sees it turned at once. */
  protected EmitFavorite(tapped: GameDto): void {
    if (this._LoadingFavorite() || !this.requests.player.IdPlayer) return;
    this._LoadingFavorite.set(true);
    const game = { ...tapped, IsFavorite: this.isFavorite(tapped) };
    const turned = { ...game, IsFavorite: !game.IsFavorite };
    this.mark(turned);
    const answer = this.requests.send(this.players.InsertUpdateFavoriteGameByPlayer, game);
    replyInTime(answer, patience).subscribe((isStored) => {
      this._LoadingFavorite.set(false);
      if (isStored) this.games.EmitFavoriteGame(turned);
      else this.mark(game);
    });
  }

  private mark({ Id, IsFavorite }: GameDto): void {
    this.marks.update((marks) => new Map(marks).set(Id, !!IsFavorite));
  }
}

function inRows<T>(tiles: readonly T[], length: number): readonly (readonly T[])[] {
  return Array.from({ length: Math.ceil(tiles.length / length) }, (_, row) =>
    tiles.slice(row * length, (row + 1) * length),
  );
}
