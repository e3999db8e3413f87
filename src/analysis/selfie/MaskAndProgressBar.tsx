import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ProgressBottomButtonNew } from '../ProgressBottomButtonNew';
import { PhotoAndMask } from './PhotoAndMask';
import { type Scan, usualMs } from './useProcessPhoto';

type Props = {
  scan: Scan;
  /** Milliseconds that the bar takes for its last stretch. */
  closingMs: number;
  isPaused: boolean;
  /** Called when the bar is full. */
  onEnd: () => void;
};

/** The photo during its analysis, with the progress. */
export function MaskAndProgressBar({ scan, closingMs, isPaused, onEnd }: Props) {
  const styles = useStyles(scanStyles);
  const runs = {
    prepared: { progress: 0 },
    sent: { progress: 50, duration: usualMs },
    slow: { progress: 90, duration: 2 * usualMs },
    done: { progress: 100, duration: closingMs },
  };
  return (
    <View style={styles.page}>
      <PhotoAndMask photo={scan.photo} colortypeTask={scan.task} />
      <View style={styles.strip}>
        <ProgressBottomButtonNew
          {...runs[scan.stage === 'over' ? 'done' : scan.stage]}
          text={strings.scanning}
          textStyle={styles.label}
          bottomBar
          animationPaused={isPaused}
          setFinishedAnimation={onEnd}
        />
      </View>
    </View>
  );
}

const scanStyles = ({ text }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    strip: { height: 40 },
    label: { ...text.header4.normal, textTransform: 'none' },
  });
