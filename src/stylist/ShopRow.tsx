import { StyleSheet, View } from 'react-native';
import { ForwardArrow } from '@/ui/ForwardArrow';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { HangerCircle } from './HangerCircle';

interface Props {
  title: string;
  icon: string;
  /** The stylist works on this shop's site: her badge says so. */
  hasStylist?: boolean;
  onPress: () => void;
}

/** A shop in a list. */
export function ShopRow({ title, icon, hasStylist, onPress }: Props) {
  const styles = useStyles(rowStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.row}>
      <View style={[styles.icon, hasStylist && styles.ring]}>
        {icon && <RetryableImage source={{ uri: icon }} style={styles.picture} />}
        {hasStylist && <HangerCircle style={styles.badge} />}
      </View>
      <Text style={styles.title}>{title}</Text>
      <ForwardArrow color={styles.title.color} />
    </JitterTouchableOpacity>
  );
}

const rowStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    row: {
      ...elevation[3],
      height: 76,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.medium,
      marginHorizontal: 16,
      marginBottom: spacing.small,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    icon: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
    ring: { borderWidth: 1.5, borderRadius: 30, borderColor: colors.carnation },
    badge: { position: 'absolute', top: -2, right: -2 },
    picture: { width: 48, height: 48, borderRadius: 24 },
    title: { ...text.header4.normal, flex: 1 },
  });
