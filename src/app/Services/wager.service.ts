import { inject, Injectable } from '@angular/core';
import type { AuthenticationDto } from '../models/login';
import type {
  CBookPreferences,
  CLineStyleOdds,
  CParlayLimitData,
  CPlayerParlayAuxDto,
  CProfile,
} from '../models/parlay';
import type { PlayerDto } from '../models/player';
import type { TeaserWagerTypeDto, TeaserWagerTypesModel } from '../models/teaser';
import type {
  CompiledObject,
  CompileWagerDto,
  ListCompiledObjectList,
  ListCompileProcessObject,
  SetOfListCompilesResult,
} from '../models/wager-compile';
import type { WagerTypeModel } from '../models/wager-type';
import { Api, emptyRecord, type Failed, nothing, Reply, withQuery } from './api';
import { basic, type Sign, token } from './authorisation';
import { withoutSecrets } from './stored';

/** Of a wager. Only a refused login tells for sure that nothing was booked. */
const doubtful: Failed<Pick<CompiledObject, 'ErrorMsg' | 'ErrorMsgKey'>> = {
  becomes: {},
  atRefusedLogin: { ErrorMsgKey: 'LOGIN', ErrorMsg: 'Generics.LogInAgain' },
};

/**
 * Wagers from their first price to their ticket. An empty answer, or none, stands for a request that
 * failed: a posting operation may then have booked the wager all the same.
 */
@Injectable({ providedIn: 'root' })
export class WagerService {
  private readonly api = inject(Api);

  readonly CompileList = this.api.post<CompileWagerDto, ListCompiledObjectList>(
    'Wager/WagerListCompile',
    basic,
    doubtful,
  );
  readonly Compile = this.api.post<CompileWagerDto, CompiledObject>(
    'Wager/WagerCompile',
    basic,
    doubtful,
  );
  readonly FillCompile = this.api.post<CompileWagerDto, CompiledObject>(
    'Wager/WagerFillCompile',
    token,
  );
  readonly Confirm = this.api.post<CompiledObject, CompiledObject>('Wager/WagerConfirm', token, {
    ...doubtful,
    becomes: undefined,
  });
  readonly Confirm2 = this.api.post<CompiledObject, CompiledObject>(
    'Wager/WagerConfirm',
    basic,
    emptyRecord,
  );
  readonly Post = this.api.book<CompiledObject, CompiledObject>('Wager/WagerPost', basic, doubtful);
  readonly ComfirmPost = this.api.book<CompiledObject, CompiledObject>(
    'Wager/WagerConfirmPost',
    basic,
    doubtful,
  );
  readonly WagerListPost = this.api.book<ListCompiledObjectList, ListCompiledObjectList>(
    'Wager/WagerListPost',
    basic,
    doubtful,
  );
  readonly ConfirmAndPostList = this.api.book<ListCompiledObjectList, ListCompiledObjectList>(
    'Wager/WagerListConfirmAndPost',
    basic,
    doubtful,
  );
  private readonly postProcess = this.api.book<ListCompileProcessObject, SetOfListCompilesResult>(
    'Wager/ConfirmAndPostListProcess',
    token,
    doubtful,
  );
  readonly ConfirmAndPostListProcess: typeof this.postProcess = (base, process, credentials) => {
    const currentUser = withoutSecrets(process.currentUser);
    return this.postProcess(base, { ...process, currentUser }, credentials);
  };

  GetWagerType(base: string, IdSite: number): Reply<readonly WagerTypeModel[]> {
    const address = withQuery(`${base}Guest/GetWagerType`, { IdSite });
    return this.api.request<readonly WagerTypeModel[]>('GET', address, {
      failed: nothing,
      like: [{}],
    });
  }
  readonly GetWagerTypes = this.api.post<TeaserWagerTypesModel, readonly TeaserWagerTypeDto[]>(
    'Wager/GetWagerType',
    basic,
    nothing,
    [{}],
  );

  readonly GetProfileData = this.askAbout<CProfile>('Player/GetProfileData', basic);
  readonly GetParlayLimitData = this.api.post<CPlayerParlayAuxDto, CParlayLimitData>(
    'Player/GetParlayLimitData',
    basic,
    nothing,
  );
  readonly GetAmountPerUnit = this.askAbout<number>('Player/GetAmountPerUnit', basic);
  readonly GetBookPreferences = this.askAbout<CBookPreferences>('Player/GetBookPreferences', token);
  readonly GetLineStyleOdds = this.api.ask<readonly CLineStyleOdds[]>(
    'GET',
    'Wager/GetLineStyleOdds',
    basic,
    nothing,
    [{}],
  );

  GetOdds(
    base: string,
    IdProfile: number,
    totalTeams: number,
    num: number,
    credentials: AuthenticationDto,
  ): Reply<unknown> {
    const path = withQuery('Wager/GetOdds', { IdProfile, totalTeams, num });
    return this.api.ask('GET', path, basic, nothing)(base, credentials);
  }

  /** What a player's wagers are taken on. The player in the body has neither password nor token. */
  private askAbout<R>(path: string, sign: Sign) {
    const ask = this.api.post<PlayerDto, R>(path, sign, nothing);
    return (base: string, player: PlayerDto, credentials: AuthenticationDto): Reply<R> =>
      ask(base, withoutSecrets(player), credentials);
  }
}
