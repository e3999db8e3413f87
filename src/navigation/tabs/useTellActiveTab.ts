import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type ActiveTab, setActiveTab } from '@/state/activeTab';

/** Stores which tab is the current one, each time that this tab comes to the front. */
export function useTellActiveTab(tab: ActiveTab) {
  useFocusEffect(useCallback(() => setActiveTab(tab), [tab]));
}
