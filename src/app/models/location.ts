/** Where the caller's IP address is. */
export interface LocationDto {
  ip?: string;
  city?: string;
  region_code?: string;
  country_code?: string;
  postal?: string;
  latitude?: string | number;
  longitude?: string | number;
  region?: string;
  /** A name, or a two-letter code: as the service that was asked words it. */
  country?: string;
  error: null;
}

/** What the IP-location services answer: each fills some of these. */
export interface IpLocationAnswer {
  ip?: string;
  hostname?: string;
  city?: string;
  region?: string;
  region_code?: string;
  region_name?: string;
  country?: string;
  country_code?: string;
  country_name?: string;
  /** Latitude, comma, longitude. */
  loc?: string;
  latitude?: string | number;
  longitude?: string | number;
  org?: string;
  postal?: string;
  zip?: string;
  error?: unknown;
}
