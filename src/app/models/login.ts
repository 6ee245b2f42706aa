/** What the authorisation header of a request is made from. */
export interface AuthenticationDto {
  AccountName: string;
  Password?: string;
  /** Of a player whom an outside site brought. */
  Token?: string;
}

export interface LoginUserDto {
  /** The site id as text. */
  IdSite: string;
  IpAddress: string;
}

/** One attempt to log in, as the server keeps it. */
export interface PlayerLog {
  idPlayer?: number;
  /** The brand. */
  host: string;
  player?: string;
  idSite: number;
  loginFail: boolean;
  /** The typed password never goes into the log. */
  wrongPass: null;
  date: string;
}

export interface PlayerForgotPassDto {
  SiteId: number;
  /** The account name. Some brands ask for the e-mail address alone. */
  Player?: string;
  Email: string;
}
