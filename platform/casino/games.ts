/*
 * Makes the whole catalogue of the casino once, when the module loads, and holds it in constants
 * that the lobby and the bonuses read. Each call of game takes the next number of a shared
 * counter, so ids depend on the order in which the calls below run. The games are laid out on
 * shelves, the shelves are flattened into allGames without repeats, and the lists of favourites
 * are looked up there by name. That chain fixes the order of the constants: none can move above
 * one that it reads.
 */
import { type CategoryDto, DeviceKind, type GameByDeviceDto } from '../../src/app/models/casino.ts';
import { Provider } from './providers.ts';

export interface CasinoGame {
  readonly id: number;
  readonly name: string;
  /** Below the pictures of products. What has no file there is drawn. */
  readonly picture: string;
  readonly provider: Provider;
  /**
   * One entry for each device, in the order of the seed; disabledVersion relies on that order, as
   * it takes the first.
   */
  readonly versions: readonly GameByDeviceDto[];
}

/**
 * What may differ from the usual game. Without a picture the game gets an address made from its
 * name, which sendDrawing can answer; without the rest it has two languages and runs on Desktop
 * and Any.
 */
interface Seed {
  readonly picture?: string;
  readonly languages?: readonly string[];
  readonly devices?: readonly DeviceKind[];
}

const { Any, Desktop, Iphone, Android, OtherMobile } = DeviceKind;
const computers = { devices: [Desktop] };

/**
 * Counts the calls of game. A game put in between raises the ids of all that are made after it,
 * and with them their version ids, so anything that stores ids from an earlier run would point to
 * other games.
 */
let games = 0;

function game(
  name: string,
  provider: Provider,
  { picture, languages = ['en', 'es'], devices = [Desktop, Any] }: Seed = {},
): CasinoGame {
  // The counter is raised before it is read, so the first game made, Paper Dragon, is 201 and
  // Tidal Sevens Deluxe is 202.
  const id = 200 + ++games;
  // Paper Dragon becomes paper-dragon. sendDrawing accepts only word characters and hyphens, so a
  // name with an apostrophe or an accent would get an address that it refuses.
  const slug = name.toLowerCase().replaceAll(' ', '-');
  // The device is the last figure of a version's id: device 3 of game 205 would be 2053. Ids stay
  // apart only while the device numbers have a single figure. A game without Any, such as Golden
  // Tram, has no version with the bare name.
  const versions = devices.map((DeviceId) => ({
    Id: id * 10 + DeviceId,
    DeviceId,
    // The client keeps one version of each name.
    Name: DeviceId === Any ? name : `${name} ${DeviceId}`,
    SourceId: slug,
    Languages: languages,
  }));
  return {
    id,
    name,
    picture: picture ? `games.svg#${picture}` : `${slug}.svg`,
    provider,
    versions,
  };
}

/**
 * For games that need nothing but a name: they take every default of game, and their ids follow
 * the order of the names.
 */
function gamesOf(provider: Provider, ...names: readonly string[]): readonly CasinoGame[] {
  return names.map((name) => game(name, provider));
}

/** The first of each list, then the second ones. */
function inTurn<T>(...lists: readonly (readonly T[])[]): readonly T[] {
  const longest = Math.max(...lists.map(({ length }) => length));
  // A slice past the end of a shorter list is empty, where an index would put undefined among the
  // games. Lists of three and one give a1, b1, a2, a3.
  return Array.from({ length: longest }, (_, place) =>
    lists.flatMap((list) => list.slice(place, place + 1)),
  ).flat();
}

/**
 * These four are made once and kept by name because shelves and bonuses share them. Calling game
 * again with the same name would make another game with an id of its own, which the Set in
 * allGames could not merge.
 */
const paperDragon = game('Paper Dragon', Provider.BlueLantern, { picture: 'dragon' });
const sevens = game('Tidal Sevens Deluxe', Provider.Northreel, { picture: 'sevens' });
const rails = game('Midnight Rails', Provider.Northreel, { picture: 'train' });
const bells = game('Grand Bells', Provider.Northreel, { picture: 'bells' });

/**
 * The lists are complete, ids included, before inTurn mixes them. So the ids run on within a
 * provider, not along the shelf: the first five games here are 205, 226, 247, 269 and 291, one of
 * each provider.
 */
