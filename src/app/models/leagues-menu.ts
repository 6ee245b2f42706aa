export interface RequestGetLeaguesDto {
  IdPlayer?: number;
  /** Only for guests, like the language: the server knows the player's own. */
  Player?: string;
  IdLanguage?: number;
  WagerType: number;
  SiteId?: number;
}

/** A sport in the plain list of leagues. */
export interface SportLeaguesInfoModel {
  IdWebRow: number;
  Sport?: string;
  /** The icon's name under the configuration's `IconsPath`. */
  Img?: string;
  Leagues?: readonly ActiveLeaguesModel[];
}

export interface ActiveLeaguesModel {
  IdLeague: number;
  LeagueDescription?: string;
  /** May have blanks around it. */
  IdSport?: string;
  /** Always true when the player marks a favourite. */
  Show?: boolean;
  isFavorite?: boolean;
}

export interface FavoriteLeagueResponseDto {
  idLeague: number;
}

/** The menu of sports, regions and leagues. */
export interface MenuCatalogTreeRegionsDto {
  Sports?: readonly BasicSportDto[];
  MenuRegionTree?: readonly MenuRegionTreeDto[];
  /** The first child has the player's favourite leagues. */
  FavoriteList?: MenuRegionTreeDto;
  AllLeagues?: readonly ActiveLeaguesModel[];
}

export interface BasicSportDto {
  Id: number;
  /** The `Description` of the sport's node in the tree; may hold markup. */
  Name: string;
  /** An address. */
  Icon?: string;
  /** The label of a sport without an icon. */
  Description?: string;
}

/** A sport, and every region, country and group below it. */
export interface MenuRegionTreeDto {
  Id?: number;
  Description?: string;
  /** An address. */
  Icon?: string;
  Leagues?: readonly LeaguesIntegrationDto[] | null;
  Children?: readonly MenuRegionTreeDto[] | null;
}

export interface LeaguesIntegrationDto {
  LeagueId: number;
  LeagueRegionId?: number;
  Description?: string;
  ShortDescription?: string;
  isFavorite?: boolean;
}
