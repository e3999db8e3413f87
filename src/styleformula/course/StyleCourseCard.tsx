import { StyleSheet, View } from 'react-native';
import { useNavigationParamsContext } from '@/state/navigationParams';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ElevationBlock } from '@/ui/controls/ElevationBlock';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import type { CourseCard } from './useStyleCourseCards';

/** A step of the style course. It can be pressed once the steps before are done. */
export function StyleCourseCard({ card, isLast }: { card: CourseCard; isLast: boolean }) {
  const { type, picture, title, counts, minutes, isDone, isLocked } = card;
  const { setStyleFormulaEditFlow } = useNavigationParamsContext();
  const styles = useStyles(cardStyles);
  function begin() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.courseTaskStart, { taskName: type });
    card.open();
    setStyleFormulaEditFlow('Course');
  }
  return (
    <View style={styles.row}>
      <View style={styles.path}>
        <LockCheckBox isDone={isDone} isLocked={isLocked} />
        {!isLast && <View style={styles.connector} />}
      </View>
      <View style={[styles.panel, isLocked && styles.locked]}>
        <ElevationBlock onPress={isDone || isLocked ? undefined : begin} containerStyles={styles.card}>
          <Image source={picture} alt="" style={styles.picture} />
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            {counts && <Text style={styles.counts}>{counts}</Text>}
            <View style={styles.badge}>
              <Icon name="clock" size={12} />
              <Text style={styles.time}>{minutes} mins</Text>
            </View>
          </View>
          {!isDone && <Icon name="forward" size={18} />}
        </ElevationBlock>
      </View>
    </View>
  );
}

function LockCheckBox({ isDone, isLocked }: { isDone: boolean; isLocked: boolean }) {
  const { colors } = useTheme();
  const styles = useStyles(cardStyles);
  return (
    <View style={[styles.box, isLocked && styles.lockedBox, isDone && styles.doneBox]}>
      {isDone ? (
        <Icon name="check" size={10} strokeWidth={3} color={colors.white} />
      ) : (
        isLocked && <Icon name="lock" size={10} color={colors.white} />
      )}
    </View>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: spacing.small },
    path: { alignItems: 'center', paddingTop: 41 },
    connector: { position: 'absolute', top: 65, bottom: -35, width: 1, backgroundColor: colors.gray5 },
    box: {
      width: 18,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: `${colors.black2}4D`,
      borderRadius: 6,
    },
    lockedBox: { borderWidth: 0, backgroundColor: `${colors.black2}4D` },
    doneBox: { borderWidth: 0, backgroundColor: colors.carnation },
    panel: { flex: 1 },
    locked: { opacity: 0.5 },
    card: { minHeight: 100, alignItems: 'center', gap: spacing.small },
    picture: { width: 68, height: 68 },
    texts: { flex: 1, alignItems: 'flex-start', gap: spacing.ultraSmall },
    title: text.paragraph1.bold,
    counts: { ...text.paragraph2.normal, opacity: 0.65 },
    badge: {
      minHeight: 24,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.ultraSmall,
      paddingHorizontal: spacing.extraSmall,
      borderRadius: borderRadius.round,
      backgroundColor: colors.brandLight,
    },
    time: text.paragraph2.normal,
  });
