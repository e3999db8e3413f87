import { StyleSheet, View } from 'react-native';
import { Checkmark } from '@/ui/controls/Checkmark';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import { Touchable, type TouchableProps } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import type { Shop } from '../mixWidgetStoresAndPartners';

type Props = TouchableProps & {
  item: Shop;
  /** Draws a ring and a check mark around a chosen shop. */
  withBorder?: boolean;
};

/** The round emblem of a shop with its name. */
export function StoreItem({ item: { title, icon_url }, withBorder = false, ...touchable }: Props) {
  const styles = useStyles(itemStyles);
  const { colors } = useTheme();
  return (
    <Touchable aria-label={title} {...touchable} style={[styles.item, touchable.style]}>
      <View style={[styles.ring, withBorder && styles.chosen]}>
        <RetryableImage source={{ uri: icon_url }} style={styles.icon} />
        {withBorder && (
          <View style={styles.badge}>
            <Checkmark color={colors.white} strokeWidth={2.4} />
          </View>
        )}
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

const itemStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    item: { alignItems: 'center', gap: spacing.ultraSmall },
    ring: { padding: 3, borderWidth: 2, borderColor: colors.transparent, borderRadius: borderRadius.round },
    chosen: { borderColor: colors.carnation },
    icon: {
      width: 76,
      height: 76,
      borderWidth: 1,
      borderColor: colors.gray7,
      borderRadius: 38,
      overflow: 'hidden',
    },
    badge: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      width: 24,
      height: 24,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderColor: colors.white,
      borderRadius: 12,
      backgroundColor: colors.carnation,
    },
    title: { ...text.paragraph1.normal, width: 100, textAlign: 'center' },
  });
