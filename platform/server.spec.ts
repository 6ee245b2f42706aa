import { mkdtempSync, writeFileSync } from 'node:fs';
import { request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import type { LeagueSelected } from '../src/app/models/lines.ts';
import type { CompiledObject } from '../src/app/models/wager-compile.ts';
import { brands, buildSettings } from './brands.ts';
import { createPlatform } from './server.ts';

let server: Server;
let port: number;

beforeAll(async () => {
  const client = mkdtempSync(join(tmpdir(), 'client-'));
  writeFileSync(join(client, 'index.html'), 'the client');
  writeFileSync(join(client, '..', 'secret.txt'), 'not for everybody');
  server = createPlatform(client);
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  port = (server.address() as AddressInfo).port;
});
afterAll(() => server.close());

interface Answer {
  readonly status: number;
  readonly text: string;
}

/** Each test has a world of its own: its host name. */
function call(world: string, path: string, body?: unknown, authorisation?: string) {
  return new Promise<Answer>((resolve, reject) => {
    const headers = {
      Host: `${world}.localhost:${port}`,
      ...(body !== undefined && { 'Content-Type': 'application/json' }),
      ...(authorisation && { Authorization: `Token ${btoa(authorisation)}` }),
    };
    const method = body === undefined ? 'GET' : 'POST';
    const sent = request({ port, path, method, headers }, (reply) => {
      let text = '';
      reply.setEncoding('utf8').on('data', (part: string) => (text += part));
      reply.on('error', reject);
      reply.on('end', () => resolve({ status: reply.statusCode ?? 0, text }));
    });
    sent.on('error', reject);
    sent.end(body === undefined ? undefined : JSON.stringify(body));
  });
}

const player = 'mdelgado81:halfpoint';

describe('The platform', () => {
  it('configures a brand in JSON texts, with addresses of the host that was asked', async () => {
    const [brand] = brands;
    const token = brand && buildSettings(brand).ApplicationToken;
    const path = '/api/Guest/GetAppMobileConfigurations?idConfig=1&hostName=vesper';
    const { text } = await call('config', path, undefined, token);
    const answer = JSON.parse(text) as Record<'AppConfig' | 'HostConfig', string>;
    expect(JSON.parse(answer.AppConfig)).toMatchObject({
      WebApiUrl: `http://config.localhost:${port}/api/`,
    });
    expect(JSON.parse(answer.HostConfig)).toMatchObject({ Name: 'vesper', IdSite: '101' });
    expect((await call('config', path, undefined, 'another token')).status).toBe(401);
  });

  it.each([
    ['an unknown operation', '/api/Player/Nothing', {}, player, 404],
    ['the wrong verb', '/api/Player/GetPlayerInfo', undefined, player, 405],
    ['a wrong password', '/api/Player/GetPlayerInfo', {}, 'mdelgado81:guess', 401],
    ['nobody', '/api/Player/GetPlayerInfo', {}, undefined, 401],
  ])('refuses %s', async (_case, path, body, authorisation, status) => {
    expect((await call('refusals', path, body, authorisation)).status).toBe(status);
  });

  it('serves the client at every page address, and nothing beside it', async () => {
    expect(await call('files', '/backend/bslip/bsleagues')).toEqual({
      status: 200,
      text: 'the client',
    });
    for (const path of [
      '/missing.js',
      '/../secret.txt',
      '/%2e%2e/secret.txt',
      '/%2e%2e%2fsecret.txt',
    ]) {
      expect((await call('files', path)).status, path).toBe(404);
    }
  });
});

describe('A switch', () => {
  const info = '/api/Player/GetPlayerInfo';

  it('refuses the next call of its operation, once', async () => {
    await call('refuse', '/control/switch', { operation: 'Player/GetPlayerInfo', status: 500 });
    expect((await call('refuse', '/api/Player/GetTimeZones', {}, player)).status).toBe(200);
    expect((await call('refuse', info, {}, player)).status).toBe(500);
    expect((await call('refuse', info, {}, player)).status).toBe(200);
  });

  it('loses the answer of a call that did its work', async () => {
    const path = '/api/Player/UpdatePlayerPitcherDefault';
    await call('lose', '/control/switch', { losesAnswer: true });
    await expect(call('lose', path, { PlayerPitcher: 2 }, player)).rejects.toThrow();
    expect(JSON.parse((await call('lose', info, {}, player)).text)).toMatchObject({
      PitcherDefault: 2,
    });
  });

  it('leaves one wager on the ledger when the answer to its booking is lost', async () => {
    const ask = async (path: string, body: unknown) =>
      JSON.parse((await call('lost', `/api/${path}`, body, player)).text) as unknown;
    const openBets = async () => (await ask('Player/GetOpenBets', {})) as unknown[];
    const before = (await openBets()).length;

    const [league] = (await ask('Lines/GetNewLines', { LeagueList: [11] })) as LeagueSelected[];
    const Details = [0, 1].map((place) => ({
      IdGame: league?.Games[place]?.IdGame,
      Play: 0,
      Points: 0,
      Odds: '-110',
    }));
    const compile = { Details, WagerType: 1, IdWagerType: 0, OpenSpots: 0 };
    const parlay = (await ask('Wager/WagerCompile', compile)) as CompiledObject;
    const staked = parlay.CompiledDetailsList?.map((wager) => ({ ...wager, Amount: 20 }));
    await call('lost', '/control/switch', { losesAnswer: true });
    const booking = ask('Wager/WagerConfirmPost', { ...parlay, CompiledDetailsList: staked });
    await expect(booking).rejects.toThrow();
    expect(await openBets()).toHaveLength(before + 1);
  });

  it('leaves other worlds alone', async () => {
    await call('one', '/control/theme', { theme: 'theme6' });
    const theme = (world: string) =>
      call(world, '/core/SiteAdmin/GetAppMobileThemesBySite?idSite=101');
    expect((await theme('one')).text).toContain('theme6');
    expect((await theme('other')).text).toContain('theme3');
  });
});
