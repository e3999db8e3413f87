import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { counted } from '@/i18n/strings';
import { NavBar } from '@/ui/NavBar';
import { PageEnd } from '@/ui/PageScroll';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The layout of all grids of garments, so that they look alike. */
export const grid = { columns: 2, gap: 14, inset: 16, footer: <PageEnd /> };
/** The width of a card, in a window of this width. */
export const cardWidth = (window: number) => (window - 2 * grid.inset - grid.gap) / 2;

/** A page with a list under its title. `action` stands at the title's right. */
export function ListPage({ title, action, children }: { title: string; action?: ReactNode; children: ReactNode }) {
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={title}>{action}</NavBar>
      {children}
    </SafeAreaView>
  );
}

/** The number of entries, above a list. While it is unknown, an empty line keeps the place. */
export function ListCount({ count, one, many }: { count: number | undefined; one: string; many: string }) {
  const styles = useStyles(pageStyles);
  return <Text style={styles.count}>{count === undefined ? ' ' : counted(count, one, many)}</Text>;
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    count: { ...text.paragraph1.normal, color: colors.darkGray, textAlign: 'center', marginBottom: spacing.medium },
  });
