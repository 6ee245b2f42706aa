import type { PlayerDto } from '../../../models/player';

/** Names and values, in the order in which the studio's script takes them. */
export type Settings = readonly (readonly [name: string, value: string])[];

/** What the studio calls a player's language; by `IdLanguage`. */
const languages = 'en es zh pl fr ja pt it de sv tr nn da ca nl ru sl ro zh vi he ko fa'.split(' ');

/**
 * The launch answers with the studio's server, the brand's code there, and the player's token, joined by
 * "-#-". Undefined for anything else. `offset` is how many minutes the player's clock is behind UTC.
 */
export function settingsFor(
  { IdLanguage = 0 }: PlayerDto,
  answer: string,
  offset: number,
): Settings | undefined {
  const [server = '', partner, token = ''] = answer.split('-#-');
  if (partner === undefined) return undefined;
  return [
    ['server', server],
    ['partner', partner],
    ['token', token],
    ['language', languages[IdLanguage] ?? 'en'],
    ['timezone', String(-offset / 60)],
  ];
}
