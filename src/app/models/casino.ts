/** The categories that the lobby treats apart; the other ids are kinds of games. */
export const CasinoCategory = {
  Providers: 4,
  Favorites: 10,
  Bonuses: 11,
  VirtualSports: 17,
} as const;

export const DeviceKind = { Desktop: 1, Iphone: 2, Android: 3, OtherMobile: 4, Any: 5 } as const;
export type DeviceKind = (typeof DeviceKind)[keyof typeof DeviceKind];

export interface RequestGamesCategory {
  /** 0 is every product, and goes with a `DeviceId` of 0. */
  ProductId: number;
  CategoryId: number;
  DeviceId: DeviceKind | 0;
  /** The answer includes the player's favourites. */
  FavoriteCategory: boolean;
  /** The answer includes the bonuses. */
  BonusCategory: boolean;
}

export interface CategoryDto {
  Id: number;
  Description?: string;
  IconClass?: string;
  /** A name under the configuration's `ImgServerPath`, like a game's. */
  ImageUrl?: string;
  Games?: readonly GameDto[];
  Hidden?: boolean;
}

export interface GameDto {
  Id: number;
  Name?: string;
  ImageUrl?: string;
  /** The provider. */
  ProductId: number;
  LastModificationDate?: string;
  FreeRoundsEnabled?: boolean;
  IsFavorite?: boolean;
  IsNew?: boolean;
  /** The bonus that the game is played on. */
  BonusInfo?: BonusInfoDto;
  GamesByDevice?: readonly GameByDeviceDto[];
}

/** The version of a game for one kind of device. */
export interface GameByDeviceDto {
  Id: number;
  DeviceId: DeviceKind;
  Name?: string;
  /** The game's id at its provider; without it the version can't be opened. */
  SourceId?: string | number;
  /** Codes such as "en". */
  Languages?: readonly string[];
}

export interface BonusInfoDto {
  /** 1 cash, 2 free rounds. */
  BonusTypeId: number;
  /** The bonus's id at its provider. */
  ExternalBonusId?: string | number;
}

export interface DisabledCasinoGamesResult {
  /** The `Id` of a `GameByDeviceDto`. */
  idGameDevice: number;
}

export interface CasinoInfoModel {
  Currency?: string;
  DailyBalance?: number;
  DailyMaxWin?: number;
  DailyMaxLoss?: number;
  WeeklyBalance?: number;
  WeeklyMaxWin?: number;
  WeeklyMaxLoss?: number;
}
