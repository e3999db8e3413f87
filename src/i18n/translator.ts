import { retrieveData } from '@/state/keyValue';

import { shortLocaleName } from './locale';

/** The languages that the app knows by name, in the order in which they are tried. */
export const availableLanguages = ['en_US', 'ru_RU', 'es_419', 'de_DE', 'fr_FR', 'it_IT'];
export const defaultLang = 'en_US';

const english = {
  'app.services.colorTypeDescription.title': 'Color Type',
  'app.catalog': '',
  'app.webWidget': '',
  'app.shots': '',
  'app.profile.stackTitle': 'Profile',
  'app.profile.screenTitle': 'Your profile',
  'app.profile.settings.language': 'Language',
};

export type TranslatorKey = keyof typeof english;

const resources: Record<string, Record<TranslatorKey, string> | undefined> = {
  en_US: english,
  ru_RU: {
    'app.services.colorTypeDescription.title': 'Цветотип',
    'app.catalog': '',
    'app.webWidget': '',
    'app.shots': '',
    'app.profile.stackTitle': 'Профиль',
    'app.profile.screenTitle': 'Ваш профиль',
    'app.profile.settings.language': 'Язык',
  },
};

/**
 * A second, small text system with a language of its own: the one that the language screen has stored ("en-US" or
 * "es"), or else the device's. `strings` doesn't follow it.
 */
export const translator: { language: string | undefined } = { language: undefined };

/** Sets the translator's language, once while the app starts. Until then, `language` is undefined. */
export async function detectLanguage() {
  translator.language = (await retrieveData('appLanguage')) || languageOfDevice();
}

/** Returns the known language that the device uses, whatever its region. */
export const languageOfDevice = () =>
  availableLanguages.find((key) => key.split('_')[0] === shortLocaleName) ?? defaultLang;

export const t = (key: TranslatorKey) => (resources[translator.language ?? defaultLang] ?? english)[key];
