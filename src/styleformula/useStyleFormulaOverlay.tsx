import { useEffect } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import { useParsedStorage } from '@/state/keyValue';
import { ActiveTab, useNavigationParamsContext } from '@/state/NavigationParamsProvider';

const StyleFormulaOverlay = lazyScreen(async () => ({
  default: (await import('./formulaScreens')).StyleFormulaOverlay,
}));

/** The style formula over the home screen, once in the app's life: until the user closes it or leaves the home tab. */
export function useStyleFormulaOverlay() {
  const { newMainScreenV4, activeTab } = useNavigationParamsContext();
  const [closed, setClosed] = useParsedStorage<string>('MainScreenStyleFormulaOverlay');
  const closeStyleFormulaOverlay = () => void setClosed('true');

  const isLeftOpen = activeTab !== ActiveTab.main && closed === null;
  useEffect(() => {
    if (isLeftOpen) void setClosed('true');
  }, [isLeftOpen, setClosed]);

  const isOpen = newMainScreenV4.isVariantB && closed === null;
  return { overlay: isOpen && <StyleFormulaOverlay onClose={closeStyleFormulaOverlay} />, closeStyleFormulaOverlay };
}
