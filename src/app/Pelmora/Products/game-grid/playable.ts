import {
  DeviceKind,
  type DisabledCasinoGamesResult,
  type GameByDeviceDto,
  type GameDto,
} from '../../../models/casino';

const phones: readonly DeviceKind[] = [DeviceKind.Iphone, DeviceKind.Android, DeviceKind.Any];

/** The games with the versions that a phone could open. One that has none left stays, without a tile. */
export function playable(
  games: readonly GameDto[],
  disabled: readonly DisabledCasinoGamesResult[],
): readonly GameDto[] {
  const isOff = new Set(disabled.map(({ idGameDevice }) => idGameDevice));
  // Only versions for other phones are ever taken away.
  const mayOpen = ({ DeviceId, Id }: GameByDeviceDto): boolean =>
    phones.includes(DeviceId) || (DeviceId === DeviceKind.OtherMobile && !isOff.has(Id));
  return games.map((game) => ({
    ...game,
    GamesByDevice: lastOfEachName((game.GamesByDevice ?? []).filter(mayOpen)).filter(
      ({ SourceId }) => SourceId && SourceId !== '0',
    ),
  }));
}

function lastOfEachName(versions: readonly GameByDeviceDto[]): readonly GameByDeviceDto[] {
  return versions.filter(
    ({ Name }, place) => !versions.slice(place + 1).some((later) => later.Name === Name),
  );
}
