import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { BodyTypeCard } from './BodyTypeCard';
import { AddMeasurementsCard, ReadyMeasurementsCard } from './MeasurementsCards';

/** What is known about the user's body, and the ways to change it. A height alone doesn't count as measured. */
export function BodyTypeAndMeasurementsBlock({ fromScreen }: { fromScreen?: string }) {
  const { navigate } = useTypedNavigation();
  const { body_measurements } = useAccountContext();
  const isMeasured = Object.values(body_measurements).filter(Boolean).length > 1;
  const styles = useStyles(blockStyles);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyAnalysisView, { fromScreen }), [fromScreen]);
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {strings.bodyAndTypeMeasurements}
      </Text>
      <BodyTypeCard onPress={() => navigate('changeBodyType', { fromScreen: fromScreen ?? '' })} />
      {isMeasured ? (
        <ReadyMeasurementsCard onPress={() => navigate('bodyMeasurementsScreen', { fromScreen })} />
      ) : (
        <AddMeasurementsCard onPress={() => navigate('enterBodyMeasurementsSlidesScreen')} />
      )}
    </View>
  );
}

const blockStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    block: { gap: spacing.extraSmall },
    title: { ...text.display, marginBottom: spacing.ultraSmall },
  });
