import { inject, Injectable } from '@angular/core';
import { environment } from '../../environments/environment';
import type { PlayerAppPushNotifications } from '../models/app-message';
import type { PlayerRedeemPointsDto } from '../models/bonus-points';
import type { RequestTokenDto, ReturnTokenDto } from '../models/cashier-session';
import type {
  CasinoInfoModel,
  CategoryDto,
  DisabledCasinoGamesResult,
  GameDto,
  RequestGamesCategory,
} from '../models/casino';
import type {
  BonusTransactionBetsoftCashDto,
  BonusTransactionBetsoftRoundsDto,
  RequestBetsoftBonusCash,
  RequestBetsoftBonusRounds,
} from '../models/casino-bonus';
import type {
  GradedBetItem,
  OpenBetItem,
  PlayerHistoryDto,
  RequestPlayerHistory,
} from '../models/history';
import type { ActiveLeaguesModel, FavoriteLeagueResponseDto } from '../models/leagues-menu';
import type { IpLocationAnswer, LocationDto } from '../models/location';
import type { AuthenticationDto, LoginUserDto, PlayerForgotPassDto } from '../models/login';
import type { MobilAppRequest } from '../models/mobil-app';
import type {
  AccessSite,
  PlayerDto,
  PlayerTransferDto,
  RequestPlayerInfo,
  RequestPlayerInfoDto,
  RequestUpdatePlayerOptionInitDefault,
  RequestUpdatePlayerPitcher,
  TimeZoneItem,
} from '../models/player';
import type {
  PlayerCountry,
  PlayerInfoDetailsDto,
  PlayerState,
  RequestState,
} from '../models/player-details';
import type {
  CasinoTomHornModel,
  InitProductRequest,
  InitProductResponse,
  PlayerDocument,
  ReponseBanksProvidersDto,
  RequestBanksProvidersDto,
  RequestBetConnections,
  RequestEndorphinaDto,
  RequestLiveToken,
  RequestSha256,
  ResponseEndorphinaDto,
} from '../models/product-launch';
import type { BuildConfig } from '../models/site-config';
import type { TeaserGroupBySite, TeaserProfileInfoDto } from '../models/teaser';
import type { DefaultBetAmount, FillOpenBetsDTO } from '../models/wager';
import type { WagerTypeModel } from '../models/wager-type';
import { Api, emptyRecord, nothing, nothingButLogged, Reply, withQuery } from './api';
import { refusedAsPlayer } from './auth.service';
import { basic, cashier, json, token, tokenText, urlEncoded } from './authorisation';
import type { Sample } from './sample';

const category: Sample<CategoryDto> = {
  Description: '',
  Games: [{ Name: '', GamesByDevice: [{}, null] }, null],
};
const bonuses: Sample<readonly BonusTransactionBetsoftCashDto[]> = [{ Games: [category, null] }];

/** The operations of the core API that concern the player or the site's visitor. */
@Injectable({ providedIn: 'root' })
export class PlayerService {
  private readonly api = inject(Api);

  // Account

