import type { PlayerDto } from '../../models/player';
import type { ConfigSite, WebConfigDto } from '../../models/site-config';
import { settingsFor } from './casino-bet-games-tv/settings';
import {
  digitalSportsAddress,
  liveWagerAddress,
  platinumAddress,
  racebookAddress,
} from './site-addresses';

const at = 'https://sites.example';
const config = {
  LiveWagerUrl: `${at}/live`,
  RacebookUrl: `${at}/horses`,
  DigitalSportUrl: `${at}/props?user=`,
  PlatinumUrl: `${at}/casino?user=`,
} as ConfigSite;
const host: WebConfigDto = { Name: 'vesper', IdSite: '101', DigitalSportTheme: 'dark' };
const player: PlayerDto = {
  IdPlayer: 7001,
  Player: 'ana b',
  Password: 'a&b+c%',
  Agent: 'HOUSE&CO',
  IdCurrency: 4,
  Currency: 'v ef',
};

describe('the address of', () => {
  const start = 'customerId=ana%20b&tstamp=17&hash=%2Bx%2Fy%3D&platform=kvp&idPlayer=7001';
  const rows: readonly (readonly [string, string | undefined, string | undefined])[] = [
    [
      'live wager, with the skin of its site',
      liveWagerAddress(config, host, player, '+x/y=^17'),
      `${at}/live?${start}&skin=vesper`,
    ],
    [
      'live wager, with a gold theme as well',
      liveWagerAddress(config, { ...host, LiveWagerGoldTheme: 'gold' }, player, '+x/y=^17'),
      `${at}/live?${start}&skin=gold&skin=vesper`,
    ],
    [
      'live wager, without a time: nobody is let in',
      liveWagerAddress(config, host, player, 'x'),
      undefined,
    ],
    [
      'the racebook, for a player without a theme',
      racebookAddress(config, player),
      `${at}/horses?siteid=Tolo&DSSWP=ana%20b&NGL=a%26b%2Bc%25&XFP=`,
    ],
    [
      'digital sports',
      digitalSportsAddress(config, host, player, 'es'),
      `${at}/props?user=ana%20b&password=a%26b%2Bc%25&theme=dark&language=es-es`,
    ],
    [
      'digital sports, with a currency by its younger code',
      digitalSportsAddress(config, host, player, 'en', player.Currency),
      `${at}/props?user=ana%20b&password=a%26b%2Bc%25&theme=dark&language=en-en&currency=VES`,
    ],
    [
      'Platinum, whose passwords are in capitals',
      platinumAddress(config, player),
      `${at}/casino?user=ana%20b&password=A%26B%2BC%25&agentID=HOUSE%26CO&CurrencyID=4`,
    ],
    [
      'Platinum, for a player without a password',
      platinumAddress(config, { ...player, Password: undefined }),
      undefined,
    ],
    ['a site that the brand lacks', platinumAddress({} as ConfigSite, player), undefined],
  ];
  it.each(rows)('%s', (_, address, expected) => expect(address).toBe(expected));
});

describe('the studio of the live games', () => {
  const rows = [
    [18, -330, 'zh', '5.5'],
    [23, 180, 'en', '-3'],
    [undefined, 0, 'en', '0'],
  ] as const;
  it.each(rows)(
    'knows language %s, and a clock %s minutes behind',
    (IdLanguage, offset, ...told) => {
      const settings = settingsFor({ IdLanguage }, 'https://tv.example-#-us-#-tok', offset);
      expect(settings).toEqual([
        ['server', 'https://tv.example'],
        ['partner', 'us'],
        ['token', 'tok'],
        ['language', told[0]],
        ['timezone', told[1]],
      ]);
    },
  );

  it('is told nothing where the launch brought no values', () =>
    expect(settingsFor({}, 'sorry', 0)).toBeUndefined());
});
