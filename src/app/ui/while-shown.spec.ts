import { Component, CUSTOM_ELEMENTS_SCHEMA } from '@angular/core';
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
  template: '<ion-router-outlet><section><app-inner /></section></ion-router-outlet>',
})
class Frame {}

describe('whileShown', () => {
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
    log.length = 0;
    const fixture = TestBed.createComponent(Frame);
    const root = fixture.nativeElement as HTMLElement;
    const places = { inner: root.querySelector('app-inner'), frame: root.querySelector('section') };
    for (const event of events) {
      const [place, step] = event.split(' ') as [keyof typeof places, string];
      places[place]?.dispatchEvent(new Event(`ionViewWill${step === 'enter' ? 'Enter' : 'Leave'}`));
    }
    expect(log.join(' ')).toBe(expected);

    fixture.destroy();
    const begins = log.filter((entry) => entry === 'begins');
    expect(log.filter((entry) => entry === 'ends')).toHaveLength(begins.length);
  });
});
