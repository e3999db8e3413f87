import { preferredLanguage } from '@/device/preferredLanguage';

import { type LanguageKey, switchTexts } from './strings';
import { detectLanguage, languageOfDevice } from './translator';

const tables: readonly string[] = ['en_US', 'es_419', 'fr_FR', 'it_IT', 'de_DE'] satisfies LanguageKey[];

/**
 * Chooses the interface language, once while the app starts: that of the app's own setting, else the device's. One
 * without texts gives English. Wait for it before the first screen; it never fails.
 */
export async function initLocalizataion() {
  void detectLanguage();
  const choice = preferredLanguage() ?? languageOfDevice();
  await switchTexts(tables.includes(choice) ? (choice as LanguageKey) : 'en_US');
}
