import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Backdrop } from './Backdrop';
import { DurationItem } from './DurationItem';
import { LaterButton } from './LaterButton';

const durations = [7, 14, 21] as const;

const drawings = ['tee', 'trousers', 'boots', 'coat', 'glasses', 'sneakers'] as const;

type Props = { onButtonPress: (duration: number) => void; isLoading: boolean; onClose: () => void };

/** Asks for how many days the challenge is to last. */
export function DurationSlide({ onButtonPress, isLoading, onClose }: Props) {
  const styles = useStyles(slideStyles);
  const { top, bottom } = useSafeAreaInsets();
  const [duration, setDuration] = useState<number>();
  const accent = (text: string) => <Text style={styles.accent}>{text}</Text>;
  const descriptions = {
    7: strings.digitize7desc,
    14: strings.digitize14desc,
    21: (
      <>
        {accent(strings.bestChoice)}
        {strings.digitizeAll}
      </>
    ),
  };
  return (
    <View style={[styles.slide, { paddingTop: top, paddingBottom: Math.max(bottom, styles.slide.padding) }]}>
      <Backdrop icons={drawings} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.circle}>
          <Icon name="hanger" size={42} strokeWidth={1.4} color={styles.hanger.color} />
        </View>
        <Text role="heading" style={styles.title}>
          {strings.chooseChallengeDuration}
        </Text>
        <View role="radiogroup" style={styles.rows}>
          {durations.map((days) => (
            <DurationItem
              key={days}
              selected={days === duration}
              onSelect={() => setDuration(days)}
              title={`${days} ${strings.daysWithStylist}`}
              description={descriptions[days]}
            />
          ))}
        </View>
        <Text style={styles.text}>
          {duration ? strings.challengeSetup_title1 : strings.challengeYourself}
          {accent(duration ? strings.challengeSetup_title2 : strings.withAStreak)}
          {duration ? strings.challengeSetup_title3 : null}
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        <LargeButton
          text={strings.continue}
          withArrow={!isLoading}
          isLoading={isLoading}
          disabled={!duration || isLoading}
          disabledButtonColor={styles.disabled.backgroundColor}
          disabledTextColor={styles.disabled.color}
          style={styles.button}
          onPress={() => duration && onButtonPress(duration)}
        />
        <LaterButton onPress={onClose} />
      </View>
    </View>
  );
}

const slideStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, padding: spacing.medium },
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', rowGap: spacing.medium },
    circle: {
      width: 80,
      height: 80,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 40,
      backgroundColor: colors.carnation,
    },
    hanger: { color: colors.white },
    title: { ...text.header2.bold, textAlign: 'center' },
    rows: { alignSelf: 'stretch', rowGap: spacing.small },
    text: { ...text.header4.normal, textAlign: 'center', minHeight: 58 },
    buttons: { paddingTop: spacing.small, rowGap: spacing.medium },
    button: { borderWidth: 0 },
    disabled: { color: colors.white, backgroundColor: colors.blackTransparent },
    accent: { color: colors.carnation },
  });
