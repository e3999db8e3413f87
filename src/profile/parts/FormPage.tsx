import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import type { Theme } from '@/ui/theme';
import { useFieldsInSight } from '@/ui/useFieldsInSight';
import { useStyles } from '@/ui/useStyles';

interface Props {
  header: ReactNode;
  children: ReactNode;
  /** The button at the bottom; it stays above the keyboard. */
  footer?: ReactNode;
  /** Scrolls to the end when the keyboard opens, for pages whose last elements are the fields. */
  endsInFields?: boolean;
}

/** A page with fields. The keyboard covers neither the fields nor the button. */
export function FormPage({ header, children, footer, endsInFields = false }: Props) {
  const fieldsInSight = useFieldsInSight(endsInFields);
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView style={styles.page}>
      {header}
      <AboveKeyboard>
        <ScrollView {...fieldsInSight} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
        {footer && <View style={styles.footer}>{footer}</View>}
      </AboveKeyboard>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { flexGrow: 1, gap: spacing.medium, padding: spacing.medium },
    footer: { gap: spacing.small, paddingHorizontal: spacing.medium, paddingBottom: spacing.medium },
  });
