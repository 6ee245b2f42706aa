import type { BuildSettings } from '../../environments/environment';
import { withQuery } from './api';

/** Names that stand in the store whether or not the build has their addresses. */
const outsideNames = [
  'Analytics',
  'FaceebookPixel',
  'FreshChatVantor',
  'FreshChatZembra',
  'GProCSid',
  'Nikelled',
  'NsoftResizeUrl',
  'WidgetTwitter',
];

/**
 * The addresses of the scripts that pages and servers may ask for; an empty one can't be loaded. The
 * build adds the licence seals of its sites, "LicenseCuracaoSite_" and the site id.
 */
export function scriptStore({
  Scripts,
  NsoftOrigin,
}: Pick<BuildSettings, 'Scripts' | 'NsoftOrigin'>): ReadonlyMap<string, string> {
  const { BetGamesTv = '', RecaptchaV3 = '' } = Scripts;
  const own = './../../assets/js';
  return new Map([
    ...outsideNames.map((name): [string, string] => [name, '']),
    ...Object.entries(Scripts),
    // A new address at each start: no old copy answers.
    ['BetGamesTv', BetGamesTv && withQuery(BetGamesTv, { ts: Date.now() })],
    // The caller's site key completes it.
    ['RecaptchaV3', RecaptchaV3 && withQuery(RecaptchaV3, { render: '' })],
    ['Nsoft', withQuery(`${own}/Pelmora/Nsoft.js`, { origin: NsoftOrigin })],
    ['SwipeTolo', `${own}/Landing/SwipeTolo.js`],
    ['ZezazuZedar', `${own}/Pelmora/alertZezazuZedar.js`],
  ]);
}
