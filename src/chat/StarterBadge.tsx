import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { fixedTextSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { useActiveCase } from './starterCases';

/** A badge on the stylist's tab while the stylist has something to say about a new result. */
export function StarterBadge() {
  const styles = useStyles(badgeStyles);
  if (!useActiveCase()) return null;
  return (
    <View style={styles.badge}>
      <Text style={styles.count}>1</Text>
    </View>
  );
}

const badgeStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    badge: {
      position: 'absolute',
      top: 8,
      right: 12,
      width: 16,
      height: 16,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 8,
      backgroundColor: colors.carnation,
    },
    count: { ...fixedTextSize(10, 14), fontWeight: '600', color: colors.white },
  });
