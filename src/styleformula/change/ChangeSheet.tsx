import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '@/ui/buttons';
import { useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

interface Props {
  title: string;
  /** By default, the height of the content. */
  height?: number;
  /** One card for each way. */
  children: ReactNode;
}

/** The bottom sheet that offers ways to change a part of the style formula. */
export function ChangeSheet({ title, height, children }: Props) {
  const { setModalVisible } = useModal();
  const { colors } = useTheme();
  const styles = useStyles(sheetStyles, useSafeAreaInsets());
  return (
    <View style={[styles.sheet, { height }]}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <CloseButton size={24} color={colors.black2} onPress={() => setModalVisible(false)} />
      </View>
      <ScrollView contentContainerStyle={styles.cards}>{children}</ScrollView>
    </View>
  );
}

const sheetStyles = ({ colors, text, spacing }: Theme, { top, bottom }: EdgeInsets) =>
  StyleSheet.create({
    sheet: {
      width: '100%',
      flexShrink: 1,
      marginTop: top,
      borderTopLeftRadius: 32,
      borderTopRightRadius: 32,
      backgroundColor: colors.white,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.small,
      padding: spacing.large,
    },
    title: { ...text.header2.normal, flexShrink: 1 },
    cards: {
      flexGrow: 1,
      justifyContent: 'center',
      gap: spacing.medium,
      paddingBottom: Math.max(bottom, spacing.large),
    },
  });
