import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { preloadScreen } from '@/navigation/stackScreens';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { useModal } from '@/ui/ModalProvider';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useBodyTypeFirst } from '../parts/useBodyTypeFirst';
import { useKeepColors } from './useKeepColors';
import { WhiteSheetInstructionSlides } from './WhiteSheetInstructionSlides';

/** Asks for another selfie with a white sheet of paper, and opens the camera. */
export default function PhotoInstructionWhiteSheetScreen({ route }: ScreenProps<{ fromScreen?: string } | undefined>) {
  const fromScreen = route.params?.fromScreen;
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const { setModalVisible } = useModal();
  const { isReady } = useBodyTypeFirst();
  const keepColors = useKeepColors();
  const [slideIndex, setSlideIndex] = useState(0);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.photoInstructionsView, { fromScreen }), [fromScreen]);
  useEffect(() => preloadScreen('colorAnalysisCamera'), []);
  if (!isReady) return null;

  function leave() {
    navigation.goBack();
    setModalVisible(true);
  }
  return (
    <SafeAreaView edges={slideIndex ? ['top', 'bottom'] : ['bottom']} style={styles.page}>
      {slideIndex > 0 && (
        <NavBar title={strings.whiteSheetError_navbar} onBackButtonPress={leave} textStyle={styles.header} />
      )}
      <WhiteSheetInstructionSlides
        slideIndex={slideIndex}
        setSlideIndex={setSlideIndex}
        onFinishPress={() => navigation.replace(ScreenNames.colorAnalysisCamera, { onContinue: keepColors })}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white }, header: text.header2.bold });
