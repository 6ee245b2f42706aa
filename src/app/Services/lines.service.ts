import { inject, Injectable } from '@angular/core';
import type { RequestESportsBetDto, ResponseESportsBetDto } from '../models/esports';
import type {
  MenuCatalogTreeRegionsDto,
  RequestGetLeaguesDto,
  SportLeaguesInfoModel,
} from '../models/leagues-menu';
import type {
  BsLeaguesLinesDto,
  BsLinesResultDto,
  DigitalSportEventsDto,
  LeagueSelected,
  RequestGetLinesDto,
} from '../models/lines';
import { Api, nothing } from './api';
import { basic, schedule, token } from './authorisation';

const emptyList = { becomes: [] };

/** The board: leagues, their menus, games and prices. */
@Injectable({ providedIn: 'root' })
export class LinesService {
  private readonly api = inject(Api);

  readonly GetActiveLeagues = this.api.post<RequestGetLeaguesDto, readonly SportLeaguesInfoModel[]>(
    'Lines/GetActiveLeagues',
    basic,
    nothing,
  );
  readonly GetActiveLeaguesV2 = this.api.post<
    RequestGetLeaguesDto,
    readonly SportLeaguesInfoModel[]
  >('Lines/GetActiveLeagues', token);
  readonly GetMenuWithTranslatesv2 = this.api.post<RequestGetLeaguesDto, MenuCatalogTreeRegionsDto>(
    'Lines/GetMenuLeagues',
    token,
  );
  readonly GetMenu = this.api.post<RequestGetLeaguesDto, MenuCatalogTreeRegionsDto>(
    'Lines/GetMenuWithTranslates',
    token,
  );
  readonly GetLines = this.api.post<RequestGetLinesDto, readonly LeagueSelected[]>(
    'Lines/GetNewLines',
    token,
    nothing,
    [{}],
  );
  readonly GetListLines = this.api.post<RequestGetLinesDto, readonly LeagueSelected[]>(
    'Lines/GetNewLines',
    token,
    emptyList,
  );
  readonly GetActiveEventsOfDigitalSports = this.api.ask<readonly DigitalSportEventsDto[]>(
    'GET',
    'Lines/GetActiveEventsOfDigitalSports',
    basic,
    emptyList,
  );
  readonly GetLeaguesInfo = this.api.post<BsLeaguesLinesDto, BsLinesResultDto>(
    'Guest/BsGetScheduleLeague',
    schedule,
  );
  /** A failure reaches the caller: only it tells whether the bets may be booked. */
  readonly InserteSportBet = this.api.book<readonly RequestESportsBetDto[], ResponseESportsBetDto>(
    'Wager/InserteSportBet',
    basic,
  );
}
