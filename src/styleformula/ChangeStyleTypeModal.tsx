import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { afterwards } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { useNavigationParamsContext } from '@/state/navigationParams';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { useModal } from '@/ui/ModalProvider';
import { useTheme } from '@/ui/UserThemeProvider';
import { Card } from './change/Card';
import { ChangeSheet } from './change/ChangeSheet';

/** `handleChange`: called with the new style type once it is saved. */
type Props = { handleChange?: (archetypeId?: number) => void };

/** Offers two ways to another style type: a new analysis, or choosing by hand. */
export function ChangeStyleTypeModal({ handleChange }: Props) {
  const { setModalVisible } = useModal();
  const { styleFormulaEditFlow: flow } = useNavigationParamsContext();
  const { quizStyleFormula } = useExperiments();
  const navigation = useTypedNavigation();
  const { colors } = useTheme();
  const hasQuiz = quizStyleFormula.value;
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaStyleTypeEdit), []);

  /** Closes the sheet, and opens the next screen after `ms`, when the sheet is gone. */
  function leaveTo(open: () => void, ms: number) {
    setModalVisible(false);
    afterwards(open, ms);
  }

  function retake() {
    if (hasQuiz) return navigation.navigate(ScreenNames.quizStyleFormula, { handleChange });
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleTypeEditRetakeSelfieAndQuiz);
    navigation.navigate(ScreenNames.retakeSelfieAndQuiz, { openModalOnGoBack: true, handleATChanged: handleChange });
  }

  function selectManually() {
    const from = getCurrentRoute(navigation)?.name;
    leaveTo(() => {
      KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaStyleTypeEditSelectManualy, { from, flow });
      navigation.navigate(ScreenNames.selectStyleType, { openModalOnGoBack: true, fromScreen: from, cb: handleChange });
    }, 200);
  }

  const retakeTitle = hasQuiz ? strings.changeStyleTypeModal_card1_2Title : strings.changeStyleTypeModal_card1Title;
  return (
    <ChangeSheet title={strings.changeStyleTypeModal_title} height={useSheetHeight(hasQuiz)}>
      <Card
        icons={[{ name: 'quiz', background: colors.pink }]}
        title={retakeTitle}
        description={
          hasQuiz ? strings.changeStyleTypeModal_card1_2Description : strings.changeStyleTypeModal_card1Description
        }
        buttonText={retakeTitle}
        onPress={() => leaveTo(retake, 501)}
      />
      <Card
        icons={[
          { name: 'print', background: colors.coral },
          { name: 'fabric', background: colors.sundown },
        ]}
        title={strings.changeStyleTypeModal_card2Title}
        description={strings.changeStyleTypeModal_card2Description}
        buttonText={strings.changeStyleTypeModal_button2}
        onPress={selectManually}
      />
    </ChangeSheet>
  );
}

/** Fixed when the sheet opens, because the experiments may load later and would change it. */
function useSheetHeight(hasQuiz: boolean) {
  const { height } = useWindowDimensions();
  const [share] = useState(hasQuiz ? 0.87 : 0.8);
  return height < 668 ? undefined : height * share;
}
