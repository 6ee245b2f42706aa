import { IdLanguageEnum } from '../../../models/language';
import type { Choice } from '../../../ui/choice-field';

export const languages: readonly Choice[] = [
  { value: String(IdLanguageEnum.English), text: 'Generics.English' },
  { value: String(IdLanguageEnum.Spanish), text: 'Generics.Spanish' },
];

/** How odds are written. */
export const lineTypes: readonly Choice[] = [
  { value: 'E', text: 'PlayerSettings.Eastern' },
  { value: 'D', text: 'PlayerSettings.Decimal' },
  { value: 'F', text: 'PlayerSettings.Fraction' },
];

/** What a baseball wager depends on where the player says nothing else. */
export const pitchers: readonly Choice[] = [
  { value: '0', text: 'PlayerSettings.pitcherAction' },
  { value: '1', text: 'PlayerSettings.pitcherVisitor' },
  { value: '2', text: 'PlayerSettings.pitcherHome' },
  { value: '3', text: 'PlayerSettings.pitcherListed' },
];
