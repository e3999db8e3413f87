import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { preloadScreen } from '@/navigation/stackScreens';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useBodyTypeFirst } from '../parts/useBodyTypeFirst';
import { VideoInstructionSlides } from '../parts/VideoInstructionSlides';
import type { TakePhotoInstructionParams } from '../screens';

/** Explains with short films how to take a selfie, and opens the camera for the style type or for the colors. */
export default function TakePhotoInstructionScreenTest({ route }: ScreenProps<TakePhotoInstructionParams | undefined>) {
  const { fromScreen, colorAnalysis, onCTChange, retakeData } = route.params ?? {};
  const styles = useStyles(pageStyles);
  const { top } = useSafeAreaInsets();
  const { replace } = useTypedNavigation();
  const { isReady } = useBodyTypeFirst();
  useEffect(() => {
    if (isReady) KivAnalytics.sendEvent(AnalyticsEventsEnum.magic_userGuide_view);
  }, [isReady]);
  useEffect(() => preloadScreen(colorAnalysis ? 'colorAnalysisCamera' : 'styleTypeAnalysisScreen'), [colorAnalysis]);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.photoInstructionsView, { fromScreen }), [fromScreen]);
  if (!isReady) return null;

  const openCamera = () =>
    colorAnalysis
      ? replace(ScreenNames.colorAnalysisCamera, { onCTChange })
      : replace(ScreenNames.styleTypeAnalysisScreen, { retakeData, fromScreen });
  return (
    <View style={styles.page}>
      <VideoInstructionSlides start onFinishPress={openCamera} />
      <NavBar
        title={colorAnalysis ? strings.colorProfile : strings.styleProfile}
        style={[styles.header, { top }]}
        textStyle={styles.title}
      />
    </View>
  );
}

const pageStyles = ({ text }: Theme) =>
  StyleSheet.create({ page: { flex: 1 }, header: { position: 'absolute' }, title: text.header3.bold });
