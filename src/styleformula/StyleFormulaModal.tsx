import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ModalType, ModalWrapper } from '@/ui/ModalProvider';
import { StyleFormulaModalContent } from './dialog/StyleFormulaModalContent';
import { useStyleFormulaContext } from './useStyleFormulaContext';

/**
 * The catalog's dialog in which the user chooses which parts of the style formula apply. Each list of items contains
 * the dialog; only the list in front shows it.
 */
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
