import { useAccountContext } from '@/api/AccountProvider';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useNavigationParamsContext } from '@/state/NavigationParamsProvider';
import { useStorageContext } from '@/state/StorageProvider';

/** Whether to tell that the user's colors could be known better, until they don't want to hear it. */
export function useColorAnalysisTip() {
  const { accuracy } = useAccountContext();
  const { isNewWhitePaperFlowActive } = useNavigationParamsContext();
  const { isColorAnalysisTipClosed, isColorAnalysisTipClosedReady, setIsColorAnalysisTipClosed } = useStorageContext();
  const { navigate } = useTypedNavigation();
  const mayShow = isNewWhitePaperFlowActive && isColorAnalysisTipClosedReady && !isColorAnalysisTipClosed;
  return {
    showTip: mayShow && !accuracy?.color_analysis,
    tipClickHandle: () => navigate(ScreenNames.colorAnalysisInstruction),
    tipRemoveHandle: () => void setIsColorAnalysisTipClosed('true'),
  };
}
