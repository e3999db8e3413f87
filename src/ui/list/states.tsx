import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { AlertText } from '../alerts';
import { LightButton } from '../buttons';
import { Loader } from '../Loader';
import { Text } from '../Text';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

/** Shown when the first page of a list has failed to load. */
export function FailedList({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles(stateStyles);
  return (
    <View style={styles.page}>
      <AlertText style={styles.text}>{strings.catalogEmpty_emptyFailed}</AlertText>
      <Retry onPress={onRetry} />
    </View>
  );
}

export function EmptyList() {
  const styles = useStyles(stateStyles);
  return (
    <View style={styles.page}>
      <Text style={styles.text}>{strings.noItemsDefault}</Text>
    </View>
  );
}

const patienceMs = 15_000;

/** Says after a while that the line is slow: on a dead one, the request is repeated for minutes before it fails. */
export function LoadingList() {
  const styles = useStyles(stateStyles);
  const [isSlow, setIsSlow] = useState(false);
  useTimer(() => setIsSlow(true), patienceMs);
  return (
    <View style={styles.page}>
      <Loader size="large" style={styles.loader} />
      {isSlow && <AlertText style={[styles.text, styles.slow]}>{strings.connectionErrorTitle}</AlertText>}
    </View>
  );
}

/** The row below the last item: a loader while the next page loads, or a button to try again when it has failed. */
export function NextPageRow({ hasFailed, onRetry }: { hasFailed: boolean; onRetry: () => void }) {
  const styles = useStyles(stateStyles);
  return <View style={styles.row}>{hasFailed ? <Retry onPress={onRetry} /> : <Loader style={styles.loader} />}</View>;
}

function Retry({ onPress }: { onPress: () => void }) {
  const styles = useStyles(stateStyles);
  return <LightButton text={strings.internetNotAvailable_button} onPress={onPress} style={styles.retry} />;
}

const stateStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, minHeight: 220, padding: spacing.large, alignItems: 'center', justifyContent: 'center' },
    text: { ...text.paragraph1.normal, color: colors.darkGray, textAlign: 'center' },
    slow: { marginTop: spacing.medium },
    row: { minWidth: 60, minHeight: 60, alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
    loader: { width: 'auto', height: 'auto' },
    retry: { width: 'auto', marginTop: spacing.medium },
  });
