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
  /** A build for the demo platform: it has a biometric prompt of its own in a browser. */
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
  /** The origin whose frames may ask for their height once the "Nsoft" script has run. */
  readonly NsoftOrigin: string;
  /** The origin of the brand's web site that frames the client; empty: no message leaves. */
  readonly EmbeddingOrigin: string;
  /** Sent as the client's address where the brand's web pages left none. */
  readonly FraudPlaceholderIp: string;
  /** A service that tells the client its public address. */
  readonly ClientIpService: string;
  /** The sites whose quick-access cashier is titled as transfers. */
  readonly TransferSites: readonly number[];
}

const defaults: BuildSettings = {
  Demo: false,
  ApplicationToken: '',
  LocationToken: '',
  LocationServices: { ipstack: '', ipinfo: '', ipdata: '' },
  Analytics: null,
  Scripts: {},
  NsoftOrigin: '',
  EmbeddingOrigin: '',
  FraudPlaceholderIp: '10.0.0.6',
  ClientIpService: '',
  TransferSites: [],
};

const build: Partial<BuildSettings> = settings;

/** The brand that this build is made for; the build replaces both files imported above. */
export const environment = { ...defaults, ...config, ...build };
