import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type ActiveTab, setActiveTab } from '@/state/activeTab';

/** Tells the whole app which tab is in front, each time it comes there. */
export function useTellActiveTab(tab: ActiveTab) {
  useFocusEffect(useCallback(() => setActiveTab(tab), [tab]));
}
