import { inject, Injectable } from '@angular/core';
import { environment } from '../../environments/environment';
import { sha256 } from '../device/sha256';
import type { IpLocationAnswer } from '../models/location';
import type {
  Country,
  Currency,
  GetSite,
  GoogleRecaptchaResponse,
  LineTypeModel,
  QuickSignUpDto,
  QuickSignUpNotificationDto,
  QuickSignUpResult,
  QuickSignUpVerifiedDto,
  QuickSignUpVerifiedResultDto,
  RequestSiteByPlayerForCountryCurrency,
  SelectGoogleRecaptchaBySiteRquestDto,
  SignUpMessage,
  SignUpMessageRequest,
  SiteByPlayerForCountryCurrency,
  State,
} from '../models/signup';
import { Api, Reply, withQuery } from './api';
import type { Headers } from './authorisation';

const path = 'SignUpAdministrator/';
const noHeaders = (): Headers => ({});

/** New accounts. Every failure reaches the caller. */
@Injectable({ providedIn: 'root' })
export class SignupService {
  private readonly api = inject(Api);

  readonly getColumnsBySiteCountryCurrency = this.api.postAsGuest<
    RequestSiteByPlayerForCountryCurrency,
    readonly SiteByPlayerForCountryCurrency[]
  >(`${path}ColumnsBySitePlayerCountryCurrency`, noHeaders);
  readonly getColumnsBySiteAgents = this.api.postAsGuest<
    unknown,
    readonly SiteByPlayerForCountryCurrency[]
  >(`${path}ColumnsBySiteAgents`, noHeaders);
  readonly SendNotificationQuickSignUpConfirm = this.api.postAsGuest<
    QuickSignUpNotificationDto,
    unknown
  >(`${path}SendNotificationQuickSignUpConfirm`, noHeaders);
  readonly QuickSignUpVerifiedAccount = this.api.postAsGuest<
    QuickSignUpVerifiedDto,
    QuickSignUpVerifiedResultDto
  >(`${path}QuickSignUpVerifiedAccount`, noHeaders);
  readonly SendImages = this.api.postAsGuest<GetSite, unknown>(
    `${path}GetImageDataForNotification`,
    noHeaders,
  );
  readonly GetGoogleRecaptchaBySiteId = this.api.postAsGuest<
    SelectGoogleRecaptchaBySiteRquestDto,
    readonly GoogleRecaptchaResponse[]
  >(`${path}SelectGoogleRecaptcha`, noHeaders);
  readonly GetSignUpMessage = this.api.postAsGuest<SignUpMessageRequest, SignUpMessage>(
    `${path}GetSignUpMessage`,
    noHeaders,
  );

  getCurrentLocation(service: string, token: string): Reply<IpLocationAnswer> {
    return this.api.request('GET', service + token);
  }
  getTitle(): Reply<unknown> {
    return this.api.request('GET', '../../assets/signup/title.json');
  }
  getCountry(base: string): Reply<readonly Country[]> {
    return this.api.request('GET', `${base}${path}getCountryForSignUp`);
  }
  getCurrenciesBySiteAndCountry(
    base: string,
    siteDomain: string,
    idCountry: string,
  ): Reply<readonly Currency[]> {
    return this.ask(base, 'getCurrenciesBySiteDomainCountry', { siteDomain, idCountry });
  }
  GetLineTypesByCountry(
    base: string,
    IdSite: number,
    IsoCountry: string,
  ): Reply<readonly LineTypeModel[]> {
    return this.ask(base, 'GetLineTypesByCountry', { IdSite, IsoCountry });
  }
  getState(base: string, idCountry: string): Reply<readonly State[]> {
    return this.ask(base, 'GetCountryStates', { idCountry });
  }
  getTermsConditions(base: string, idSignupPlayer: number): Reply<unknown> {
    return this.ask(base, 'getTermsConditionsSignupPlayers', { idSignupPlayer });
  }
  GetDocumentsClaims(base: string, idSite: number): Reply<unknown> {
    return this.ask(base, 'GetDocumentsClaims', { idSite });
  }

  QuickPlayerInsert(base: string, request: QuickSignUpDto): Reply<QuickSignUpResult> {
    const headers = () => this.GetHeaders(request.IP ?? '', request.SiteDomain ?? '');
    return this.api.request('POST', `${base}${path}QuickPlayerInsert`, { headers, body: request });
  }

  /** Proves to the server that the request comes from a client of the site. */
  GetHeaders(ip: string, siteDomain: string): Headers {
    const { SignUpSeparator, SignUpFraming } = environment;
    const frame = () => SignUpFraming[Math.floor(Math.random() * SignUpFraming.length)] ?? '';
    const digest = sha256(ip + SignUpSeparator + siteDomain);
    return { Authorization: `bearer ${btoa(frame() + digest + frame())}` };
  }

  private ask<R>(base: string, name: string, query: Record<string, string | number>): Reply<R> {
    return this.api.request('GET', withQuery(base + path + name, query));
  }
}