const slots = inTurn(
  gamesOf(
    Provider.Northreel,
    'Teapot at Midnight',
    'Velvet Owls',
    'Rooftop Cactus',
    'Nine Copper Ducks',
    'Ghosts in Orbit',
    'Sunrise Balloon Club',
    'The Tidal Octopus',
    'Paper Robots',
    'Royal Snail Race',
    'Lemons and Thunder',
    'Whale in the Garden',
    'Key to the Summit',
    'A Hat for Winter',
    'Sugar Drums',
    'Desert Umbrella',
    'Frogs on Velvet',
    'The Winter Submarine',
    'Rooftop Pineapple',
    'Thunder Volcano',
    'Cake at Midnight',
    'Sailboats in Orbit',
  ),
  gamesOf(
    Provider.BlueLantern,
    'Crab on the Rooftop',
    'Midnight Mushrooms',
    'Rabbits of Winter',
    'Tulips for Orbit',
    'Royal Pepper',
    'Paper Whales',
    'The Copper Butterfly',
    'Velvet Melon',
    'Tidal Clock',
    'Bees and Sugar',
    'Rocket to the Summit',
    'Candle Forest',
    'Thunder Compass',
    'Planet in the Garden',
    'Acorns at Sunrise',
    'Paper Penguins',
    'The Garden Saucer',
    'Desert Submarine',
    'Midnight Frog',
    'Copper Pineapple',
    'Sugar Volcano',
  ),
  gamesOf(
    Provider.SaltLake,
    'Cats in Orbit',
    'The Desert Mask',
    'Donuts Royal',
    'Winter Windmill',
    'Owls of the Rooftops',
    'Tidal Stars',
    'Ladybird at Midnight',
    'Bear Summit',
    'Turtles on Sugar',
    'Garden Gems',
    'The Velvet Fish',
    'Balloons of Paper',
    'Chest in the Forest',
    'Thunder Clover',
    'Copper Keys',
    'Sunrise Cactus',
    'Saucer Summit',
    'Rooftop Penguins',
    'The Royal Cake',
    'Tidal Pineapple',
    'Winter Sailboat',
    'Frogs of the Forest',
  ),
  gamesOf(
    Provider.Tresor,
    'Velvet Coins',
    'The Garden Ghost',
    'Grapes at Midnight',
    'Tidal Anchor',
    'Rooftop Tulips',
    'Sugar Robot',
    'Winter Chest',
    'Compass for Orbit',
    'The Copper Horseshoe',
    'Paper Fish',
    'Royal Shells',
    'Rabbit and Thunder',
    'Forest Clock',
    'Ducks of the Desert',
    'Summit Candle',
    'Sunrise Drums',
    'Velvet Volcano',
    'Penguins at Sunrise',
    'Submarine Garden',
    'Thunder Sailboat',
    'The Midnight Saucer',
    'Copper Cake',
  ),
  gamesOf(
    Provider.Octave,
    'Octopus in Orbit',
    'Rooftop Rockets',
    'The Royal Lemon',
    'Umbrella Garden',
    'Tidal Donuts',
    'Snail at Midnight',
    'Velvet Butterfly',
    'Copper Cat',
    'Sugar Planets',
    'Masks of the Forest',
    'Winter Star',
    'Teapot and Thunder',
    'The Paper Ladybird',
    'Sunrise Bees',
    'Frog Summit',
    'Sugar Submarine',
    'Desert Pineapple',
    'Orbit Volcano',
    'Paper Cake',
    'Royal Penguins',
  ),
);

/**
 * The fields that are the same for every visitor. The games stay as CasinoGame under a lower-case
 * name, and categoriesOf turns them into Games, since the favourite marks differ by visitor.
 */
interface Shelf extends Pick<CategoryDto, 'Id' | 'Description' | 'IconClass' | 'ImageUrl'> {
  readonly games: readonly CasinoGame[];
}

/**
 * The order here is the order of the lobby. Descriptions are also the keys of the Spanish names in
 * lobby.ts, so one changed here alone would be shown untranslated. The Jackpots shelf takes every
 * fourth of the slots, places 0, 4, 8 and so on; as five providers take turns there, all five are
 * met.
 */
