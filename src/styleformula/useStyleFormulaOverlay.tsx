import { useEffect } from 'react';
import { ActiveTab, useActiveTab } from '@/state/activeTab';
import { useExperiments } from '@/state/experiments';
import { useHint } from '@/state/hint';
import { latePart } from '@/ui/latePart';

const StyleFormulaOverlay = latePart(async () => (await import('./page/StyleFormulaOverlay')).default);

const useHintOfOverlay = () => useHint('MainScreenStyleFormulaOverlay', '"true"');

/** Whether the overlay lies over the home screen, or may do so in a moment: then nothing else should ask for attention. */
export function useIsOverlayShown(): boolean {
  const { isClosed } = useHintOfOverlay();
  return useExperiments().newMainScreenV4.isVariantB && !isClosed;
}

/**
 * What lies over the home screen of users in an experiment: their style formula, once, until they close it or leave the
 * home tab.
 */
export function useStyleFormulaOverlay() {
  const { newMainScreenV4 } = useExperiments();
  const activeTab = useActiveTab();
  const { isDue, close } = useHintOfOverlay();
  const hasLeft = isDue && activeTab !== ActiveTab.main;

  useEffect(() => {
    if (hasLeft) close();
  }, [hasLeft, close]);

  return isDue && newMainScreenV4.isVariantB ? <StyleFormulaOverlay onClose={close} /> : null;
}
