import { Component, CUSTOM_ELEMENTS_SCHEMA, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { whileShown } from './while-shown';

const log: string[] = [];

@Component({ selector: 'app-inner', template: '' })
class Inner {
  constructor() {
    whileShown((visit) => {
      log.push('begins');
      visit.add(() => log.push('ends'));
    });
  }
}

@Component({
  imports: [Inner],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `<ion-router-outlet
    ><section>
      <ion-router-outlet><app-inner /></ion-router-outlet></section
  ></ion-router-outlet>`,
})
class Frame {}

@Component({
  imports: [Inner],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `<ion-router-outlet
    ><section class="ion-page">
      @if (isOpen()) {
        <p><app-inner /></p>
      }</section
  ></ion-router-outlet>`,
})
class PageWithPart {
  readonly isOpen = signal(false);
}

const tell = (place: Element | null, step: string | undefined): void => {
  place?.dispatchEvent(new Event(`ionViewWill${step === 'enter' ? 'Enter' : 'Leave'}`));
};

describe('whileShown', () => {
  beforeEach(() => log.splice(0));

  it.each([
    ['its own events', ['inner enter', 'inner leave', 'inner enter'], 'begins ends begins'],
    ['the frame’s', ['inner enter', 'frame leave', 'frame enter'], 'begins ends begins'],
    ['a first entry that the frame makes last', ['inner enter', 'frame enter'], 'begins'],
    [
      'a frame that comes back with another page',
      ['inner enter', 'frame leave', 'inner leave', 'frame enter'],
      'begins ends',
    ],
  ])('follows %s', (_name, events, expected) => {
    const fixture = TestBed.createComponent(Frame);
    fixture.detectChanges();
    const root = fixture.nativeElement as HTMLElement;
    const places = { inner: root.querySelector('app-inner'), frame: root.querySelector('section') };
    for (const event of events) {
      const [place, step] = event.split(' ') as [keyof typeof places, string];
      tell(places[place], step);
    }
    expect(log.join(' ')).toBe(expected);

    fixture.destroy();
    const begins = log.filter((entry) => entry === 'begins');
    expect(log.filter((entry) => entry === 'ends')).toHaveLength(begins.length);
  });

  it.each([
    ['on a page that is shown', '', 'begins ends begins ends'],
    ['before its page is', 'ion-page-invisible', 'begins ends'],
  ])('begins with a part that opens %s', async (_name, state, expected) => {
    const fixture = TestBed.createComponent(PageWithPart);
    const page = (fixture.nativeElement as HTMLElement).querySelector('section');
    if (state) page?.classList.add(state);
    fixture.componentInstance.isOpen.set(true);
    await fixture.whenStable();
    tell(page, 'leave');
    tell(page, 'enter');
    fixture.componentInstance.isOpen.set(false);
    await fixture.whenStable();
    expect(log.join(' ')).toBe(expected);
  });
});