  readonly GetPlayerInfo = this.api.post<RequestPlayerInfo, PlayerTransferDto>(
    'Player/GetPlayerInfo',
    basic,
    emptyRecord,
    { LineStyle: '' },
  );
  readonly GetPlayerHistory = this.api.post<RequestPlayerHistory, PlayerHistoryDto>(
    'Player/GetPlayerHistory',
    basic,
    emptyRecord,
    { Details: [{}] },
  );
  readonly GetTimeZones = this.api.ask<readonly TimeZoneItem[]>(
    'POST',
    'Player/GetTimeZones',
    basic,
    nothing,
    [{ TimeZoneDesc: '' }],
  );
  readonly UpdateLanguage = this.api.post<RequestPlayerInfoDto, PlayerTransferDto>(
    'Player/UpdatePlayerLanguage',
    basic,
    nothing,
  );
  readonly UpdateLineStyle = this.api.post<RequestPlayerInfoDto, PlayerTransferDto>(
    'Player/UpdatePlayerLineStyle',
    basic,
    nothing,
  );
  readonly UpdateTimeZone = this.api.post<RequestPlayerInfoDto, PlayerTransferDto>(
    'Player/UpdatePlayerTimeZone',
    basic,
    nothing,
  );
  readonly UpdatePlayerPitcherDefault = this.api.post<RequestUpdatePlayerPitcher, unknown>(
    'Player/UpdatePlayerPitcherDefault',
    basic,
    nothing,
  );
  readonly UpdatePlayerOptionInitDefault = this.api.post<
    RequestUpdatePlayerOptionInitDefault,
    unknown
  >('Player/UpdatePlayerOptionInitDefault', basic, nothing);
  readonly GetPlayerOpenBets = this.api.post<RequestPlayerInfo, readonly OpenBetItem[]>(
    'Player/GetOpenBets',
    basic,
    nothing,
    [{ Details: [{}, null] }],
  );
  readonly GetGradedBets = this.api.post<RequestPlayerHistory, readonly GradedBetItem[]>(
    'Player/GetGradedBets',
    basic,
    nothing,
    [{ Details: [{}, null] }],
  );
  readonly GetPlayerInfoDetails = this.api.post<RequestPlayerInfo, PlayerInfoDetailsDto>(
    'Player/GetPlayerInfoDetails',
    token,
    undefined,
    { DateOfBirth: '' },
  );
  /** The server wants the credentials in the body as well. */
  GetCountries(base: string, credentials: AuthenticationDto): Reply<readonly PlayerCountry[]> {
    return this.countries(base, credentials, credentials);
  }
  private readonly countries = this.api.post<AuthenticationDto, readonly PlayerCountry[]>(
    'Player/GetCountries',
    token,
    undefined,
    [{ Country: '' }],
  );
  readonly GetStates = this.api.post<RequestState, readonly PlayerState[]>(
    'Player/GetStates',
    token,
    undefined,
    [{ State: '' }],
  );
  /** Answers "1" when the details were saved. */
  UpdatePlayerInfoDetails(
    base: string,
    details: PlayerInfoDetailsDto,
    isGenericAccount: boolean,
    credentials: AuthenticationDto,
  ): Reply<string> {
    const path = `Player/UpdatePlayerInfoDetails${isGenericAccount ? 'GenericAccount' : ''}`;
    return this.api.post<PlayerInfoDetailsDto, string>(path, token)(base, details, credentials);
  }
  readonly GetPlayerFillOpenBets = this.api.post<RequestPlayerInfo, FillOpenBetsDTO>(
    'Player/GetFillOpen',
    token,
    undefined,
    { Wagers: [{ Details: [{}] }] },
  );
  readonly InsertPlayerAppIps = this.api.post<LocationDto | undefined, unknown>(
    'Player/InsertPlayerAppIps',
    token,
  );
  GetProfileTeaserInfoByGroupSite(
    base: string,
    pSiteId: number,
    credentials: AuthenticationDto,
  ): Reply<readonly TeaserGroupBySite[]> {
    const path = withQuery('Player/GetProfileTeaserInfoByGroupSite', { pSiteId });
    return this.api.ask<readonly TeaserGroupBySite[]>('GET', path, token)(base, credentials);
  }
  readonly GetProfileTeaser = this.api.post<undefined, readonly TeaserProfileInfoDto[]>(
    'Player/GetProfileTeaser',
    token,
    nothingButLogged,
    [{}],
  );
  readonly GetPlayerDefaultsBetsAmounts = this.api.ask<readonly DefaultBetAmount[]>(
    'GET',
    'Player/GetBetslipPlayerDefaultsAmounts',
    token,
    nothingButLogged,
    [{}],
  );
  /** Answers 1 when the list was saved. */
  readonly UpdateDefaultBetAmount = this.api.post<readonly DefaultBetAmount[], number | string>(
    'Player/InsertUpdateBetslipPlayerDefaultsAmounts',
    token,
    nothingButLogged,
  );

  // Casino, products and bonuses

