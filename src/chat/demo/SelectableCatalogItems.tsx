import { ScrollView, StyleSheet, View } from 'react-native';
import { findSlice } from '@/api/findSlice';
import type { ClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { RetryableImage } from '@/ui/RetryableImage';
import { getScreenSize } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { messageStyles } from '../message/messageStyles';

interface Props {
  items: readonly ClothingItem[];
  onItemSelect?: (item: ClothingItem) => void;
}

const halfWidth = getScreenSize().width / 2;

/** Items from the shops, of which the user chooses one. */
export function SelectableCatalogItems({ items, onItemSelect }: Props) {
  const row = useStyles(messageStyles);
  const styles = useStyles(cardStyles);
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={row.row}
    >
      {items.map((item) => (
        <Touchable
          key={item.clothing_item_id}
          aria-label={`${strings.select} ${item.title}`}
          onPress={() => onItemSelect?.(item)}
          style={styles.card}
        >
          <View style={styles.picture}>
            <RetryableImage
              source={{ uri: findSlice(item.images[0]?.slices_info, halfWidth)?.url }}
              contentFit="contain"
              style={styles.image}
            />
          </View>
          <View style={styles.select}>
            <Text style={styles.selectText}>{strings.select}</Text>
          </View>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const cardStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    card: { width: halfWidth - 32, rowGap: 16 },
    picture: {
      padding: 12,
      borderRadius: borderRadius.medium,
      overflow: 'hidden',
      backgroundColor: colors.gray15,
    },
    image: { width: '100%', height: 152 },
    select: {
      paddingVertical: 16,
      alignItems: 'center',
      borderRadius: borderRadius.medium,
      backgroundColor: colors.gray15,
    },
    selectText: { ...textSize(16), fontWeight: '600', textTransform: 'capitalize' },
  });
