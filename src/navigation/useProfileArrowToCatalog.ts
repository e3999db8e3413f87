import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useNavigationParamsContext } from '@/state/navigationParams';

/** For a tab's first screen: from there on the style formula no longer leads back to the catalog's filters. */
export function useProfileArrowToCatalog() {
  const { setNavigationParams } = useNavigationParamsContext();
  useFocusEffect(useCallback(() => setNavigationParams({ scrollToPreferences: false }), [setNavigationParams]));
}
