import { menuEntries, type MenuSituation } from './menu';

const everything: MenuSituation = {
  buttons: [],
  user: {
    Player: 'ann',
    EnableCasino: true,
    Products: [10, 25, 30, 32, 68, 77, 87, 15].map((Id) => ({ Id, CategoryId: Id === 15 ? 4 : 1 })),
  },
  access: {
    AccessCashier: true,
    AccessCasino: true,
    AccessLiveWager: true,
    AccessBonusPoints: true,
  },
  homeProduct: { idProduct: 71 },
  hasSports: true,
};
const button = (routeName: string, idProduct = 0) => ({
  routeName,
  idProduct,
  route: 'routes.x',
  translate: 'Generics.X',
});
const labels = (situation: Partial<MenuSituation>): string[] =>
  menuEntries({ ...everything, ...situation }).map(({ label }) => label.split('.')[1] ?? '');

const always = ['PlayerHistory', 'Settings', 'PlayerInfo', 'Updates', 'DefaultBetAmount', 'Logout'];

describe('the side menu', () => {
  const all = labels({});

  it('has every entry for a player who may use everything, and few for a guest', () => {
    expect(all).toHaveLength(20);
    const guest = { user: null, access: null, homeProduct: null, hasSports: undefined };
    expect(labels(guest)).toEqual(expect.arrayContaining(['Sports', 'OpenBets', ...always]));
    expect(labels(guest)).toHaveLength(8);
  });

  const user = everything.user ?? {};
  it.each<[string, Partial<MenuSituation>, string[]]>([
    ['on a button of the bar', { buttons: [button(' open bets ')] }, ['OpenBets']],
    ['whose product has a button', { buttons: [button('Poker', 68)] }, ['Trelliq']],
    ['of a casino closed to the player', { user: { ...user, EnableCasino: 0 } }, ['CasinoLobby']],
    [
      'of a casino whose lobby has nothing for the player',
      { user: { ...user, Products: [{ Id: 68, CategoryId: 4 }] } },
      ['eSports', 'CasinoLobby', 'DigitalSports', 'EuroSports', 'Horses', 'ZezazuZedar', 'Hipismo'],
    ],
    [
      'that the site grants nobody',
      { access: { AccessCasino: false } },
      ['CasinoLobby', 'LiveWager', 'Cashier', 'BonusPoints'],
    ],
    ['of sports', { hasSports: false }, ['Sports', 'LiveWager']],
    ['of another home product', { homeProduct: { idProduct: 5 } }, ['Fillopen', 'BonusPoints']],
  ])('leaves out what is %s', (_name, situation, missing) => {
    const left = labels(situation);
    expect(all.filter((label) => !left.includes(label))).toEqual(missing);
  });
});
