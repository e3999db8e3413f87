import { useEffect } from 'react';
import { ActiveTab, useActiveTab } from '@/state/activeTab';
import { useExperiments } from '@/state/experiments';
import { useHint } from '@/state/hint';
import { latePart } from '@/ui/latePart';

const StyleFormulaOverlay = latePart(async () => (await import('./page/StyleFormulaOverlay')).default);

const useHintOfOverlay = () => useHint('MainScreenStyleFormulaOverlay', '"true"');

/** Whether the overlay covers the home screen, or may do so in a moment. Other hints should wait then. */
export function useIsOverlayShown(): boolean {
  const { isClosed } = useHintOfOverlay();
  return useExperiments().newMainScreenV4.isVariantB && !isClosed;
}

/**
 * The overlay over the home screen, by experiment: it shows the user's style formula once, until they close it or leave
 * the home tab.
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