export const shelves: readonly Shelf[] = [
  {
    Id: 1,
    Description: 'Slots',
    IconClass: 'icon icon-casino',
    ImageUrl: 'slots.svg',
    games: [
      game('Nine Lanterns', Provider.BlueLantern, { picture: 'lanterns' }),
      game('Copper Canyon', Provider.SaltLake, { picture: 'canyon' }),
      game('Winter Fox', Provider.Octave, { picture: 'fox' }),
      game('Harbor Lights', Provider.Tresor, { picture: 'harbor', languages: ['en'] }),
      game('Golden Tram', Provider.Octave, {
        picture: 'tram',
        devices: [Desktop, Iphone, Android],
      }),
      sevens,
      game('Cinder Queen', Provider.Tresor, { picture: 'queen' }),
      game('Moon Harvest', Provider.SaltLake, { picture: 'harvest' }),
      paperDragon,
      game('Lucky Ferry', Provider.BlueLantern, { picture: 'ferry' }),
      game('Desert Comet', Provider.Octave, { picture: 'comet', devices: [OtherMobile] }),
      game('Night Orchard', Provider.Northreel, { picture: 'orchard', languages: ['en'] }),
      rails,
      game('Red Kite', Provider.Octave, { picture: 'kite' }),
      game('Quiet Engine', Provider.Octave, { devices: [OtherMobile] }),
      ...slots,
    ],
  },
  {
    Id: 2,
    Description: 'Table Games',
    IconClass: 'icon icon-cards',
    ImageUrl: 'tables.svg',
    games: [
      game('Salon Blackjack', Provider.LiveSalon, { picture: 'blackjack' }),
      game('Royal Roulette', Provider.LiveSalon, { picture: 'roulette' }),
      game('Stone Garden', Provider.Octave, { picture: 'garden' }),
      ...gamesOf(
        Provider.LiveSalon,
        'Velvet Blackjack',
        'Rooftop Roulette',
        'Midnight Baccarat',
        'The Sugar Wheel',
        'Forest Dice',
        'Winter Roulette',
        'Tidal Blackjack',
        'Copper Chips',
        'Garden Baccarat',
        'Wheel of the Summit',
        'Orbit Roulette',
        'Sunrise Blackjack',
        'Desert Dice',
        'Royal Baccarat',
        'Blackjack at Midnight',
        'Thunder Wheel',
        'Paper Roulette',
        'Sugar Dice',
        'Rooftop Baccarat',
        'Summit Blackjack',
        'Midnight Roulette',
        'Copper Baccarat',
      ),
    ],
  },
  {
    Id: 3,
    Description: 'Video Poker',
    IconClass: 'icon icon-props',
    ImageUrl: 'poker.svg',
    games: [
      game('Jacks on the River', Provider.Octave, computers),
      game('Double Deuces', Provider.Octave, computers),
    ],
  },
  {
    Id: 5,
    Description: 'Jackpots',
    IconClass: 'icon icon-star',
    ImageUrl: 'jackpots.svg',
    games: [
      bells,
      sevens,
      game('Summit Bell', Provider.Northreel),
      game('Seven Rivers', Provider.BlueLantern),
      game('The Long Shot', Provider.SaltLake),
      game('Lighthouse Gold', Provider.Tresor),
      game('Night Train Fortune', Provider.Octave),
      rails,
      ...slots.filter((_, place) => place % 4 === 0),
    ],
  },
  {
    Id: 17,
    Description: 'Virtual Sports',
    IconClass: 'icon icon-soccer',
    ImageUrl: 'virtual.svg',
    games: [
      game('Virtual Football Cup', Provider.Octave),
      game('Sunday Derby', Provider.Octave),
      game('Velodrome Sprint', Provider.Octave, { devices: [Desktop, Iphone, Android] }),
      game('Harbor Hounds', Provider.Octave),
    ],
  },
];

/**
 * The Set compares objects and keeps the first place of each, so Midnight Rails, on the shelves of
 * slots and jackpots, counts once, among the slots.
 */
export const allGames: readonly CasinoGame[] = [
  ...new Set(shelves.flatMap((shelf) => shelf.games)),
];

/**
 * Ids come in the order of allGames, not of the names given: in homeSelection Golden Tram precedes
 * Paper Dragon. A name that fits no game is dropped without an error, so a renamed game silently
 * leaves these lists.
 */
function idsOf(...names: readonly string[]): readonly number[] {
  return allGames.filter(({ name }) => names.includes(name)).map(({ id }) => id);
}

/** What most players like from the start. */
export const usualFavorites = idsOf(
  'Nine Lanterns',
  'Harbor Lights',
  'Paper Dragon',
  'Desert Comet',
  'Midnight Rails',
);

/** The favourites of the sites' guest: the home page of the lotto shows them to everybody. */
export const homeSelection = idsOf(
  'Nine Lanterns',
  'Winter Fox',
  'Paper Dragon',
  'Golden Tram',
  'Grand Bells',
  'Red Kite',
  'Royal Roulette',
  'Virtual Football Cup',
  'Seven Rivers',
);

/** A version that no player may open. */
export const disabledVersion = allGames.find(({ name }) => name === 'Quiet Engine')?.versions[0]
  ?.Id;

/** The games that the bonuses can be played on. */
export const bonusGames = {
  cash: { Slots: [sevens, rails], Jackpots: [bells] },
  rounds: { Slots: [paperDragon] },
} as const;
