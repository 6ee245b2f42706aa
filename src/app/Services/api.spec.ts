/*
 * Checks what the services send to the servers and what their callers hear back, with HttpClient's
 * testing backend in place of the network. A table runs one operation per row through the same
 * test: the request is caught, its method, address and header are compared, and a status of 500 is
 * sent back. Single tests then cover empty answers, cancelling and the login. The services come
 * from setUp() and the deliveries are recorded by listen(), which has to subscribe before a
 * request can be caught.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Observable } from 'rxjs';
import type { CompiledObject } from '../models/wager-compile';
import { AuthService } from './auth.service';
import { ConfigService } from './config.service';
import { LinesService } from './lines.service';
import { PlayerService } from './player.service';
import { WagerService } from './wager.service';

const base = 'https://core.example/api/';
/**
 * The é is outside ASCII but still within the 255 that btoa accepts, so the password shows that
 * such letters get through.
 */
const session = { AccountName: 'ana', Password: 'né', Token: 'T1' };

/**
 * Real services over a fake backend. Each test calls this for itself, since TestBed is reset
 * between tests.
 */
function setUp() {
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
  const service = {
    player: TestBed.inject(PlayerService),
    wager: TestBed.inject(WagerService),
    lines: TestBed.inject(LinesService),
    config: TestBed.inject(ConfigService),
    auth: TestBed.inject(AuthService),
  };
  return { service, server: TestBed.inject(HttpTestingController) };
}

/** Everything that a call delivers, in order. */
function listen(call: Observable<unknown>): unknown[] {
  const heard: unknown[] = [];
  call.subscribe({
    next: (value) => heard.push(value),
    error: (failure: { status?: number }) => heard.push(`failed ${failure.status}`),
    complete: () => heard.push('end'),
  });
  // Returned while the call is still open: a later flush adds to this same array, so it can be
  // read after the answer.
  return heard;
}

type Services = ReturnType<typeof setUp>['service'];
/**
 * A name, the call, the method and path, the header expected, and what the caller hears on a
 * failure. There 'failed 500' means that the error itself arrives; anything else is a value
 * delivered in its place, after which the call completes.
 */
type Row = [string, (service: Services) => Observable<unknown>, string, string, unknown];

const basic = `Token ${btoa('ana:né')}`;
/**
 * The longer form of the header, with the session token as a third part after name and password.
 */
const token = `Token ${btoa('ana:né:T1')}`;
const info = { IdPlayer: 7 };

/**
 * The rows differ on purpose, as operations disagree on both the header and the failure: some put
 * {}, [], null or undefined in place of an answer, others pass the error on. In GetAccessSite the
 * id "9&x=1" must come out as 9%26x%3D1, or it would add a parameter to the address.
 * SetAccessFullCashier signs with the player of its third argument, as name and token without a
 * password. The wager types carry neither of the two headers compared, hence the empty string.
 */
const operations: Row[] = [
  [
    'GetPlayerInfo',
    (to) => to.player.GetPlayerInfo(base, info, session),
    'POST Player/GetPlayerInfo',
    basic,
    {},
  ],
  [
    'GetTimeZones',
    (to) => to.player.GetTimeZones(base, session),
    'POST Player/GetTimeZones',
    basic,
    undefined,
  ],
  [
    'GetStates',
    (to) => to.player.GetStates(base, { countryCode: 'US' }, session),
    'POST Player/GetStates',
    token,
    'failed 500',
  ],
  [
    'GetProfileTeaser',
    (to) => to.player.GetProfileTeaser(base, undefined, session),
    'POST Player/GetProfileTeaser',
    token,
    undefined,
  ],
  [
    'GetAccessCasinosV2',
    (to) => to.player.GetAccessCasinosV2(base, 5, 6, 7, session),
    'POST Player/GetAccessCasinosV2?TabId=6&CasinoId=5&deviceTypeId=7',
    basic,
    undefined,
  ],
  [
    'GetAccessSite',
    (to) => to.player.GetAccessSite(base, '9&x=1'),
    'GET Guest/GetAccessSite?IdSite=9%26x%3D1',
    'application/x-www-form-urlencoded',
    undefined,
  ],
  [
    'SetAccessFullCashier',
    (to) => to.player.SetAccessFullCashier(base, {}, { Player: 'ana', Token: 'C' }),
    'POST Player/SetAccessFullCashier',
    `Token ${btoa('ana:C')}`,
    undefined,
  ],
  [
    'GetLeaguesInfo',
    (to) => to.lines.GetLeaguesInfo(base, { Leagues: [1] }, session),
    'POST Guest/BsGetScheduleLeague',
    `Bearer ${btoa('1:ana')}`,
    'failed 500',
  ],
  [
    'GetListLines',
    (to) => to.lines.GetListLines(base, { LeagueList: '-1', Gmt: -100, NextHour: false }, session),
    'POST Lines/GetNewLines',
    token,
    [],
  ],
  ['Post', (to) => to.wager.Post(base, {}, session), 'POST Wager/WagerPost', basic, {}],
  [
    'Confirm',
    (to) => to.wager.Confirm(base, {}, session),
    'POST Wager/WagerConfirm',
    token,
    undefined,
  ],
  [
    'wager types',
    (to) => to.wager.GetWagerType(base, 9),
    'GET Guest/GetWagerType?IdSite=9',
    '',
    undefined,
  ],
  [
    'CheckAppUpdates',
    (to) => to.config.CheckAppUpdates(base, 'b'),
    'GET Guest/CheckAppUpdates?brand=b',
    'application/json',
    null,
  ],
];

