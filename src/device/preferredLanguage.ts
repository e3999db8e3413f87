import { Settings } from 'react-native';
import { isIOS } from './platform';

/** The language chosen for this app in the iPhone's own settings; other devices have no such setting. */
export const preferredLanguage = (): string | undefined => (isIOS ? Settings.get('preferred_language') : undefined);
