import { useAccountContext } from '@/api/AccountProvider';
import { closeColorAnalysisTip, isColorAnalysisTipClosed } from '@/colortype/colorAnalysisTip';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { NEW_WHITE_PAPER_FLOW, useRemoteSwitch } from '@/state/experiments';
import { useShared } from '@/state/sharedState';

/** The tip for users whose color type could be analyzed more accurately. It shows until they follow or close it. */
export function useColorAnalysisTip() {
  const { accuracy, color_type_id } = useAccountContext();
  const { value: isNewWhitePaperFlowActive } = useRemoteSwitch(NEW_WHITE_PAPER_FLOW);
  const isClosed = useShared(isColorAnalysisTipClosed);
  const { navigate } = useTypedNavigation();
  const mayShow = isNewWhitePaperFlowActive && isClosed !== undefined && !isClosed;
  return {
    showTip: mayShow && Boolean(color_type_id) && !accuracy?.color_analysis,
    tipClickHandle: () => navigate(ScreenNames.colorAnalysisInstruction),
    tipRemoveHandle: closeColorAnalysisTip,
  };
}
