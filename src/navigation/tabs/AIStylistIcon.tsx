import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { latePart } from '@/ui/latePart';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { fixedTextSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

const StarterBadge = latePart(async () => (await import('@/chat/StarterBadge')).StarterBadge);

/** The stylist's tab in the middle of the bar. */
export function AIStylistIcon({ focused }: { focused: boolean }) {
  const { colors } = useTheme();
  const styles = useStyles(iconStyles);
  return (
    <View style={styles.circle}>
      <Icon name="stylist" size={26} color={focused ? colors.carnation : colors.black2} />
      <StarterBadge />
      <Text style={[styles.title, focused && { color: colors.carnation }]}>{strings.ai_Stylist}</Text>
    </View>
  );
}

const iconStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    circle: { width: 68, height: 68, alignItems: 'center', justifyContent: 'center', gap: 4 },
    title: { ...fixedTextSize(10), color: colors.gray26 },
  });
