import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import type { AnalysisParams } from '../screens';
import { TakePhotoInstructionNew } from './TakePhotoInstructionNew';

/** Explains on one page how to take a selfie. Most ways to the analysis begin here. */
export default function TakePhotoInstructionScreenNew({
  route,
}: ScreenProps<AnalysisParams['takePhotoInstructionNew']>) {
  const { onContinue, fromScreen } = route.params ?? {};
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.photoInstructionsView, { fromScreen }), [fromScreen]);
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, 16) }]}>
      <NavBar />
      <TakePhotoInstructionNew onContinue={onContinue} fromScreen={fromScreen} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
