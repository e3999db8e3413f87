import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { ExclamationMark } from '@/ui/ExclamationMark';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useAnnouncement } from '@/ui/useAnnouncement';
import { useStyles } from '@/ui/useStyles';

/** Stands in for the verdict on a garment that can't be judged. */
export function NotJudged({ reason }: { reason: string }) {
  const styles = useStyles(boxStyles);
  const words = reason || strings.somethingWentWrong;
  useAnnouncement(words);
  return (
    <View role="alert" style={styles.box}>
      <ExclamationMark size={32} />
      <Text style={styles.text}>{words}</Text>
    </View>
  );
}

const boxStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    box: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.grayish,
    },
    text: { ...text.header4.normal, flex: 1 },
  });
