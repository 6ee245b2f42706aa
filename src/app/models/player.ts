/** The session user. After a refused login it holds `ApiStatusResult` alone. */
export interface PlayerDto {
  /** 0 is the site's guest. */
  IdPlayer?: number;
  /** The account name. */
  Player?: string;
  /** In memory and in the device's protected store only, like `Token`. */
  Password?: string;
  /** Of a player whom an outside site brought. */
  Token?: string;
  IdCall?: number;
  IdLanguage?: number;
  /** One letter: how the player reads odds. */
  LineStyle?: string;
  IdProfile?: number;
  IdAgent?: number;
  Agent?: string;
  IdCurrency?: number;
  Currency?: string;
  /** The theme of the racebook. */
  BLRTheme?: string;
  EnableCasino?: boolean | number;
  /** A key of the "routes" texts: the player's start page. */
  OptionInitDefault?: string;
  Products?: readonly PlayerProducts[];
  /** The status of a failed login; 401 is a wrong account or password. */
  ApiStatusResult?: number;
  RememberMe?: boolean;
  FingerPrint?: boolean;
}

/** A product that the player may use. */
export interface PlayerProducts {
  Id: number;
  /** 4 is a casino provider. */
  CategoryId?: number;
  Name?: string;
  ImageUrl?: string;
}

/** What a site grants its players. */
export interface AccessSite {
  AccessCashier?: boolean;
  AccessCasino?: boolean;
  AccessLiveWager?: boolean;
  AccessBonusPoints?: boolean;
}

/** Balances and preferences. */
export interface PlayerTransferDto {
  IdPlayer?: number;
  CurrentBalance?: number;
  /** What the player can still wager. */
  Available?: number;
  AmountAtRisk?: number;
  Currency?: string;
  FreePlay?: number;
  /** The largest absolute odds that free play may be used on. */
  FreePlayOddsLimit?: number;
  FreePlayMaxPayout?: number;
  LineStyle?: string;
  IdLanguage?: number;
  IdTimeZone?: number;
  PitcherDefault?: number;
}

/** Names the player whose data is wanted; each operation reads some of these. */
export interface RequestPlayerInfo {
  IdPlayer?: number;
  IdCall?: number;
  IdSport?: string;
}

/** Goes back with everything that was last read, and the changed preference in it. */
export interface RequestPlayerInfoDto {
  PlayerInfo: PlayerTransferDto;
}

export interface RequestUpdatePlayerPitcher {
  IdPlayer?: number;
  PlayerPitcher: number;
}

export interface RequestUpdatePlayerOptionInitDefault {
  IdPlayer?: number;
  /** A key of the "routes" texts. */
  Routedefault?: string;
}

export interface TimeZoneItem {
  IdTimeZone: number;
  TimeZoneDesc?: string;
}
