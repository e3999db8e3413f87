import { useEffect } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { FadingFooter } from '@/ui/FadingFooter';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AIStylistV2Sections } from '../flows';
import type { MatchResultLightParams } from '../screens';
import { useJudgedShot } from '../useJudgedShot';
import { PhotographedGarment } from './PhotographedGarment';
import { ShotCapabilitiesBlock } from './ShotCapabilitiesBlock';

/** Says briefly whether a garment suits the user. */
export default function MatchResultLightScreen({ route }: ScreenProps<MatchResultLightParams>) {
  const { shot, onContinue, onTryAnother, flow } = route.params;
  const { image_id, item } = shot;
  const styles = useStyles(pageStyles);
  const judged = useJudgedShot(image_id);
  const hasFailed = judged.error !== undefined;
  const match = hasFailed ? undefined : (judged.shot ?? shot).compatibility.score_compatibility_v2?.match;
  useEffect(() => {
    if (match === undefined) return;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistMatchDone, {
      from: flow,
      category_id: item.ml_category_group_id,
      stylist_section: AIStylistV2Sections.matchCheck,
      match,
    });
  }, [match, flow, item.ml_category_group_id]);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <NavBar title={strings.result} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <PhotographedGarment item={item} style={styles.picture} />
        {match !== undefined && (
          <View style={[styles.mark, match && styles.suits]}>
            <Icon name={match ? 'match' : 'noMatch'} size={44} />
          </View>
        )}
        <ShotCapabilitiesBlock judged={judged} />
      </ScrollView>
      <FadingFooter>
        {match !== false && !hasFailed ? (
          <LargeButton text={strings.continue} onPress={onContinue} />
        ) : (
          <>
            <LargeButton text={strings.tryAnotherItem} onPress={onTryAnother} />
            <LargeButton secondary text={strings.continue} onPress={onContinue} style={styles.plain} />
          </>
        )}
      </FadingFooter>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { alignItems: 'center', gap: spacing.large, padding: spacing.medium, paddingBottom: 180 },
    picture: { width: 186, height: 228 },
    mark: {
      width: 84,
      height: 84,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 42,
      backgroundColor: colors.grayish,
    },
    suits: { backgroundColor: colors.caper },
    plain: { borderColor: colors.transparent, backgroundColor: colors.transparent },
  });
