import type { DeviceKind, GameByDeviceDto, GameDto } from './casino.ts';

/** Asks to open a product, or one of its games. */
export interface InitProductRequest {
  SiteId: number | string;
  ProductId: number;
  /** The game's version for this device; null opens the product's lobby. */
  ChildGame?: GameByDeviceDto | null;
  ParentGame?: GameDto | null;
  DeviceId?: DeviceKind;
}

export interface InitProductResponse {
  /** 0: granted; -3: the player must register an identity document first; others: refused. */
  ErrorCode?: number;
  /** The launch address in base64. */
  Url?: string;
  Scripts?: readonly ImportScripts[];
}

export interface ImportScripts {
  /** A key of the script store. */
  Name: string;
  /** 0: before the product opens; 1: after. */
  ImportType?: number;
}

/** The number of the player's identity document. */
export interface PlayerDocument {
  Document: string;
}

export interface RequestBanksProvidersDto {
  SiteId: number;
  ProductId: number;
}

/** The player's banks at two casino providers, and the token for their games; the server's spelling. */
export interface ReponseBanksProvidersDto {
  BetsoftBankId?: number;
  NucleusBankId?: number;
  Token?: string;
}

export interface RequestEndorphinaDto {
  SiteId: number;
  ProductId: number;
  GameByDeviceId: number;
}

export interface ResponseEndorphinaDto {
  Exit?: string;
  Profile?: string;
  NodeId?: string | number;
  Token?: string;
  Sing?: string;
}

export interface CasinoTomHornModel {
  Url?: string;
}

/** Asks for the token of the live dealers. */
export interface RequestLiveToken {
  IdPlayer?: number;
  IpAddress: string;
}

/** Asks for the hash and the time stamp that open the live-wager product. */
export interface RequestSha256 {
  /** The account name. */
  Word?: string;
}

/** Asks for the access text of the bet-connections site. */
export interface RequestBetConnections {
  /** The site id as text. */
  SiteId: string;
}
