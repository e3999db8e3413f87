import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = { onAdd: () => void; text?: string; style?: StyleProp<ViewStyle> };

/** A tile that leads to adding garments. */
export function WardrobeAddItem({ onAdd, text = strings.newItem, style }: Props) {
  const styles = useStyles(tileStyles);
  return (
    <Touchable onPress={onAdd} style={[styles.tile, style]}>
      <View style={styles.plus}>
        <Icon name="plus" color={styles.icon.color} />
      </View>
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

const tileStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    tile: {
      width: moderateScale(128),
      alignItems: 'center',
      justifyContent: 'center',
      rowGap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.grayish,
    },
    plus: {
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 22,
      backgroundColor: colors.carnation,
    },
    icon: { color: colors.white },
    text: { ...text.paragraph1.normal, fontWeight: '600', textAlign: 'center' },
  });