describe('An operation of the servers', () => {
  it.each(operations)(
    '%s signs its request and tells a failure in its own way',
    (_name, call, request, header, failed) => {
      const { service, server } = setUp();
      // "POST Wager/WagerPost" gives the method and the path. The defaults are there for the type
      // checker, as each row has both parts.
      const [verb = '', path = ''] = request.split(' ');

      // Before expectOne, because HttpClient sends a request when someone subscribes, and
      // expectOne throws if it finds none.
      const heard = listen(call(service));
      const sent = server.expectOne(base + path);
      const headers = sent.request.headers;
      expect(sent.request.method).toBe(verb);
      // The signature counts first, and the content type only where there is none, so a signed row
      // says nothing about its content type.
      expect(headers.get('Authorization') ?? headers.get('Content-Type') ?? '').toBe(header);

      sent.flush(null, { status: 500, statusText: 'Down' });
      // An error ends a call without completing it, so 'end' follows only where a value took the
      // place of the failure.
      expect(heard).toEqual(failed === 'failed 500' ? [failed] : [failed, 'end']);
    },
  );

  // The table has undefined for a failure of GetTimeZones, so a caller can tell the null of an
  // empty answer from it.
  it('delivers an empty answer as null, apart from a failure', () => {
    const { service, server } = setUp();
    const heard = listen(service.player.GetTimeZones(base, session));
    server.expectOne(`${base}Player/GetTimeZones`).flush(null);
    expect(heard).toEqual([null, 'end']);
  });

  it('sends "-1" for an empty password, and nothing after it without a token', () => {
    const { service, server } = setUp();
    listen(service.player.GetCurrentPoints(base, { AccountName: 'ana', Password: '', Token: '' }));
    const { headers } = server.expectOne(`${base}Player/GetCurrentPoints`).request;
    expect(headers.get('Authorization')).toBe(`Token ${btoa('ana:-1')}`);
  });

  // Both callers leave at once. The request for player info is dropped with its caller, while the
  // one that confirms a wager must stay open, even with nobody listening.
  it('is cancelled when its caller leaves, unless it moves money', () => {
    const { service, server } = setUp();
    const wager: CompiledObject = { ErrorMsgKey: '' };
    service.player.GetPlayerInfo(base, info, session).subscribe().unsubscribe();
    service.wager.ComfirmPost(base, wager, session).subscribe().unsubscribe();
    expect(server.expectOne(`${base}Player/GetPlayerInfo`).cancelled).toBe(true);
    expect(server.expectOne(`${base}Wager/WagerConfirmPost`).cancelled).toBe(false);
  });
});

describe('The login', () => {
  const login = { IdSite: '9', IpAddress: '10.0.0.0' };

  // The reply carries the password in Base64. The caller gets it in plain form, the form in which
  // a session is handed to the operations above.
  it('decodes the password of the reply', () => {
    const { service, server } = setUp();
    const heard = listen(service.auth.Login(base, login, session));
    server.expectOne(`${base}Player/PlayerLogin`).flush({ IdPlayer: 7, Password: btoa('né') });
    expect(heard[0]).toEqual({ IdPlayer: 7, Password: 'né' });
  });

  it.each([
    ['refused credentials', 401, { ApiStatusResult: 401 }],
    ['a server out of reach', 0, { ApiStatusResult: 0 }],
  ])('turns %s into a player with the status alone', (_case, status, player) => {
    const { service, server } = setUp();
    const heard = listen(service.auth.Login(base, login, session));
    const reply = server.expectOne(`${base}Player/PlayerLogin`);
    // A server out of reach sends no status at all. error() plays such a network failure, which
    // HttpClient reports as status 0.
    if (status) reply.flush(null, { status, statusText: 'Refused' });
    else reply.error(new ProgressEvent('error'));
    expect(heard).toEqual([player, 'end']);
  });

  // The euro sign has a code above 255, which btoa can't encode, so no header can be made. The
  // caller hears the same 401 as for refused credentials, although no server was asked.
  it('refuses a password that the header cannot carry, and sends nothing', () => {
    const { service, server } = setUp();
    const heard = listen(service.auth.Login(base, login, { ...session, Password: '€' }));
    server.expectNone(`${base}Player/PlayerLogin`);
    expect(heard).toEqual([{ ApiStatusResult: 401 }, 'end']);
  });
});
