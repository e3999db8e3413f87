import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { PictureSlice } from '@/api/account';
import { findSlice } from '@/api/findSlice';
import { Icon } from '@/ui/icons/Icon';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { spacing, type Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = { selected: boolean; onPress: () => void; slices: PictureSlice[] | undefined; label: string };

/** One garment to choose. */
export function ClothingElement({ selected, onPress, slices, label }: Props) {
  const styles = useStyles(tileStyles);
  const side = useWindowDimensions().width / 2 - 2 * spacing.small;
  const uri = findSlice(slices, side)?.url;
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      aria-label={label}
      onPress={onPress}
      style={[styles.tile, { width: side, height: side }]}
    >
      {uri ? <RetryableImage source={{ uri }} contentFit="contain" style={styles.picture} /> : null}
      <View style={styles.veil} />
      <Text style={styles.label}>{label}</Text>
      <View style={[styles.circle, selected && styles.chosen]}>
        {selected && <Icon name="check" size={14} color={styles.veil.color} />}
      </View>
    </Touchable>
  );
}

const tileStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    tile: { borderRadius: borderRadius.extraSmall, overflow: 'hidden', backgroundColor: colors.white },
    picture: { flex: 1, margin: '10%' },
    veil: { ...StyleSheet.absoluteFill, color: colors.white, backgroundColor: `${colors.black}14` },
    label: {
      ...text.paragraph2.normal,
      position: 'absolute',
      left: spacing.extraSmall,
      bottom: spacing.extraSmall,
      paddingHorizontal: spacing.extraSmall,
      paddingVertical: 2,
      borderRadius: 10,
      overflow: 'hidden',
      backgroundColor: colors.white,
    },
    circle: {
      position: 'absolute',
      right: spacing.extraSmall,
      bottom: spacing.extraSmall,
      width: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      borderWidth: 1,
      borderColor: colors.gray21,
      backgroundColor: colors.white,
    },
    chosen: { borderColor: colors.black, backgroundColor: colors.black },
  });
