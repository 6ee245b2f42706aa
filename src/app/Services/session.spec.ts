import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { ProtectedStore } from '../device/protected-store';
import type { PlayerDto } from '../models/player';
import type { LineCompile } from '../models/wager-compile';
import { DataService } from './DataService';
import { Session } from './session';
import { stored } from './stored';

const player: PlayerDto = { IdPlayer: 7, Player: 'ana', IdLanguage: 1 };
const settled = () => new Promise((done) => setTimeout(done, 5));

async function setUp(): Promise<{ session: Session; data: DataService }> {
  localStorage.clear();
  stored.UserInfo.write({ ...player, Password: 'secret', Token: 'T' });
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  await TestBed.inject(ProtectedStore).write('session', '{"Player":"ana","Password":"secret"}');
  return { session: TestBed.inject(Session), data: TestBed.inject(DataService) };
}

describe('The session', () => {
  it('survives a reload, with the secrets from the protected store alone', async () => {
    const { session, data } = await setUp();
    expect(localStorage.getItem('UserInfo')).not.toContain('secret');
    await session.start();
    expect(data.UserSession.value).toEqual({ ...player, Password: 'secret' });
    expect(TestBed.inject(TranslateService).currentLang()).toBe('es');
  });

  it('does not come back after a logout, until somebody logs in', async () => {
    const { session, data } = await setUp();
    await session.start();
    stored.SignedOut.write('1');
    data.changeDataUserSession(null);
    await settled();
    expect(data.UserSession.value).toBeNull();

    // An account that was just opened is nobody who comes back.
    data.changeDataUserSession({ IdPlayer: 8, Player: 'bea' });
    expect(stored.SignedOut.read()).toBe('1');
    await session.begin({ ...player, IdLanguage: 0 });
    expect(stored.SignedOut.read()).toBeUndefined();
    expect(document.documentElement.lang).toBe('en');
  });

  it('never replaces a newer login', async () => {
    const { session, data } = await setUp();
    const start = session.start();
    data.changeDataUserSession({ IdPlayer: 8, Player: 'bea' });
    await start;
    expect(data.UserSession.value?.Player).toBe('bea');
  });

  it('takes nobody else’s password', async () => {
    const { session, data } = await setUp();
    stored.UserInfo.write({ IdPlayer: 8, Player: 'bea' });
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
    await session.begin({ IdPlayer: 8, Player: 'bea' });
    expect(data.CurrentLineSelectedList.value).toEqual([]);
  });

  it('lets a player who has just signed up back in by fingerprint', async () => {
    const { session, data } = await setUp();
    data.changeDataUserSession({ IdPlayer: 8, Player: 'bea', Password: 'own' });
    session.change({ FingerPrint: true });
    await session.end();
    expect(await session.resume()).toBe(true);
    expect(data.UserSession.value).toMatchObject({ Player: 'bea', Password: 'own' });
  });

  it('is over when its password is gone', async () => {
    const { session, data } = await setUp();
    await TestBed.inject(ProtectedStore).remove('session');
    await session.start();
    expect(data.UserSession.value).toBeNull();
  });
});