  readonly GetAllGamesCategory = this.api.post<RequestGamesCategory, readonly CategoryDto[]>(
    'Player/GetAllGamesCategory',
    basic,
    nothing,
    [category],
  );
  readonly InsertUpdateFavoriteGameByPlayer = this.api.post<GameDto, unknown>(
    'Player/InsertUpdateFavoriteGameByPlayer',
    basic,
    nothing,
  );
  readonly GetDisabledCasinoGames = this.api.ask<readonly DisabledCasinoGamesResult[]>(
    'GET',
    'Player/GetDisabledCasinoGames',
    token,
    nothing,
    [{}],
  );
  readonly GetBanksProvidersBySite = this.api.post<
    RequestBanksProvidersDto,
    ReponseBanksProvidersDto
  >('Player/GetBanksProvidersBySite', basic, nothing, {});
  readonly GetBonusActiveNucleusCash = this.api.post<
    RequestBetsoftBonusCash,
    readonly BonusTransactionBetsoftCashDto[]
  >('Player/GetBonusActiveNucleusCash', basic, nothing, bonuses);
  readonly GetBonusActiveNucleusRounds = this.api.post<
    RequestBetsoftBonusRounds,
    readonly BonusTransactionBetsoftRoundsDto[]
  >('Player/GetBonusActiveNucleusRounds', basic, nothing, bonuses);
  readonly GetBonusActiveBetsoftCash = this.api.post<
    RequestBetsoftBonusCash,
    readonly BonusTransactionBetsoftCashDto[]
  >('Player/GetBonusActiveBetsoftCash', basic, nothing, bonuses);
  readonly GetBonusActiveBetsoftRounds = this.api.post<
    RequestBetsoftBonusRounds,
    readonly BonusTransactionBetsoftRoundsDto[]
  >('Player/GetBonusActiveBetsoftRounds', basic, nothing, bonuses);
  readonly InitEndorphinaGame = this.api.post<RequestEndorphinaDto, ResponseEndorphinaDto>(
    'Player/InitEndorphinaGame',
    basic,
    nothing,
  );
  readonly InitProduct = this.api.post<InitProductRequest | undefined, InitProductResponse>(
    'Player/InitProduct',
    token,
    nothing,
  );
  /** Where the build names no path, nobody asks for it. */
  readonly RegisterDocument = this.api.post<PlayerDocument, unknown>(
    environment.IdentificationPath,
    token,
    nothing,
  );
  readonly GetAccessCasinoTomHorn = this.api.ask<CasinoTomHornModel>(
    'POST',
    'Player/GetAccessCasinoTomHorn',
    basic,
    nothing,
  );
  readonly GetAccessCasinoVivoGaming = this.api.ask<CasinoTomHornModel>(
    'POST',
    'Player/GetAccessCasinoVivoGaming',
    basic,
    nothing,
  );
  GetCasinoInfo(
    base: string,
    BrandId: number,
    credentials: AuthenticationDto,
  ): Reply<CasinoInfoModel> {
    const path = withQuery('Player/GetCasinoInfo', { BrandId });
    return this.api.ask<CasinoInfoModel>('POST', path, basic, nothing)(base, credentials);
  }
  readonly GetLiveToken = this.api.post<RequestLiveToken, string>(
    'Player/GetLiveToken',
    basic,
    nothing,
    '',
  );
  readonly GetWord = this.api.post<RequestSha256, string>('Player/GenerateSha256', basic, nothing);
  readonly GetAccessBetConnectionsSports = this.api.post<RequestBetConnections, string>(
    'Player/GetAccessBetConnectionsSports',
    token,
    undefined,
    '',
  );
  readonly GetCurrentPoints = this.api.ask<number | string>(
    'GET',
    'Player/GetCurrentPoints',
    token,
  );
  /** Answers 1 when the points were redeemed. */
  readonly RedeemPlayerPoints = this.api.book<PlayerRedeemPointsDto, number | string>(
    'Player/RedeemPlayerPoints',
    token,
  );
  readonly GetFavoriteLeagues = this.api.ask<readonly FavoriteLeagueResponseDto[]>(
    'GET',
    'Player/GetFavoriteLeaguesByPlayer',
    token,
  );
  readonly SetFavoriteLeagues = this.api.post<ActiveLeaguesModel, unknown>(
    'Player/SetFavoriteLeagues',
    token,
  );
  GetAccessCasinosV2(
    base: string,
    CasinoId: number,
    TabId: number,
    deviceTypeId: number,
    credentials: AuthenticationDto,
  ): Reply<unknown> {
    const path = withQuery('Player/GetAccessCasinosV2', { TabId, CasinoId, deviceTypeId });
    return this.api.ask('POST', path, basic, nothing)(base, credentials);
  }
  readonly GetAccessSuicidePool = this.api.ask<unknown>(
    'GET',
    'Player/GetAccessSuicidePool',
    token,
    nothing,
  );
  SetAccessFullCashier(base: string, request: unknown, session: ReturnTokenDto): Reply<unknown> {
    const headers = () => cashier(session);
    return this.api.request('POST', `${base}Player/SetAccessFullCashier`, {
      headers,
      body: request,
      failed: nothing,
    });
  }

