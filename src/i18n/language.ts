import { setPageLanguage } from '@/device/pageLanguage';
import { preferredLanguage } from '@/device/preferredLanguage';

import { languageKeys, strings, switchTexts } from './strings';
import { detectLanguage, languageOfDevice } from './translator';

/**
 * Chooses the interface language, once while the app starts: that of the app's own setting, else the device's. One
 * without texts gives English. Wait for it before the first screen; it never fails.
 */
export async function initLocalizataion() {
  void detectLanguage();
  const choice = preferredLanguage() || languageOfDevice();
  await switchTexts(languageKeys.find((key) => key === choice) ?? 'en_US');
  setPageLanguage(strings.getLanguage().replace('_', '-'));
}
