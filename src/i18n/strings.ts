import { createLocalizaedString } from './localized';
import { englishStrings, type TextKey } from './texts/en_US';
import { translations } from './texts/translations';

/**
 * The interface texts: `strings.cancel`. Read them while rendering, never while a module loads: the language isn't
 * known then, and the text would stay English.
 */
export const strings = createLocalizaedString<Record<TextKey, string>>({
  en_US: englishStrings,
  ...translations,
});

/** Whether a name from outside is the key of a text. */
export const hasText = (key: string): key is TextKey => Object.hasOwn(strings, key);

/**
 * Replaces %0, %1 and %2 by the values, each only where it first appears. Placeholders inside a value stay as they
 * are.
 */
export const fill = (text: string, ...values: (string | number)[]): string =>
  text.replace(/%([0-2])/g, (place, i, at) => (i in values && text.indexOf(place) === at ? String(values[i]) : place));

/** Returns "1 item" or "2 items". In French, 0 takes the singular, too. */
export const counted = (count: number, one: string, many: string): string =>
  `${count} ${count === 1 || (count === 0 && strings.getLanguage() === 'fr_FR') ? one : many}`;

/** Adds an exclamation mark as the language requires it: "Done!", "¡Listo!", "Terminé !". */
export function exclaim(text: string): string {
  const language = strings.getLanguage();
  if (language === 'es_419') return `${text.startsWith('¡') ? '' : '¡'}${text}!`;
  return language === 'fr_FR' ? `${text}\u00a0!` : `${text}!`;
}

export type { TextKey };
