import { TestBed } from '@angular/core/testing';
import { environment } from '../../environments/environment';
import { ScriptLoaderService } from './script-loader.service';

describe('ScriptLoaderService', () => {
  const configured = { ...environment };
  let service: ScriptLoaderService;

  beforeEach(() => {
    const Scripts = {
      RecaptchaV3: 'https://captcha.example/v3.js',
      BetGamesTv: 'https://games.example/client.js',
      LicenseCuracaoSite_7: 'https://seal.example/?site=',
    };
    Object.assign(environment, { Scripts, NsoftOrigin: 'https://sports.example' });
    service = TestBed.inject(ScriptLoaderService);
  });

  afterEach(() => {
    Object.assign(environment, configured);
    document.head.querySelectorAll('script').forEach((element) => element.remove());
  });

  const scripts = (): HTMLScriptElement[] => [...document.head.querySelectorAll('script')];
  const answer = (type: 'load' | 'error'): void =>
    scripts().forEach((element) => element.dispatchEvent(new Event(type)));

  it('adds a script once, however often and early it is asked for', async () => {
    const first = service.LoadScript(['ZezazuZedar']);
    const second = service.LoadScript(['ZezazuZedar']);
    expect(scripts().map(({ id }) => id)).toEqual(['ZezazuZedar']);
    answer('load');
    const loaded = { script: 'ZezazuZedar', loaded: true, status: 'Loaded' };
    expect(await Promise.all([first, second])).toEqual([[loaded], [loaded]]);

    expect(await service.LoadScript(['ZezazuZedar'])).toEqual([
      { ...loaded, status: 'Already Loaded' },
    ]);
    expect(scripts()).toHaveLength(1);
  });

  it('tries again after a failure', async () => {
    const failed = service.GetScript('ZezazuZedar');
    answer('error');
    expect(await failed).toMatchObject({ loaded: false, status: 'Loaded' });

    const retried = service.GetScript('ZezazuZedar');
    expect(scripts()).toHaveLength(1);
    answer('load');
    expect(await retried).toMatchObject({ loaded: true, status: 'Loaded' });
  });

  it('builds the address of each script', () => {
    void service.LoadScript(['RecaptchaV3', 'LicenseCuracaoSite_7'], 'key');
    void service.LoadScript(['BetGamesTv', 'Nsoft']);
    expect(scripts().map((element) => element.getAttribute('src'))).toEqual([
      'https://captcha.example/v3.js?render=key',
      'https://seal.example/?site=key',
      expect.stringMatching(/^https:\/\/games\.example\/client\.js\?ts=\d{13}$/),
      './../../assets/js/Pelmora/Nsoft.js?origin=https%3A%2F%2Fsports.example',
    ]);
  });

  it('reports a script without an address as not loaded, and fails for an unknown one', async () => {
    expect(await service.LoadScript([])).toEqual([]);
    expect(await service.LoadScript(['GProCSid'])).toEqual([
      { script: 'GProCSid', loaded: false, status: 'Loaded' },
    ]);
    await expect(service.LoadScript(['constructor'])).rejects.toThrow('constructor');
    expect(scripts()).toEqual([]);
  });
});
