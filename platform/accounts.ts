import type { PlayerInfoDetailsDto } from '../src/app/models/player-details.ts';
import type { PlayerDto, PlayerProducts } from '../src/app/models/player.ts';
import { ProductEnum } from '../src/app/models/product.ts';
import type { QuickSignUpDto } from '../src/app/models/signup.ts';
import type { DefaultBetAmount } from '../src/app/models/wager.ts';
import { usualFavorites } from './casino/games.ts';
import { providers } from './casino/providers.ts';
import { everyProduct } from './products/products.ts';
import type { Wager } from './sportsbook/wager.ts';

/** A deposit, a withdrawal or another movement that no wager made. */
export interface Movement {
  readonly at: Date;
  readonly title: string;
  readonly amount: number;
  readonly isFreePlay?: boolean;
}

export interface Account {
  readonly id: number;
  readonly name: string;
  password: string;
  /** What the account is worth, with what is at risk. */
  balance: number;
  freePlay: number;
  points: number;
  idLanguage: number;
  lineStyle: string;
  idTimeZone: number;
  pitcherDefault: number;
  startRoute: string;
  /** The number of their identity document, once they have told it. */
  document?: string;
  details: PlayerInfoDetailsDto;
  defaultAmounts: readonly DefaultBetAmount[];
  readonly favoriteLeagues: Set<number>;
  readonly favoriteGames: Set<number>;
  readonly wagers: Wager[];
  readonly movements: Movement[];
}

/** Only the first two have played before. */
type Seed = Pick<Account, 'name' | 'password' | 'balance' | 'idLanguage' | 'lineStyle'> & {
  readonly person: readonly [string, string];
  /** Who has told the house no country yet. */
  readonly hasNoCountry?: boolean;
};

const seeds: readonly Seed[] = [
  {
    name: 'mdelgado81',
    password: 'halfpoint',
    balance: 1448,
    idLanguage: 0,
    lineStyle: 'E',
    person: ['Marcos', 'Delgado'],
  },
  {
    name: 'lsolano',
    password: 'mediopunto',
    balance: 60500,
    idLanguage: 1,
    lineStyle: 'D',
    person: ['Lucía', 'Solano'],
  },
  {
    name: 'tpark',
    password: 'pickem',
    balance: 12.5,
    idLanguage: 0,
    lineStyle: 'F',
    person: ['Theo', 'Park'],
    hasNoCountry: true,
  },
  {
    name: 'cquispe',
    password: 'mediotiempo',
    balance: 320,
    idLanguage: 1,
    lineStyle: 'D',
    person: ['Carmen', 'Quispe'],
  },
];

const preferences = {
  idTimeZone: 1,
  pitcherDefault: 0,
  startRoute: 'routes.mainBetslip',
  defaultAmounts: [10, 25, 50, 100, 0].map((amount) => ({ amount, active: true })),
};

export function openAccounts(): Account[] {
  return seeds.map((seed, index) => openAccount(seed, 7001 + index));
}

function openAccount(
  { person: [Name, LastName], hasNoCountry, ...seed }: Seed,
  id: number,
): Account {
  return {
    ...seed,
    id,
    freePlay: 25,
    points: 500,
    ...preferences,
    details: {
      Name,
      LastName,
      LastName2: '',
      Email: `${seed.name}@example.com`,
      Phone: '555 0142',
      DateOfBirth: '1981-05-07T00:00:00',
      ...(!hasNoCountry && {
        Country: { Country: 'United States', CountryCode: 'US' },
        State: { State: 'Colorado' },
      }),
      City: 'Wolverton',
      Zip: '80203',
      Address1: '14 Foundry Street',
    },
    favoriteLeagues: new Set([11]),
    favoriteGames: new Set(usualFavorites),
    wagers: [],
    movements: [],
  };
}

/** The account of somebody who has just signed up, with a little to begin with. */
export function newAccount(id: number, name: string, request: QuickSignUpDto): Account {
  return {
    id,
    name,
    password: request.Password ?? '',
    balance: 0,
    freePlay: 10,
    points: 0,
    idLanguage: request.Language === 'es' ? 1 : 0,
    lineStyle: 'E',
    ...preferences,
    details: {
      Name: request.FirstName,
      LastName: request.LastName,
      Email: request.Email,
      Phone: request.PhoneNumber,
      DateOfBirth: request.DateBirth,
      Country: {
        Country: request.Country?.country,
        CountryCode: request.Country?.idCountry,
      },
      State: { State: request.State?.state },
      City: request.City,
    },
    favoriteLeagues: new Set(),
    favoriteGames: new Set(),
    wagers: [],
    movements: [],
  };
}

/** What most players may use, beside the casino's providers. */
const usual: readonly PlayerProducts[] = [5, 8, 10, 16, 17, 23, 30, 31, 32, 37, 71].map((Id) => ({
  Id,
  CategoryId: 1,
}));
/** Who has others. */
const unusual: Readonly<Record<string, readonly PlayerProducts[]>> = {
  lsolano: [
    ...everyProduct,
    ...usual.filter(({ Id }) => !everyProduct.some((one) => one.Id === Id)),
  ],
  // No e-sports.
  tpark: usual.filter(({ Id }) => Id !== ProductEnum.ESports),
};

/** The account as a login tells it: the password in base64. */
export function sessionUser(account: Account): PlayerDto {
  return {
    IdPlayer: account.id,
    Player: account.name,
    Password: Buffer.from(account.password, 'latin1').toString('base64'),
    IdCall: 90_000 + account.id,
    IdLanguage: account.idLanguage,
    LineStyle: account.lineStyle,
    IdProfile: 5,
    IdAgent: 12,
    Agent: 'HOUSE',
    IdCurrency: 1,
    Currency: 'USD',
    BLRTheme: 'dark',
    EnableCasino: true,
    OptionInitDefault: account.startRoute,
    Products: [...providers, ...(unusual[account.name] ?? usual)],
  };
}

export function playsESports(account: Account): boolean {
  return !!sessionUser(account).Products?.some(({ Id }) => Id === ProductEnum.ESports);
}

/** Lets the player in without a password: an outside site writes it into its links. */
export function outsideToken({ id }: Pick<Account, 'id'>): string {
  return `outside-${id}`;
}

/**
 * The account that the text of an Authorization header belongs to: name and password, which the
 * player's outside token may follow, or the token alone.
 */
export function findAccount(
  accounts: readonly Account[],
  credentials: string | undefined,
): Account | undefined {
  if (!credentials) return undefined;
  return accounts.find(
    ({ id, name, password }) =>
      credentials === `${name}:${password}` ||
      credentials.startsWith(`${name}:${password}:`) ||
      credentials === `${name}:-1:${outsideToken({ id })}`,
  );
}
