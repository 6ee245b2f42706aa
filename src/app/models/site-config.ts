/** Where the servers and outside products of a brand live, and what its client is told to do. */
export interface ConfigSite {
  /** The brand that this client runs as. Empty: the brand's web pages name it. */
  DefaultHostName: string;
  WebConfig: readonly WebConfigDto[];

  // Servers: addresses end with "/" where a path follows.
  WebApiUrl?: string;
  webApiToloCore?: string;
  CashierApiUrl?: string;
  CashierUrl?: string;
  LocationServiceUrl?: string;
  apiLocation?: readonly LocationServiceEntry[];

  ImgServerPath?: string;
  ImgServerCashierPath?: string;
  IconsPath?: string;
  DefaultTeamImage?: string;

  RealTimeESportsUrl?: string;
  RealTimeESportsHubName?: string;
  /** Milliseconds between knowing a launch address and showing it. */
  TimeDelayCasino?: number;

  // Product ids
  CasionoBetSoftId?: number;
  CasinoNucleusId?: number;
  CasinoConceptId?: number;
  PatagoniaId?: number;
  CasinoEndorphinaId?: number;
  XpressGamingId?: number;
  VIGId?: number;
  BetGamesId?: number;
  VenHorsesId?: number;
  VenAmericanosId?: number;

  // Products and payments
  BetSoftUrl?: string;
  BetSoftUrlCashBonus?: string;
  BetSoftUrlRoundsBonus?: string;
  NucleusUrl?: string;
  NucleusUrlCashBonus?: string;
  NucleusUrlRoundsBonus?: string;
  ConceptUrl?: string;
  PatagoniaUrl?: string;
  PlatinumUrl?: string;
  LiveDealerUrl?: string;
  EvolutionGamingUrl?: string;
  LiveWagerUrl?: string;
  RacebookUrl?: string;
  BetConnectionSportsUrl?: string;
  DigitalSportUrl?: string;
  DigitalSportWidgetUrl?: string;
  VirtualSports?: string;
  VirtualSportsNFL?: string;
  /** Opened when a granted launch names no address. */
  ErrorLoadProductUrl?: string;
  /** Public key for the provider's card form. */
  MercadoPagoAccess?: string;

  /** Only the lotto, virtual-sports and one payment page send this one; others take the host's. */
  IdSite?: string;
}

export interface LocationServiceEntry {
  /** The request address up to its token. */
  apiUrl: string;
  apiToken: string;
}

/** The settings of one host, which is one brand. */
export interface WebConfigDto {
  Name: string;
  /** Digits: some requests send it as text, most as a number. */
  IdSite: string;
  Language?: string;
  /** A key of the "routes" texts: where a login leads. */
  BackEndLandingPage?: string;
  /** The layout of the casino lobby: 1, 2 or 3. */
  UseLobby?: number;
  ImagesPath?: string;
  ImgLobbyCasino?: string;
  /** The account of pages that run without a login. */
  GuestPlayer?: string;
  GuestPlayerPass?: string;
  DemoPlayer?: string;
  DemoPlayerPass?: string;
  SingUpUrl?: string;
  ActiveIframeSingUp?: boolean;
  DigitalSportTheme?: string;
  LiveWagerGoldTheme?: string;
  /** The full cashier web site. */
  CashierUrl?: string;
}

/** Two JSON texts: a `ConfigSite` and a `WebConfigDto`. */
export interface ConfigurationAnswer {
  AppConfig: string;
  HostConfig: string;
}

/** Which brand a build is made for, and where its configuration lives. */
export interface BuildConfig {
  DefaultHostName: string;
  ConfigId: number;
  ApiUrl: string;
}

export interface DomainConfigDto {
  Domains: readonly DomainConfigDetailsDto[];
}

export interface DomainConfigDetailsDto {
  /** Host name of a brand's web site. */
  Domain: string;
  /** The brand. */
  Name: string;
}

export interface BestlipThemeBySiteResponse {
  name?: string;
  /** 1: the theme has editable menu buttons. */
  idBestLipTheme?: number;
}

export interface MenuEditableButtonsByRoutes {
  /** The button's fixed name; "Cashier" is the cashier's. */
  routeName: string;
  /** A key of the "routes" texts. */
  route: string;
  /** The key of its label. */
  translate: string;
  /** Icon class names. */
  icon?: string;
  /** The product that the player must have access to. */
  idProduct?: number;
}

export type MenuEditableButtonsBySite = MenuEditableButtonsByRoutes;

/** The main product of a site, and the page that a login lands on. */
export interface HomeProductRequest {
  idProduct?: number;
  /** A key of the "routes" texts. */
  route?: string;
}

/** The language that a site speaks to visitors from one country. */
export interface SiteCountryLanguage {
  /** "DF" is the site's default row. */
  country: { idCountry?: string };
  language: { idLanguage?: number };
}
