import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { fixedTextSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { type Day, getChallengeDays } from './days';

const BAR_HEIGHT = 32;
const labelSize = fixedTextSize(10, 14);

type Props = { daysPassed: number; duration: number; style?: StyleProp<ViewStyle> };

/** A week of the challenge: the days that are done, the next one, and what is still to come. */
export function ChallengeDaysBar({ style, ...challenge }: Props) {
  const styles = useStyles(barStyles);
  const days = getChallengeDays(challenge);
  const passed = days.filter(({ state }) => state === 'passed');
  const others = days.filter(({ state }) => state !== 'passed');
  return (
    <View style={[styles.bar, style]}>
      {passed.length > 0 && (
        <View style={[styles.days, { flex: passed.length }]}>
          <LinearGradient
            colors={[`${styles.red.color}00`, `${styles.red.color}40`, `${styles.red.color}40`]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.band}
          />
          {passed.map((day) => (
            <DayElement key={day.dayNumber} {...day} />
          ))}
        </View>
      )}
      {others.map((day) => (
        <DayElement key={day.dayNumber} {...day} />
      ))}
    </View>
  );
}

function DayElement({ dayNumber, state }: Day) {
  const styles = useStyles(barStyles);
  const { day } = strings;
  const word = day.length > 3 ? `${day[0]}.` : day;
  const mark = { passed: styles.white.color, current: undefined, future: styles.faint.color }[state];
  return (
    <View style={styles.day}>
      <Text numberOfLines={1} style={[styles.label, state === 'current' && styles.current]}>
        {word} {dayNumber}
      </Text>
      <View style={styles.place}>
        <View style={[styles.circle, styles[state]]}>{mark && <Icon name="hanger" size={14} color={mark} />}</View>
      </View>
    </View>
  );
}

const barStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', width: '100%' },
    days: { flexDirection: 'row' },
    band: {
      position: 'absolute',
      top: labelSize.lineHeight,
      left: -spacing.medium,
      right: 6,
      height: BAR_HEIGHT,
      borderTopRightRadius: 16,
      borderBottomRightRadius: 16,
    },
    day: { flex: 1, alignItems: 'center' },
    label: {
      ...text.tiny.normal,
      ...labelSize,
      fontWeight: '700',
      textTransform: 'uppercase',
      color: `${colors.black}66`,
    },
    place: { height: BAR_HEIGHT, justifyContent: 'center' },
    circle: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center', borderRadius: 13, borderWidth: 2 },
    passed: { borderColor: colors.carnation, backgroundColor: colors.carnation },
    current: { borderColor: colors.carnation, color: colors.black },
    future: { borderColor: colors.white, backgroundColor: colors.white },
    red: { color: colors.carnation },
    white: { color: colors.white },
    faint: { color: colors.gray10 },
  });
