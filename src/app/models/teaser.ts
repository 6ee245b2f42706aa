/** Asks which teasers the player may choose for so many teams. */
export interface TeaserWagerTypesModel {
  IdProfile?: number;
  WagerType: number;
  /** Picks and open spots together. */
  NumTeams: number;
}

export interface TeaserWagerTypeDto {
  IdWagerType: number;
  /** May hold markup. */
  Description?: string;
}

/** A teaser of the player's profile, with the points that it moves a spread or a total. */
export interface TeaserProfileInfoDto {
  IdWagerType: number;
  /** Teams in it. */
  TeaserSize?: number;
  MaxOpenSpots?: number;
  NFLSide?: number;
  NFLTotal?: number;
  NBASide?: number;
  NBATotal?: number;
  CBBSide?: number;
  CBBTotal?: number;
  CFBSide?: number;
  CFBTotal?: number;
}

export interface TeaserGroupBySite {
  TeaserProfiles?: readonly TeaserProfileInfoDto[];
}
