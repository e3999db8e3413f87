import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** A row of findings over the upper part of the photo. */
export function Panel({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles(pageStyles);
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { paddingTop: top }]}>
      <NavBar title={title} />
      <View style={styles.row}>{children}</View>
    </View>
  );
}

type PageProps = {
  title: string;
  /** A text about what the user can expect. Its end is bold. */
  promise?: [beginning: string, end: string];
  children: ReactNode;
};

/** A page of findings over the whole photo. */
export function Page({ title, promise, children }: PageProps) {
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[StyleSheet.absoluteFill, styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
      {promise && (
        <Text style={styles.promise}>
          {promise[0]}
          <Text style={styles.bold}>{promise[1]}</Text>
        </Text>
      )}
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    panel: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.white },
    row: {
      minHeight: 40,
      flexDirection: 'row',
      justifyContent: 'center',
      columnGap: spacing.extraSmall,
      paddingBottom: spacing.medium,
    },
    page: { overflow: 'hidden', justifyContent: 'space-between', backgroundColor: colors.white },
    title: { ...text.header2.normal, textAlign: 'center', margin: spacing.medium },
    promise: { ...text.header4.normal, fontWeight: '400', textAlign: 'center', margin: spacing.medium },
    bold: { fontWeight: '700' },
  });
