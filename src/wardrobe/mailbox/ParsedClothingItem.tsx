import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { findSlice } from '@/api/findSlice';
import type { UserClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';
import { RetryableImage } from '@/ui/RetryableImage';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const IMAGE_SIZE = moderateScale(100);

type Props = { shot: UserClothingItem; selected: boolean; onPress: () => void; style?: StyleProp<ViewStyle> };

/** A garment that the user has bought, with date and shop. */
export function ParsedClothingItem({ shot, selected, onPress, style }: Props) {
  const styles = useStyles(rowStyles);
  const { item_title: title, order_time: time, order_store: store } = shot.additional_info;
  const uri = findSlice(shot.slices_info, IMAGE_SIZE)?.url;
  const order = [time && `${strings.orderDate}: ${dayOf(time)}`, store && `${strings.store}: ${store}`].filter(Boolean);
  return (
    <Touchable
      role="checkbox"
      aria-checked={selected}
      aria-label={[title || strings.item, ...order].join(', ')}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <View style={styles.frame}>
        {uri ? <RetryableImage source={{ uri }} contentFit="contain" style={styles.whole} /> : null}
        <View style={[styles.whole, styles.veil]} />
      </View>
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.order}>{order.join('\n')}</Text>
      </View>
      <RoundSquareCheckbox type="square" value={selected} />
    </Touchable>
  );
}

/** "2026.02.03", in the user's time zone. */
function dayOf(seconds: number) {
  const day = new Date(seconds * 1000);
  const two = (part: number) => String(part).padStart(2, '0');
  return [day.getFullYear(), two(day.getMonth() + 1), two(day.getDate())].join('.');
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacing.medium },
    frame: {
      width: IMAGE_SIZE,
      height: IMAGE_SIZE,
      borderRadius: borderRadius.small,
      overflow: 'hidden',
      backgroundColor: colors.gray22,
    },
    whole: StyleSheet.absoluteFill,
    veil: { backgroundColor: 'rgba(0, 0, 0, 0.08)' },
    words: { flex: 1, rowGap: spacing.ultraSmall },
    title: text.header4.bold,
    order: { ...text.paragraph2.normal, opacity: 0.6 },
  });
