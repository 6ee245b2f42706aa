/** A provider outside the cashier, whom the player pays by themselves. */
export interface FastChargeInformationDto {
  DisplayName?: string;
  /** The address of its logo. */
  ImageUrl?: string;
  /** Both hold markup. */
  Description?: string;
  Description2?: string;
  Account?: readonly FastChargeAccountsInformationDto[];
}

export interface FastChargeAccountsInformationDto {
  Account?: string;
  /** For a camera; empty where there is no code. */
  QrInformation?: string;
}
