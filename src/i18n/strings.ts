import { persistently } from '@/general/retries';
import { englishStrings, type TextKey } from './texts/en_US';

/** The languages that have a text table, English first. */
export const languageKeys = ['en_US', 'es_419', 'fr_FR', 'it_IT', 'de_DE'] as const;
export type LanguageKey = (typeof languageKeys)[number];

/** English is part of the app's start. The other languages load when the device needs them. */
type Tables<Texts> = { en_US: Texts } & Record<Exclude<LanguageKey, 'en_US'>, () => Promise<Texts>>;

const waiting: ((language: LanguageKey) => Promise<void>)[] = [];
let chosen: LanguageKey | undefined;

/**
 * Returns texts that are English at first and switch to the device's language once, while the app starts. The texts of
 * a screen that loads later switch when they load.
 */
export function createLocalizaedString<Texts extends object>(tables: Tables<Texts>) {
  let language: LanguageKey = 'en_US';
  const texts = Object.assign(Object.create({ getLanguage: () => language }), tables.en_US);
  async function switchTo(to: LanguageKey) {
    if (to === 'en_US') return;
    // merged over English: a missing text stays English, an empty one stays empty
    Object.assign(texts, await persistently(tables[to]));
    language = to;
  }
  waiting.push(switchTo);
  if (chosen) switchTo(chosen).catch(() => {});
  return texts as Readonly<Texts> & { getLanguage(): LanguageKey };
}

/**
 * The interface texts: `strings.cancel`. Read them while rendering, never while a module loads: the language isn't
 * known then, and the text would stay English.
 */
export const strings = createLocalizaedString<Record<TextKey, string>>({
  en_US: englishStrings,
  es_419: async () => (await import('./texts/es_419')).spanishStrings,
  fr_FR: async () => (await import('./texts/fr_FR')).frenchStrings,
  it_IT: async () => (await import('./texts/it_IT')).italianStrings,
  de_DE: async () => (await import('./texts/de_DE')).deutchStrings,
});

/** Resolves when the texts are in that language. Texts that can't be loaded stay English. */
export async function switchTexts(language: LanguageKey) {
  chosen = language;
  await Promise.allSettled(waiting.map((switchTo) => switchTo(language)));
}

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
