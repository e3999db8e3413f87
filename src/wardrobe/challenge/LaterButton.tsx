import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { TransparentButton } from '@/ui/buttons';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Closes the invitation to the challenge for good. */
export function LaterButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles(buttonStyles);
  return <TransparentButton text={strings.later} textStyles={styles.text} onPress={onPress} />;
}

const buttonStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({ text: { ...text.header4.normal, color: colors.black2 } });
