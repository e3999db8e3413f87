import { StyleSheet, View } from 'react-native';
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

export function LoadingList() {
  const styles = useStyles(stateStyles);
  return (
    <View style={styles.page}>
      <Loader size="large" style={styles.loader} />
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
    row: { minWidth: 60, minHeight: 60, alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
    loader: { width: 'auto', height: 'auto' },
    retry: { width: 'auto', marginTop: spacing.medium },
  });
