import { preferredLanguage } from '@/device/preferredLanguage';
import { languageKeys, switchTexts } from './localized';
import { translations } from './texts/translations';
import { detectLanguage, languageOfDevice } from './translator';

/**
 * Sets the interface language, once while the app starts: the one chosen for this app in the phone's settings, or else
 * the device's. If there are no texts in it, the app stays English. Before the first screen, wait for `textsAreReady`.
 */
export async function initLocalizataion() {
  void detectLanguage();
  const choice = preferredLanguage() || languageOfDevice();
  const language = languageKeys.find((key) => key === choice) ?? 'en_US';
  void switchTexts(language);
  // the app's texts load with its screens, later than this: their translation is already on its way then
  if (language !== 'en_US') translations[language]().catch(() => {});
}
