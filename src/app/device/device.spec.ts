import { TestBed } from '@angular/core/testing';
import { environment } from '../../environments/environment';
import { BiometricPrompt } from './biometric-prompt';
import { Cookies } from './cookies';
import { ProtectedStore } from './protected-store';
import { readManifest } from './self-update';

describe('The protected store', () => {
  it('keeps a secret in memory where the browser has no place for it', async () => {
    const store = TestBed.inject(ProtectedStore);
    await store.write('ana', 'secret');
    expect(await store.read('ana')).toBe('secret');
    expect(JSON.stringify(localStorage)).not.toContain('secret');
    await store.remove('ana');
    expect(await store.read('ana')).toBeUndefined();
  });
});

describe('The biometric prompt of a browser', () => {
  it('says no in the build of a real brand', async () => {
    const { Demo } = environment;
    Object.assign(environment, { Demo: false });
    const prompt = TestBed.inject(BiometricPrompt);
    expect(await prompt.isAvailable()).toBe(false);
    expect(await prompt.verify({ title: '', reason: '', accept: '', cancel: '' })).toBe(false);
    Object.assign(environment, { Demo });
  });
});

describe('The manifest of an update', () => {
  const address = 'https://apps.example/Apps/vesper/update.xml';
  const manifest = (version: string, url: string) =>
    `<update><version>${version}</version><url>${url}</url></update>`;

  it('names a version, and an app on its own server', () => {
    const url = 'https://apps.example/Apps/vesper/app.apk';
    expect(readManifest(manifest('21', 'app.apk'), address)).toEqual({ version: 21, url });
  });

  it.each([
    ['an app on another server', manifest('21', 'https://elsewhere.example/app.apk')],
    ['an app that is no address of a server', manifest('21', 'javascript:alert(1)')],
    ['no version', '<update><url>app.apk</url></update>'],
    ['a page of a proxy', '<html>Please log in'],
  ])('is refused with %s', (_case, text) => {
    expect(() => readManifest(text, address)).toThrow();
  });
});

it.each([
  ['site={"idCountry":"CR"}', '{"idCountry":"CR"}'],
  ['site=%7B%22a%22%3A1%7D', '{"a":1}'],
  ['site=100%', '100%'],
  ['othersite=1', undefined],
])('reads the cookie %s', (cookie, value) => {
  document.cookie = 'site=; max-age=0';
  document.cookie = cookie;
  expect(TestBed.inject(Cookies).read('site')).toBe(value);
});
