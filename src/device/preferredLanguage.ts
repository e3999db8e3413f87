import { Settings } from 'react-native';
import { isIOS } from './platform';

/**
 * The language that an iPhone's user has chosen for this app in the phone's settings. Other devices have no such
 * setting.
 */
export const preferredLanguage = (): string | undefined => (isIOS ? Settings.get('preferred_language') : undefined);
