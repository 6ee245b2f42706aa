import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { OtherWindow } from '../../../device/other-window';
import { Redirect } from './redirect';

const opened: string[] = [];
let isAllowed = true;

@Component({ template: '' })
class Page {
  readonly redirect = new Redirect({ target: '_blank', pace: 6000 });
}

function openPage() {
  const open = (address: string): boolean => !!opened.push(address) && isAllowed;
  const providers = [provideTranslateService(), { provide: OtherWindow, useValue: { open } }];
  TestBed.configureTestingModule({ providers });
  const page = TestBed.createComponent(Page);
  return { page, redirect: page.componentInstance.redirect };
}

beforeEach(() => {
  opened.length = 0;
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

it.each([true, false])('opens the latest page once; the browser lets it: %s', (allowed) => {
  isAllowed = allowed;
  const { redirect } = openPage();
  redirect.start('https://pay.example/1');
  vi.advanceTimersByTime(18_000);
  expect(redirect.CountNumber()).toBe(1);
  redirect.start('https://pay.example/2');
  vi.advanceTimersByTime(23_999);
  expect(opened).toEqual([]);
  vi.advanceTimersByTime(60_000);
  expect(opened).toEqual(['https://pay.example/2']);
  // The player still needs the link to a page that was refused.
  expect(redirect.isAhead()).toBe(!allowed);
});

it('opens nothing once the player has left, and nothing that is no web page', () => {
  const { page, redirect } = openPage();
  redirect.start('javascript:alert(1)');
  expect(redirect.address()).toBe('');
  vi.advanceTimersByTime(60_000);
  redirect.start('https://pay.example/1');
  page.destroy();
  vi.advanceTimersByTime(60_000);
  expect(opened).toEqual([]);
});
