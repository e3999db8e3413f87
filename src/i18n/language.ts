import { setPageLanguage } from '@/device/pageLanguage';
import { preferredLanguage } from '@/device/preferredLanguage';

import { languageKeys, strings, switchTexts } from './strings';
import { detectLanguage, languageOfDevice } from './translator';

/**
 * Sets the interface language, once while the app starts: the one chosen for this app in the phone's settings, or else
 * the device's. If there are no texts in it, the app stays English. Wait for this before the first screen; it never
 * rejects.
 */
export async function initLocalizataion() {
  void detectLanguage();
  const choice = preferredLanguage() || languageOfDevice();
  await switchTexts(languageKeys.find((key) => key === choice) ?? 'en_US');
  setPageLanguage(strings.getLanguage().replace('_', '-'));
}
