/*
 * Checks which versions of a game `playable` keeps, one rule to a row, and that the rest of the
 * game comes through.
 */
import type { GameByDeviceDto } from '../../../models/casino';
import { playable } from './playable';

const version = (Id: number, DeviceId: 1 | 2 | 3 | 4 | 5, Name = `v${Id}`): GameByDeviceDto => ({
  Id,
  DeviceId,
  Name,
  SourceId: 'fox',
});

it.each([
  ['none for computers', [version(1, 1), version(2, 5)], [2]],
  ['a disabled one for other phones is gone', [version(4, 4), version(9, 4)], [4]],
  ['a disabled one for the usual phones stays', [version(9, 3)], [9]],
  ['the last one of each name', [version(1, 2, 'a'), version(2, 3), version(3, 5, 'a')], [2, 3]],
  ['none without a source', [{ ...version(1, 3), SourceId: 0 }, version(2, 3)], [2]],
])('A game keeps its versions: %s', (_case, GamesByDevice, kept) => {
  const game = { Id: 1, ProductId: 15, BonusInfo: { BonusTypeId: 1 }, GamesByDevice };
  // Version 9 is disabled in every row, so the device kind decides: with kind 4 it goes, with kind
  // 3 it stays.
  const [found] = playable([game], [{ idGameDevice: 9 }]);
  expect(found?.GamesByDevice?.map(({ Id }) => Id)).toEqual(kept);
  // `toBe` asks for the very same object, not an equal copy.
  expect(found?.BonusInfo).toBe(game.BonusInfo);
});
