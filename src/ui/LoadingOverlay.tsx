import { StyleSheet, View } from 'react-native';
import { appLoader } from './loaders/appLoader';
import { DrawnLoader } from './loaders/DrawnLoader';
import { Text } from './Text';
import type { Theme } from './theme';
import { useStyles } from './useStyles';

/** A loader in the middle of its parent, with a text that says what is taking so long. */
export function LoadingOverlay({ title, subTitle }: { title: string; subTitle?: string }) {
  const styles = useStyles(overlayStyles);
  return (
    <View role="status" style={styles.box}>
      <DrawnLoader loader={appLoader} />
      <Text style={styles.title}>{title}</Text>
      {subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
    </View>
  );
}

const overlayStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    box: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.large },
    title: { ...text.header3.bold, marginTop: 16, textAlign: 'center' },
    subTitle: { ...text.header4.normal, marginTop: 4, textAlign: 'center' },
  });
