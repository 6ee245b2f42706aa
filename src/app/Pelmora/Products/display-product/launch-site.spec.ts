import { launchSite, type Manner } from './launch-site';

const lobby = 'https://lobby.example/?t=a+b';
const Url = btoa(lobby);
const ErrorLoadProductUrl = 'https://closed.example/';
const home = '&homeUrl=https://client.example';

describe('A product opens', () => {
  const open = (product: number, answer: object, manner: Manner = {}, config = {}) =>
    launchSite(product, answer, config, manner, 'client.example');
  const granted = { ErrorCode: 0, Url };

  it.each([
    ['in the frame', 68, {}, { address: lobby, loadsTwice: false }],
    ['with its way home', 34, {}, { address: lobby + home, loadsTwice: false }],
    ['twice', 8, {}, { address: lobby, loadsTwice: true }],
    ['beside the client', 27, {}, { address: lobby, loadsTwice: false, opens: 'beside' }],
    [
      'beside it where its route says so',
      5,
      { LoadInOtherWindow: true },
      { address: lobby + home, loadsTwice: false, opens: 'beside' },
    ],
    [
      'in place of the client before all else',
      27,
      { ChangeUrlSite: true, LoadInOtherWindow: true },
      { address: lobby, loadsTwice: false, opens: 'instead' },
    ],
  ])('%s', (_case, product, manner, site) => {
    expect(open(product, granted, manner)).toEqual(site);
  });

  it.each([
    ['a refusal that names one', { ErrorCode: -1, Url }, undefined],
    ['an answer without a code', { Url }, undefined],
    ['no address', { ErrorCode: 0 }, undefined],
    ['one that can’t be read', { ErrorCode: 0, Url: '%' }, ErrorLoadProductUrl],
    ['one that would run', { ErrorCode: 0, Url: btoa('javascript:alert(1)') }, ErrorLoadProductUrl],
  ])('not at the address of %s', (_case, answer, address) => {
    expect(open(68, answer, {}, { ErrorLoadProductUrl }).address).toBe(address);
    expect(open(68, answer).address).toBeUndefined();
  });
});
