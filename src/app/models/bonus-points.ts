export interface PlayerRedeemPointsDto {
  /** As the player typed it: digits. */
  Amount: string;
  IdSite: number;
}
