/*
 * Answers three IP lookups with the same fixed place, whoever asks, so that the services differ
 * only in their field names and shape.
 */
import { get, type Operation } from '../operation.ts';

/**
 * Spread into all three answers, so a change here reaches each of them.
 */
const place = { ip: '203.0.113.24', city: 'Wolverton' };
/**
 * Two answers carry these as separate numbers, while ipinfo joins them into one string,
 * "39.74,-104.99".
 */
const middle = { latitude: 39.74, longitude: -104.99 };

/** Stand-ins for three outside services that locate an IP address, each in its own words. */
export const locationServices: Readonly<Record<string, Operation>> = {
  'ipinfo/json': get(() => ({
    ...place,
    hostname: 'host-24.example',
    region: 'Colorado',
    country: 'US',
    loc: `${middle.latitude},${middle.longitude}`,
    org: 'AS64500 Example Network',
    postal: '80203',
  })),
  'ipstack/check': get(() => ({
    ...place,
    ...middle,
    region_code: 'CO',
    region_name: 'Colorado',
    country_code: 'US',
    country_name: 'United States',
    zip: '80203',
  })),
  'ipdata/': get(() => ({
    ...place,
    ...middle,
    region: 'Colorado',
    region_code: 'CO',
    country_code: 'US',
    country_name: 'United States',
    postal: '80203',
  })),
};
