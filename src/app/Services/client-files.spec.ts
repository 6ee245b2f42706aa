import { Location } from '@angular/common';
import { DOCUMENT, Injector } from '@angular/core';
import { ClientFiles } from './client-files';
import { Session } from './session';

const usual = { isServed: true, isLasting: true, isBusy: false };

it.each([
  { case: 'a lost file', reloads: 1 },
  { case: 'no server', isServed: false, reloads: 0 },
  { case: 'a player whom nobody would remember', isLasting: false, reloads: 0 },
  { case: 'money that is moving', isBusy: true, reloads: 0 },
])('loads the client anew where that helps and harms nobody: $case', async (terms) => {
  const { isServed, isLasting, isBusy } = { ...usual, ...terms };
  vi.spyOn(window, 'fetch').mockImplementation(() =>
    isServed ? Promise.resolve(new Response()) : Promise.reject(new TypeError()),
  );
  const askFirst = (leaving: Event): void => leaving.preventDefault();
  if (isBusy) addEventListener('beforeunload', askFirst);
  const reload = vi.fn();
  const page = { baseURI: '/', body: {}, location: { reload } };
  const files = Injector.create({
    providers: [
      { provide: DOCUMENT, useValue: page },
      { provide: Location, useValue: {} },
      { provide: Session, useValue: { isLasting: () => Promise.resolve(isLasting) } },
      { provide: ClientFiles },
    ],
  }).get(ClientFiles);

  void files.startAnew();
  await new Promise((end) => setTimeout(end, 20));
  removeEventListener('beforeunload', askFirst);
  vi.restoreAllMocks();
  expect(reload).toHaveBeenCalledTimes(terms.reloads);
});
