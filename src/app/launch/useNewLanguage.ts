import { hasNewLanguage } from '@/device/locale';
import { restartApp } from '@/device/restart';
import { useAppState } from '@/general/activity';

/** Starts anew for a user who comes back with the phone set to another language: Android lets running apps run on. */
export const useNewLanguage = () => useAppState((state) => state === 'active' && hasNewLanguage() && restartApp());
