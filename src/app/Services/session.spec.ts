import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { ProtectedStore } from '../device/protected-store';
import type { PlayerDto } from '../models/player';
import type { LineCompile } from '../models/wager-compile';
import { DataService } from './DataService';
import { Session } from './session';
import { stored } from './stored';

const player: PlayerDto = { IdPlayer: 7, Player: 'ana', IdLanguage: 1 };
const bea: PlayerDto = { IdPlayer: 8, Player: 'bea', Password: 'own' };

async function setUp(known: Partial<PlayerDto> = {}) {
  localStorage.clear();
  stored.UserInfo.write({ ...player, Password: 'secret', Token: 'T', ...known });
  TestBed.configureTestingModule({
    providers: [provideHttpClient(), provideHttpClientTesting(), provideTranslateService()],
  });
  const store = TestBed.inject(ProtectedStore);
  await store.write('session', '{"Player":"ana","Password":"secret"}');
  return { session: TestBed.inject(Session), data: TestBed.inject(DataService), store };
}

describe('The session', () => {
  it('survives a reload, with the secrets from the protected store alone', async () => {
    const { session, data } = await setUp();
    expect(localStorage.getItem('UserInfo')).not.toContain('secret');
    await session.start();
    expect(data.UserSession.value).toEqual({ ...player, Password: 'secret' });
    await session.greet({ Language: 'en' });
    expect(TestBed.inject(TranslateService).currentLang()).toBe('es');
  });

  it('is over after a logout, even where the storage is full', async () => {
    const { session, data, store } = await setUp({ FingerPrint: true });
    await session.start();
    const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new DOMException('', 'QuotaExceededError');
    });
    await session.end();
    expect(data.UserSession.value).toBeNull();
    await session.start();
    full.mockRestore();
    expect(data.UserSession.value).toBeNull();
    expect(await store.read('session')).toBeUndefined();
  });

  it('brings nobody back after a sign-up, neither the new player nor the one before', async () => {
    const { session, data } = await setUp({ FingerPrint: true });
    await session.start();
    await session.beginOnce(bea);
    expect(data.UserSession.value).toEqual(bea);
    data.changeDataUserSession(null);
    await session.start();
    expect(data.UserSession.value).toBeNull();
  });

  it('remembers an account that wants it, and not the next one', async () => {
    const { session, data, store } = await setUp({ RememberMe: true });
    await session.begin(player);
    expect(data.UserSession.value?.RememberMe).toBe(true);
    await session.end();
    expect(stored.UserInfo.read()?.Player).toBe('ana');
    expect(await store.read('session')).toBeUndefined();
    await session.begin(bea);
    expect(data.UserSession.value?.RememberMe).toBe(false);
  });

  it('takes nobody else’s password', async () => {
    const { session, data } = await setUp();
    stored.UserInfo.write(bea);
    await session.start();
    expect(data.UserSession.value).toBeNull();
  });

  it('keeps a new language for the next login, whatever else changes', async () => {
    const { session, data } = await setUp();
    await session.start();
    session.changeLanguage(0);
    session.change({ RememberMe: true });
    expect(data.UserSession.value?.IdLanguage).toBe(1);
    expect(stored.UserInfo.read()).toEqual({ ...player, IdLanguage: 0, RememberMe: true });
    expect(session.isOutdated).toBe(true);
    await session.end();
    expect(session.isOutdated).toBe(false);
  });

  it('leaves the picks of a guest to who logs in, and those of a player to nobody', async () => {
    const { session, data } = await setUp();
    stored.SignedOut.write('1');
    await session.start();
    data.changeLineSelectedList([{ IdGame: 1 }] as LineCompile[]);
    await session.begin(player);
    session.change({ LineStyle: 'D' });
    expect(data.CurrentLineSelectedList.value).toHaveLength(1);
    await session.begin(bea);
    expect(data.CurrentLineSelectedList.value).toEqual([]);
  });

  it('lets a player who has just signed up back in by fingerprint', async () => {
    const { session, data } = await setUp();
    await session.beginOnce(bea);
    session.change({ FingerPrint: true });
    await session.end();
    expect(await session.resume()).toBe(true);
    expect(data.UserSession.value).toMatchObject(bea);
  });

  it('is over when its password is gone', async () => {
    const { session, data, store } = await setUp();
    await store.remove('session');
    await session.start();
    expect(data.UserSession.value).toBeNull();
  });
});
