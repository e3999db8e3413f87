import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { fixedTextSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

/** Shows where the body should be: a frame, open at the feet. Below it, which of the two photos comes next. */
export function CameraFrames({ step }: { step: 1 | 2 }) {
  const styles = useStyles(frameStyles);
  return (
    <View style={styles.frame}>
      <View style={[styles.foot, styles.left]} />
      <View style={[styles.foot, styles.right]} />
      <View style={styles.steps}>
        {[1, 2].map((each) => (
          <View key={each} style={[styles.step, each === step && styles.current]}>
            <Text style={[styles.number, each === step && styles.currentNumber]}>{each}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const line = 3;

const frameStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    frame: {
      position: 'absolute',
      top: 60,
      alignSelf: 'center',
      width: '70%',
      height: '76%',
      borderWidth: line,
      borderBottomWidth: 0,
      borderColor: colors.green3,
      pointerEvents: 'none',
    },
    foot: { position: 'absolute', bottom: 0, width: 76, height: line, backgroundColor: colors.green3 },
    left: { left: 0 },
    right: { right: 0 },
    steps: { position: 'absolute', bottom: 52, alignSelf: 'center', flexDirection: 'row', gap: spacing.semiSmall },
    step: {
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.white,
      borderRadius: borderRadius.round,
    },
    current: { backgroundColor: colors.white },
    number: { ...fixedTextSize(12), color: colors.white },
    currentNumber: { ...fixedTextSize(20), color: colors.gray2 },
  });
