import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CircleProgress } from '@/ui/controls/CircleProgress';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { texts } from './texts';

/** How complete the style profile is, with a button to complete it. */
export function PersonalStyleInformer() {
  const styles = useStyles(cardStyles);
  const { colors } = useTheme();
  const { navigate } = useTypedNavigation();
  const { score = 0 } = useAccountContext().accuracy ?? {};
  const [progress] = useState(() => new Animated.Value(score));
  useEffect(() => progress.setValue(score), [progress, score]);

  function elevate() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.ProfileLevelUp);
    navigate(ScreenNames.myStyleFormula);
  }

  const needs: [icon: IconName, text: string][] = [
    ['selfie', texts.selfie],
    ['quiz', texts.quiz],
    ['measure', texts.parameters],
  ];
  return (
    <Touchable onPress={elevate} style={styles.card}>
      <View style={styles.row}>
        <CircleProgress
          size={48}
          strokeWidth={12}
          progress={progress}
          progressColor={colors.dark80Color}
          backgroundColor={colors.grayNickel}
          aria-label={texts.elevate}
        >
          <View />
        </CircleProgress>
        <View style={styles.texts}>
          <Text style={styles.score}>{`${score}${texts.completed}`}</Text>
          <Text role="heading" style={styles.title}>
            {texts.elevate}
          </Text>
        </View>
      </View>
      <Text style={styles.text}>{texts.howTo}</Text>
      <View style={styles.needs}>
        {needs.map(([icon, text]) => (
          <View key={icon} style={styles.need}>
            <Icon name={icon} size={30} />
            <Text style={styles.needText}>{text}</Text>
          </View>
        ))}
      </View>
      <LargeButton text={texts.elevateNow} withArrow />
    </Touchable>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.grayish,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    texts: { flex: 1 },
    score: text.paragraph1.uppercase,
    title: text.header3.bold,
    text: text.paragraph1.normal,
    needs: { flexDirection: 'row', justifyContent: 'space-between' },
    need: { flex: 1, alignItems: 'center', gap: spacing.extraSmall },
    needText: { ...text.paragraph1.normal, textAlign: 'center' },
  });