  // Without credentials

  GetAccessSite(base: string, IdSite: string | number): Reply<AccessSite> {
    const address = withQuery(`${base}Guest/GetAccessSite`, { IdSite });
    return this.api.request('GET', address, { headers: urlEncoded, failed: nothing });
  }
  GetPlayerAppPushNotifications(
    base: string,
    idSite: number,
  ): Reply<readonly PlayerAppPushNotifications[]> {
    const address = withQuery(`${base}Guest/GetPlayerAppPushNotifications`, { idSite });
    return this.api.request('GET', address, { headers: json });
  }
  readonly InsertPlayerAppPushNotifications = this.api.postAsGuest<
    PlayerAppPushNotifications,
    unknown
  >('Guest/InsertPlayerAppPushNotifications', json);
  readonly ValidateUrl = this.api.postAsGuest<MobilAppRequest, unknown>(
    'Guest/ValidateUrl',
    json,
    nothing,
  );
  /** Answers "1" when a code was sent, "-2" when account and e-mail don't belong together. */
  readonly PlayerForgotPassword = this.api.postAsGuest<PlayerForgotPassDto, string>(
    'Guest/PlayerForgotPassword',
    json,
  );
  readonly InsertNewAppDownload = this.api.postAsGuest<MobilAppRequest, unknown>(
    'Guest/InsertNewAppDownload',
    json,
  );
  GetWagerType(base: string, IdSite: number): Reply<readonly WagerTypeModel[]> {
    const address = withQuery(`${base}Guest/GetWagerType`, { IdSite });
    return this.api.request('GET', address, { headers: urlEncoded, failed: nothing });
  }
  GetChatSite(base: string, hostname: string): Reply<unknown> {
    const address = withQuery(`${base}Guest/GetChatSite`, { hostname });
    return this.api.request('GET', address, { headers: json });
  }
  readonly CashierLogin = this.api.postAsGuest<RequestTokenDto, unknown>(
    'Player/GetSessionToken',
    json,
    nothing,
  );

  // Beside the core API

  /** Throws for a character that the header can't carry. */
  GetEncodeToken(credentials: AuthenticationDto): string {
    return btoa(tokenText(credentials));
  }
  GetConfig(): Reply<BuildConfig> {
    return this.api.request('GET', '../../assets/config.json?v=1.1', { failed: nothingButLogged });
  }
  getCurrentLocation(service: string, key: string): Reply<IpLocationAnswer> {
    return this.api.request('GET', service + key);
  }
  getIpCliente(): Reply<unknown> {
    const query = { format: 'jsonp', callback: 'JSONP_CALLBACK' };
    return this.api.request('GET', withQuery(environment.ClientIpService, query));
  }
  /** The reply keeps its password as the server encodes it, also that of the twin. */
  Login(base: string, login: LoginUserDto, credentials: AuthenticationDto): Reply<PlayerDto> {
    return refusedAsPlayer(this.loginWithToken(base, login, credentials));
  }
  Login2(base: string, login: LoginUserDto, credentials: AuthenticationDto): Reply<PlayerDto> {
    return refusedAsPlayer(this.loginWithPassword(base, login, credentials));
  }
  private readonly loginWithToken = this.api.post<LoginUserDto, PlayerDto>(
    'Player/PlayerLogin',
    token,
  );
  private readonly loginWithPassword = this.api.post<LoginUserDto, PlayerDto>(
    'Player/PlayerLogin',
    basic,
  );
}
