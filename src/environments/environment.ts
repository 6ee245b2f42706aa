import config from '../../brands/vesper/config.json';
import settings from '../../brands/vesper/settings.json';

/** The analytics project of a brand, as its vendor's web client takes it. */
export interface AnalyticsProject {
  readonly apiKey: string;
  readonly authDomain: string;
  readonly projectId: string;
  readonly storageBucket: string;
  readonly messagingSenderId: string;
  readonly appId: string;
  readonly measurementId: string;
}

/**
 * What a build carries besides the brand's configuration. A brand's settings.json names the values
 * that differ from the defaults below.
 */
export interface BuildSettings {
  /** For the demo platform: a biometric prompt in a browser, and addresses for pages without a way in. */
  readonly Demo: boolean;
  /** Authorises the configuration call. */
  readonly ApplicationToken: string;
  /** The token of the IP-location service where the configuration names none. */
  readonly LocationToken: string;
  /** The request prefixes by which the answers of the IP-location services are recognised. */
  readonly LocationServices: {
    readonly ipstack: string;
    readonly ipinfo: string;
    readonly ipdata: string;
  };
  readonly Analytics: AnalyticsProject | null;
  /** The addresses of the outside scripts by their names in the script store. */
  readonly Scripts: Readonly<Record<string, string>>;
  /** Of the cashier's providers, likewise. */
  readonly CashierScripts: Readonly<Record<string, string>>;
  /** The origin whose frames may ask for their height once the "Nsoft" script has run. */
  readonly NsoftOrigin: string;
  /** The origin of the brand's web site that frames the client; empty: no message leaves. */
  readonly EmbeddingOrigin: string;
  /** Sent as the client's address where the brand's web pages left none. */
  readonly FraudPlaceholderIp: string;
  /** The same for payments by card. */
  readonly CardPlaceholderIp: string;
  /** Shared with the cashier's server: how card data are packed (`Cashier/control-data.ts`). */
  readonly CardPacking: {
    readonly multiplier: number;
    readonly offset: number;
    readonly filler: string;
  };
  /** The site whose players may pay on the card processor's own page. */
  readonly CardProcessorSite: number;
  readonly PagoEfectivo: {
    /** The site whose players pay by it in US dollars alone. */
    readonly dollarSite: number;
    /** The gateway's own site, which explains it to players. */
    readonly information: string;
  };
  /** Where JustPay shows who takes money in Peru: on all of some sites, on one to whoever pays in soles. */
  readonly JustPay: { readonly peruSites: readonly number[]; readonly mixedSite: number };
  /** The services that guard card payments by PayCips. */
  readonly PayCips: {
    /** What the 3-D Secure library is set up with. */
    readonly token: string;
    /** The server that knows devices again, and what it knows the gateway by. */
    readonly fingerprint: string;
    readonly organisation: string;
    readonly access: string;
  };
  /** Stands for the client's address where a live casino lets a player in. */
  readonly LiveTokenPlaceholderIp: string;
  /** Stands for the client's address in the body of a login. */
  readonly LoginPlaceholderIpAddress: string;
  /** The same for players whom another site sends, where the brand's web pages left none. */
  readonly TokenLoginPlaceholderIp: string;
  /** A picture among the assets that one site must show on its login page. */
  readonly LegalNotice: { readonly idSite: string; readonly image: string };
  /** The brands whose players ask for a new password by e-mail address alone. */
  readonly EmailOnlyBrands: readonly string[];
  /** The site whose house rules the client holds. */
  readonly RulesSite: number;
  /** The server that the brands' apps are updated from. */
  readonly UpdateServerUrl: string;
  /** The site that has no sports. */
  readonly NoSportsIdSite: number;
  /** The apps that can be installed outside the store; the one without a name is the certificate. */
  readonly IphoneApps: readonly { readonly name: string; readonly manifest: string }[];
  /** Shared with the sign-up server: what joins the parts of its header, and what frames them. */
  readonly SignUpSeparator: string;
  readonly SignUpFraming: string;
  /** The sites whose own web site logs a new player in. */
  readonly BackEndSites: readonly number[];
  /** The site whose accounts take the second of its currencies. */
  readonly SecondCurrencySite: number;
  /** A site that shows no code to visitors from one country. */
  readonly NoCode: { readonly idSite: number; readonly country: string };
  /** A service that tells the client its public address. */
  readonly ClientIpService: string;
  /** The sites whose quick-access cashier is titled as transfers. */
  readonly TransferSites: readonly number[];
  /** Below the core API: registers a player's identity document. Empty: the client offers no form for it. */
  readonly IdentificationPath: string;
  /** The public sites of the coins by the names of the coins. */
  readonly CoinSites: Readonly<Record<string, string>>;
  /** Whom the e-sports hub takes a visitor for who isn't logged in. */
  readonly ESportsGuest: { readonly account: string; readonly password: string };
}

const defaults: BuildSettings = {
  Demo: false,
  ApplicationToken: '',
  LocationToken: '',
  LocationServices: { ipstack: '', ipinfo: '', ipdata: '' },
  Analytics: null,
  Scripts: {},
  CashierScripts: {},
  NsoftOrigin: '',
  EmbeddingOrigin: '',
  FraudPlaceholderIp: '10.0.0.6',
  CardPlaceholderIp: '10.0.0.10',
  CardPacking: { multiplier: 0, offset: 0, filler: '' },
  CardProcessorSite: 0,
  PagoEfectivo: { dollarSite: 0, information: '' },
  JustPay: { peruSites: [], mixedSite: 0 },
  PayCips: { token: '', fingerprint: '', organisation: '', access: '' },
  LiveTokenPlaceholderIp: '10.0.0.1',
  LoginPlaceholderIpAddress: '10.0.0.0',
  TokenLoginPlaceholderIp: '10.0.0.10',
  LegalNotice: { idSite: '', image: '' },
  EmailOnlyBrands: [],
  RulesSite: 0,
  UpdateServerUrl: '',
  NoSportsIdSite: 0,
  IphoneApps: [],
  SignUpSeparator: '',
  SignUpFraming: '0123456789abcdef',
  BackEndSites: [],
  SecondCurrencySite: 0,
  NoCode: { idSite: 0, country: 'pa' },
  ClientIpService: '',
  TransferSites: [],
  IdentificationPath: '',
  CoinSites: {},
  ESportsGuest: { account: 'TEST1', password: 'ZQZ' },
};

const build: Partial<BuildSettings> = settings;

/** The brand that this build is made for; the build replaces both files imported above. */
export const environment = { ...defaults, ...config, ...build };
