import type { PlayerDto } from '../../models/player';
import type { ConfigSite, WebConfigDto } from '../../models/site-config';
import { queryOf } from '../../Services/api';

/**
 * The addresses of the sites that let a player in by what their address says. They are undefined for a
 * brand without the site. The configured starts of some end where the account name belongs.
 */

/** The answer is a hash, "^" and the time that it was made for. */
export function liveWagerAddress(
  { LiveWagerUrl }: ConfigSite,
  { LiveWagerGoldTheme, Name }: WebConfigDto,
  { IdPlayer, Player }: PlayerDto,
  answer: string,
): string | undefined {
  const [hash, time] = answer.split('^');
  if (!LiveWagerUrl || !hash || !time) return undefined;
  const query = queryOf([
    ['customerId', Player],
    ['tstamp', time],
    ['hash', hash],
    ['platform', 'kvp'],
    ['idPlayer', IdPlayer],
    // The site knows two kinds of skin by the same name.
    ...(LiveWagerGoldTheme ? [['skin', LiveWagerGoldTheme] as const] : []),
    ['skin', Name],
  ]);
  return `${LiveWagerUrl}?${query}`;
}

export function racebookAddress(
  { RacebookUrl }: ConfigSite,
  { BLRTheme, Password, Player }: PlayerDto,
): string | undefined {
  const query = queryOf([
    ['siteid', 'Tolo'],
    ['DSSWP', Player],
    ['NGL', Password],
    ['XFP', BLRTheme],
  ]);
  return RacebookUrl && `${RacebookUrl}?${query}`;
}

/** Only one of the two pages of the site names the currency. */
export function digitalSportsAddress(
  { DigitalSportUrl }: ConfigSite,
  { DigitalSportTheme }: WebConfigDto,
  { Password, Player }: PlayerDto,
  language: string,
  currency?: string,
): string | undefined {
  const query = queryOf([
    ['password', Password],
    ['theme', DigitalSportTheme],
    ['language', `${language}-${language}`],
    ...(currency === undefined ? [] : [['currency', currencyCode(currency)] as const]),
  ]);
  return DigitalSportUrl && `${DigitalSportUrl}${encodeURIComponent(Player ?? '')}&${query}`;
}

export function platinumAddress(
  { PlatinumUrl }: ConfigSite,
  { Agent, IdCurrency, Password, Player }: PlayerDto,
): string | undefined {
  // Players whom another site sends may have none.
  if (!Password) return undefined;
  const query = queryOf([
    ['password', Password.toUpperCase()],
    ['agentID', Agent],
    ['CurrencyID', IdCurrency],
  ]);
  return PlatinumUrl && `${PlatinumUrl}${encodeURIComponent(Player ?? '')}&${query}`;
}

/** The site has only the younger of two codes for one currency. */
function currencyCode(currency: string): string {
  const code = currency.toUpperCase().replace(' ', '');
  return code === 'VEF' ? 'VES' : code;
}
