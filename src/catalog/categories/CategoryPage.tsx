import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Icon } from '@/ui/icons/Icon';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Header, Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

interface PageProps {
  title: string;
  /** The color of the items that the rows lead to, as a dot in the header. */
  color?: string;
  /** Above the rows. */
  heading?: string;
  children: ReactNode;
}

/** A page of categories, one below the other. */
export function CategoryPage({ title, color, heading, children }: PageProps) {
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={title}>{color && <View style={[styles.color, { backgroundColor: color }]} />}</NavBar>
      <PageScroll contentContainerStyle={styles.content}>
        {heading && <Header role="heading">{heading}</Header>}
        {children}
      </PageScroll>
    </SafeAreaView>
  );
}

interface ItemProps {
  text: string;
  /** Draws the text in the theme's color. */
  isMarked?: boolean;
  onPress: () => void;
}

export function CategoryItem({ text, isMarked, onPress }: ItemProps) {
  const styles = useStyles(pageStyles);
  const { colors } = useTheme();
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.row}>
      <Text style={[styles.text, isMarked && { color: colors.primary }]}>{text}</Text>
      <Icon name="forward" color={colors.black} />
    </JitterTouchableOpacity>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    color: { width: 16, height: 16, marginRight: spacing.mediumPlus, borderRadius: 8 },
    content: { gap: spacing.small, padding: spacing.mediumPlus },
    row: {
      minHeight: 54,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.extraSmall,
      backgroundColor: colors.white,
      ...elevation[2],
    },
    text: { ...text.header3.normal, flexShrink: 1 },
  });
