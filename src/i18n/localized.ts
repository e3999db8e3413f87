import { persistently } from '@/general/retries';

/** The languages that have a text table, English first. */
export const languageKeys = ['en_US', 'es_419', 'fr_FR', 'it_IT', 'de_DE'] as const;
export type LanguageKey = (typeof languageKeys)[number];

/** English is part of the app. The other languages load when the device needs them. */
type Tables<Texts> = { en_US: Texts } & Record<Exclude<LanguageKey, 'en_US'>, () => Promise<Texts>>;

const tables: (() => Promise<void>)[] = [];
let switches: Promise<void>[] = [];
let chosen: LanguageKey = 'en_US';

/**
 * Returns texts that are English at first and switch to the device's language once, while the app starts. The texts of
 * a screen that loads later switch when they load.
 */
export function createLocalizaedString<Texts extends object>(languages: Tables<Texts>) {
  let language: LanguageKey = 'en_US';
  const texts = Object.assign(Object.create({ getLanguage: () => language }), languages.en_US);
  async function follow() {
    const to = chosen;
    if (to === 'en_US') return;
    // merged over English: a missing text stays English, an empty one stays empty
    Object.assign(texts, await persistently(languages[to]));
    language = to;
  }
  tables.push(follow);
  switches.push(follow().catch(() => {}));
  return texts as Readonly<Texts> & { getLanguage(): LanguageKey };
}

/** Resolves when the texts are in that language. Those that can't be loaded stay English. */
export function switchTexts(language: LanguageKey) {
  chosen = language;
  switches = tables.map((follow) => follow().catch(() => {}));
  return textsAreReady();
}

/** Resolves when all texts that have loaded so far are in the chosen language. */
export const textsAreReady = () => Promise.all(switches);
