import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ModalType, ModalWrapper } from '@/ui/ModalProvider';
import { StyleFormulaModalContent } from './dialog/StyleFormulaModalContent';
import { useStyleFormulaContext } from './useStyleFormulaContext';

/** The dialog of the catalog in which the user chooses what of the style formula it follows. Each list has one, and the one in front shows it. */
export function StyleFormulaModal() {
  const { modalVisible, setModalVisible } = useStyleFormulaContext();
  function dismiss() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaModalClose);
    setModalVisible(false);
  }
  return (
    <ModalWrapper visible={modalVisible} setVisible={dismiss} modal={{ modalType: ModalType.styleFormula }}>
      <StyleFormulaModalContent />
    </ModalWrapper>
  );
}
