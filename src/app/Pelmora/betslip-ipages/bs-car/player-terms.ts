import { computed, inject, Injectable, signal, WritableSignal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { concatMap, EMPTY, from, merge, Observable, switchMap, tap } from 'rxjs';
import type {
  CBookPreferences,
  CLineStyleOdds,
  CParlayLimitData,
  CProfile,
} from '../../../models/parlay';
import type { TeaserProfileInfoDto } from '../../../models/teaser';
import type { DefaultBetAmount } from '../../../models/wager';
import type { CompiledObject } from '../../../models/wager-compile';
import { BsWagerTypeEnum } from '../../../models/wager-type';
import type { Loaded, WagerTerms } from '../../../odds/wager';
import type { Reply } from '../../../Services/api';
import { DataService } from '../../../Services/DataService';
import { persistently } from '../../../Services/persistently';
import { PlayerService } from '../../../Services/player.service';
import { WagerService } from '../../../Services/wager.service';
import { Selection } from '../selection';
import { SlipServer } from './slip-server';

/** On which terms the house takes this player's wagers, and what the player has set for them. */
@Injectable()
export class PlayerTerms {
  private readonly players = inject(PlayerService);
  private readonly selection = inject(Selection);
  private readonly server = inject(SlipServer);
  private readonly session = toSignal(inject(DataService).UserSession, { requireSync: true });
  private readonly wagers = inject(WagerService);

  private readonly _profile = signal<Loaded<CProfile>>(undefined);
  private readonly _amountPerUnit = signal<Loaded<number>>(undefined);
  private readonly _bookPreferences = signal<Loaded<CBookPreferences>>(undefined);
  private readonly _lineStyleOdds = signal<Loaded<readonly CLineStyleOdds[]>>(undefined);
  private readonly ParlayWagerLimits = signal<readonly CParlayLimitData[]>([]);
  private readonly defaults = signal<Loaded<readonly DefaultBetAmount[]>>(undefined);
  readonly _Teaser_WagerTypeListByProfile = signal<readonly TeaserProfileInfoDto[]>([]);
  private readonly pitcherDefault = signal(0);
  private readonly chosenPitcher = signal<number | undefined>(undefined);
  readonly _PlayerPitcherSelected = computed(() => this.chosenPitcher() ?? this.pitcherDefault());

  /** The player reads odds in it, and is priced by it. */
  readonly lineStyle = computed(() => this.session()?.LineStyle);

  /** What amounts are computed from. */
  readonly all = computed<WagerTerms>(() => ({
    lineStyle: this.lineStyle(),
    table: this._lineStyleOdds(),
    preferences: this._bookPreferences(),
    profile: this._profile(),
    amountPerUnit: this._amountPerUnit(),
    limits: this.ParlayWagerLimits(),
  }));

  /** The amounts that stand as buttons under every amount field; undefined where they are off. */
  readonly _defaultsBetsAmounts = computed(() => {
    const entries = this.defaults() ?? [];
    const amounts = entries.map(({ amount }) => amount ?? 0).filter((amount) => amount > 0);
    return entries.some(({ active }) => active) && amounts.length ? amounts : undefined;
  });

  /** What is left of it, as the server said with the last wager that it compiled. */
  readonly FreePlayAvailable = signal<number | undefined>(undefined);
  readonly _ShowFreePlay = computed(
    () => this.selection.picks().length <= (this._profile()?.cFreeplay?.FPMaxTeams ?? 0),
  );

  /** How many spots a parlay of the picks may leave open. One pick alone needs one. */
  readonly _OpenSpotsParlay = computed(() => {
    const picks = this.selection.picks().length;
    return this.ParlayWagerLimits()
      .filter(({ NumTeams, MaxTotalLines, MaxOpenSpots }) =>
        NumTeams > picks ? MaxTotalLines - picks <= MaxOpenSpots : NumTeams === picks,
      )
      .map(({ NumTeams }) => NumTeams - picks)
      .sort((one, other) => one - other);
  });

  /** Asks for what lasts for a visit. */
  load(): Observable<unknown> {
    const { players, server, wagers } = this;
    this.chosenPitcher.set(undefined);
    return merge(
      this.loadChoices(),
      into(this._bookPreferences, server.send(wagers.GetBookPreferences, server.player)),
      into(this._amountPerUnit, server.send(wagers.GetAmountPerUnit, server.player)),
      into(this._profile, server.send(wagers.GetProfileData, server.player)).pipe(
        switchMap((profile) => this.limitsOf(profile)),
      ),
      persistently(server.send(players.GetProfileTeaser, undefined)).pipe(
        tap((found) => found?.length && this._Teaser_WagerTypeListByProfile.set(found)),
      ),
    );
  }

  /** What the player may change beside the slip. A pitcher chosen here stays. */
  loadChoices(): Observable<unknown> {
    const { players, server } = this;
    const { IdPlayer, IdCall } = server.player;
    return merge(
      into(this.defaults, server.ask(players.GetPlayerDefaultsBetsAmounts)),
      server
        .send(players.GetPlayerInfo, { IdPlayer, IdCall })
        .pipe(tap((info) => this.pitcherDefault.update((known) => info?.PitcherDefault ?? known))),
    );
  }

  /** The server tells it with the picks alone. */
  loadFreePlay(): Observable<unknown> {
    const picks = this.selection.picks();
    if (!picks.length) return EMPTY;
    const request = this.server.wagerOf(picks, BsWagerTypeEnum.Straight);
    return this.server
      .send(this.wagers.CompileList, request)
      .pipe(tap((list) => this.noteFreePlay(list?.Details?.[0])));
  }

  noteFreePlay(compiled: CompiledObject | undefined): void {
    if (compiled) this.FreePlayAvailable.set(compiled.FreePlayAvailable);
  }

  choosePitcher(value: number): void {
    this.chosenPitcher.set(value);
  }

  /** The board may have prices that the table didn't have before. */
  GetLineStyleOdds(): Observable<unknown> {
    return into(this._lineStyleOdds, this.server.ask(this.wagers.GetLineStyleOdds));
  }

  /** One request after the other: each row counts as soon as it is here. */
  private limitsOf(profile: Loaded<CProfile>): Observable<unknown> {
    const { IdProfile, PLMaxGames = 0 } = profile ?? {};
    const { Player } = this.server.player;
    const sizes = Array.from({ length: Math.max(0, PLMaxGames - 1) }, (_, index) => index + 2);
    return from(sizes).pipe(
      concatMap((TotalTeams) =>
        persistently(
          this.server.send(this.wagers.GetParlayLimitData, { Player, IdProfile, TotalTeams }),
        ),
      ),
      tap((row) => {
        if (!row) return;
        const others = ({ NumTeams }: CParlayLimitData): boolean => NumTeams !== row.NumTeams;
        this.ParlayWagerLimits.update((rows) => [...rows.filter(others), row]);
      }),
    );
  }
}

function into<T>(place: WritableSignal<Loaded<T>>, answer: Reply<T>): Reply<T> {
  return persistently(answer).pipe(tap((found) => place.set(found)));
}
