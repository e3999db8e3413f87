import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { isAndroid } from '@/device/platform';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useNavigationParamsContext } from '@/state/NavigationParamsProvider';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseButton } from '@/ui/buttons';
import { useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useTheme } from '@/ui/UserThemeProvider';
import { Card } from './Card';

interface Props {
  /** The onboarding's own way to another selfie; it hides the sheet itself. */
  onRetakeSelfie?: () => void;
  /** Hears of another color type once it is saved. */
  handleChange?: (colortypeId: number) => void;
}

/** The two ways to another color type: a new analysis or the user's own choice. */
export function ChangeColorTypeModal({ onRetakeSelfie, handleChange }: Props) {
  const { setModalVisible } = useModal();
  const { styleFormulaEditFlow: flow } = useNavigationParamsContext();
  const navigation = useTypedNavigation();
  const { colors } = useTheme();
  const styles = useStyles(sheetStyles, useSheetHeight());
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
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {strings.changeColorTypeModal_title}
        </Text>
        <CloseButton size={24} color={colors.black2} onPress={() => setModalVisible(false)} />
      </View>
      <ScrollView contentContainerStyle={styles.cards}>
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
      </ScrollView>
    </View>
  );
}

function useSheetHeight() {
  const { height } = useWindowDimensions();
  if (isAndroid) return height * 0.82;
  return height * (height < 668 ? 0.9 : 0.78);
}

const sheetStyles = ({ colors, text, spacing }: Theme, height: number) =>
  StyleSheet.create({
    sheet: {
      width: '100%',
      height,
      borderTopLeftRadius: 32,
      borderTopRightRadius: 32,
      backgroundColor: colors.white,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.small,
      padding: spacing.large,
    },
    title: { ...text.header2.normal, flexShrink: 1 },
    cards: { flexGrow: 1, justifyContent: 'center', gap: spacing.medium, paddingBottom: spacing.large },
  });
