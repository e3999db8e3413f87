import { hasNewLanguage } from '@/device/locale';
import { restartApp } from '@/device/restart';
import { useAppState } from '@/general/activity';

/**
 * Restarts the app if the user comes back with the phone set to another language. Android doesn't end running apps
 * then.
 */
export const useNewLanguage = () => useAppState((state) => state === 'active' && hasNewLanguage() && restartApp());
