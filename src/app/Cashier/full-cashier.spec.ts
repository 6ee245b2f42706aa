/*
 * Checks the three outcomes of building the link: with access, without it, and with a token that
 * base64 can't take. The two addresses in `place` differ so that a test shows which was used: the
 * host's with access, the configuration's without.
 */
import { fullCashierLink } from './full-cashier';

describe('The link to the full cashier', () => {
  const place = {
    config: { CashierUrl: 'https://cashier.example/?player=', DefaultHostName: '', WebConfig: [] },
    host: { CashierUrl: 'https://cashier.example/in', IdSite: '101', Name: 'vesper' },
  };
  const user = { Player: 'ana' };
  // The token puts a slash into the base64 ('T~?' becomes 'VH4/'), so the link has to survive
  // encoding and reading back.
  const granted = {
    IsSuccess: true,
    Id: 4,
    IdCustomer: 7,
    IsAgent: false,
    IdSite: 101,
    Token: 'T~?>',
    Ip: '10.0.0.6',
  };

  it('lets the player in whom the server granted access', () => {
    const link = new URL(fullCashierLink(place, user, granted));
    expect(link.origin + link.pathname).toBe('https://cashier.example/in');
    expect(atob(link.searchParams.get('access') ?? '')).toBe('4:7:ana:false:101:T~?>:10.0.0.6');
  });

  it('is missing for a token that it can’t carry', () => {
    expect(fullCashierLink(place, user, { ...granted, Token: 'T€1' })).toBe('');
  });

  it.each([undefined, null, {}, { ...granted, IsSuccess: false }])(
    'names everybody else alone: %j',
    (access) => {
      const link = 'https://cashier.example/?player=ana&idSite=101';
      expect(fullCashierLink(place, user, access)).toBe(link);
    },
  );
});
