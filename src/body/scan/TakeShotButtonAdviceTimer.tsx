import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useAnnouncement } from '@/ui/useAnnouncement';
import { useStyles } from '@/ui/useStyles';

interface Props {
  /** Whether the camera shows its picture. */
  isReady: boolean;
  /** Whether the phone is held upright. Undefined until the sensor has reported. */
  isUpright?: boolean;
  /** 0 while no countdown runs. */
  secondsLeft: number;
  onPress: () => void;
}

/** The shutter button, the countdown, and advice while the phone isn't upright. */
export function TakeShotButtonAdviceTimer({ isReady, isUpright, secondsLeft, onPress }: Props) {
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles(barStyles, bottom);
  const isCounting = secondsLeft > 0;
  const canTake = isReady && isUpright;
  const advice = isUpright === false && `${strings.advice1}\n${strings.advice2}`;
  useAnnouncement(advice);
  return (
    <View style={styles.bar}>
      <View aria-live="polite">
        <Text style={styles.advice}>{advice}</Text>
      </View>
      <Touchable
        aria-label={isCounting ? strings.cancel : strings.takePhoto}
        disabled={!canTake}
        onPress={onPress}
        style={[styles.ring, !canTake && styles.disabled]}
      >
        <View style={isCounting ? styles.stop : styles.disc} />
      </Touchable>
      {isCounting && (
        <View role="timer" aria-live="assertive" style={styles.countdown}>
          <Text style={styles.seconds}>{secondsLeft}</Text>
        </View>
      )}
    </View>
  );
}

const barStyles = ({ colors, text, spacing, borderRadius }: Theme, bottom: number) =>
  StyleSheet.create({
    bar: { position: 'absolute', left: 0, right: 0, bottom: bottom + spacing.medium, alignItems: 'center' },
    advice: { ...text.header3.normal, marginBottom: spacing.large, textAlign: 'center', color: colors.white },
    ring: {
      width: 90,
      height: 90,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 6,
      borderColor: colors.white,
      borderRadius: borderRadius.round,
    },
    disabled: { opacity: 0.2 },
    disc: { width: 56, height: 56, borderRadius: borderRadius.round, backgroundColor: colors.white },
    stop: { width: 40, height: 40, borderRadius: 10, backgroundColor: colors.white },
    countdown: { position: 'absolute', right: 70, bottom: 95 },
    seconds: { ...textSize(96), fontWeight: '700', color: colors.white },
  });
