import { casinoProviders } from './player-products';

it('knows the providers that the casino’s lobby has for a player', () => {
  const Products = [8, 14, 57, 25, 68, 15].map((Id) => ({ Id, CategoryId: Id === 8 ? 1 : 4 }));
  expect(casinoProviders({ Products }).map(({ Id }) => Id)).toEqual([57, 15]);
  expect(casinoProviders({})).toEqual([]);
});
