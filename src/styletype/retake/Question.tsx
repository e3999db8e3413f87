import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** A question of a retake, with its answers below. */
export function Question({ title, text, children }: { title: string; text?: string; children: ReactNode }) {
  const styles = useStyles(pageStyles);
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {text && <Text style={styles.text}>{text}</Text>}
      {children}
    </View>
  );
}

const pageStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, paddingTop: spacing.large },
    title: { ...text.header2.normal, textAlign: 'center', marginHorizontal: spacing.medium },
    text: {
      ...text.header4.normal,
      fontWeight: '400',
      textAlign: 'center',
      marginTop: spacing.extraSmall,
      marginHorizontal: spacing.medium,
    },
  });
