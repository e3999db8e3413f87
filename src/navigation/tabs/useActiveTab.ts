import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type ActiveTab, useNavigationParamsContext } from '@/state/NavigationParamsProvider';

/** Tells the whole app which tab is in front, each time it comes there. */
export function useActiveTab(tab: ActiveTab) {
  const { setActiveTab } = useNavigationParamsContext();
  useFocusEffect(useCallback(() => setActiveTab(tab), [setActiveTab, tab]));
}
