import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions } from 'react-native';
import { isAndroid } from '@/device/platform';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useNavigationParamsContext } from '@/state/navigationParams';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { useModal } from '@/ui/ModalProvider';
import { useTheme } from '@/ui/UserThemeProvider';
import { Card } from './change/Card';
import { ChangeSheet } from './change/ChangeSheet';

interface Props {
  /** The onboarding's own way to take another selfie. It has to close the sheet itself. */
  onRetakeSelfie?: () => void;
  /** Called with the new color type once it is saved. */
  handleChange?: (colortypeId: number) => void;
}

/** Offers two ways to another color type: a new analysis, or choosing by hand. */
export function ChangeColorTypeModal({ onRetakeSelfie, handleChange }: Props) {
  const { setModalVisible } = useModal();
  const { styleFormulaEditFlow: flow } = useNavigationParamsContext();
  const navigation = useTypedNavigation();
  const { colors } = useTheme();
  const reportOpening = useEffectEvent(() =>
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaColorTypeEdit, { flow }),
  );
  useEffect(() => reportOpening(), []);

  function retakeSelfie() {
    if (onRetakeSelfie) {
      KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingColorTypeEditRetakeSelfie);
      onRetakeSelfie();
      return;
    }
    const fromScreen = getCurrentRoute(navigation)?.name;
    setModalVisible(false);
    navigation.navigate(ScreenNames.takePhotoInstruction, {
      fromScreen,
      colorAnalysis: true,
      onCTChange: handleChange,
    });
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaColorTypeEditRetakeSelfie, { flow });
  }

  function selectManually() {
    const fromScreen = getCurrentRoute(navigation)?.name;
    setModalVisible(false);
    navigation.navigate(ScreenNames.colorTypeChooseManual, {
      openModalOnGoBack: true,
      fromOnboarding: Boolean(onRetakeSelfie),
      fromScreen,
      cb: handleChange,
    });
  }

  return (
    <ChangeSheet title={strings.changeColorTypeModal_title} height={useSheetHeight()}>
      <Card
        icons={[{ name: 'selfie', background: colors.laimonFresh }]}
        title={strings.changeColorTypeModal_card1Title}
        description={strings.changeColorTypeModal_card1Description}
        buttonText={strings.changeColorTypeModal_card1Title}
        onPress={retakeSelfie}
      />
      <Card
        icons={[{ name: 'palette', background: colors.laimonFresh }]}
        title={strings.changeColorTypeModal_card2Title}
        description={strings.changeColorTypeModal_card2Description}
        buttonText={strings.changeColorTypeModal_button2}
        onPress={selectManually}
      />
    </ChangeSheet>
  );
}

function useSheetHeight() {
  const { height } = useWindowDimensions();
  if (isAndroid) return height * 0.82;
  return height * (height < 668 ? 0.9 : 0.78);
}
