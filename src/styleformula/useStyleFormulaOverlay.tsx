import { useEffect } from 'react';
import { useParsedStorage } from '@/state/keyValue';
import { ActiveTab, useActiveTab } from '@/state/activeTab';
import { useExperiments } from '@/state/experiments';
import { latePart } from '@/ui/latePart';

const StyleFormulaOverlay = latePart(async () => (await import('./page/StyleFormulaOverlay')).default);

const storageKey = 'MainScreenStyleFormulaOverlay';

/** Whether the overlay lies over the home screen, or may do so in a moment: then nothing else should ask for attention. */
export function useIsOverlayShown(): boolean {
  const [closed] = useParsedStorage<string>(storageKey);
  return useExperiments().newMainScreenV4.isVariantB && !closed;
}

/**
 * What lies over the home screen of users in an experiment: their style formula, once, until they close it or leave the
 * home tab.
 */
export function useStyleFormulaOverlay() {
  const { newMainScreenV4 } = useExperiments();
  const activeTab = useActiveTab();
  const [closed, setClosed] = useParsedStorage<string>(storageKey);
  const isUnseen = closed === null; // undefined while it is being read
  const hasLeft = isUnseen && activeTab !== ActiveTab.main;

  useEffect(() => {
    if (hasLeft) void setClosed('true');
  }, [hasLeft, setClosed]);

  return isUnseen && newMainScreenV4.isVariantB ? <StyleFormulaOverlay onClose={() => setClosed('true')} /> : null;
}
