import { Image, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { AlertText } from '@/ui/alerts';
import { LargeButton } from '@/ui/LargeButton';
import { appLoader } from '@/ui/loaders/appLoader';
import { DrawnLoader } from '@/ui/loaders/DrawnLoader';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Shows until the quiz is loaded. If that takes long, it offers to try again. */
export function QuizLoading({ isLate, onRetry }: { isLate: boolean; onRetry: () => void }) {
  const styles = useStyles(pageStyles);
  if (!isLate) {
    return (
      <View accessible role="progressbar" aria-label={strings.loading} style={styles.page}>
        <DrawnLoader loader={appLoader} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <Image source={require('../../../assets/images/noConnectionOnLight.png')} alt="" style={styles.picture} />
      <AlertText style={styles.message}>{strings.badConnection2}</AlertText>
      <LargeButton text={strings.connectionButton} onPress={onRetry} style={styles.button} />
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.large,
      padding: spacing.large,
      backgroundColor: colors.white,
    },
    picture: { width: 240, height: 200 },
    message: { ...text.header3.normal, textAlign: 'center' },
    button: { alignSelf: 'stretch' },
  });
