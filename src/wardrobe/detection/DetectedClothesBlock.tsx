import { ScrollView, StyleSheet } from 'react-native';
import { findSlice } from '@/api/findSlice';
import type { UserClothingItem } from '@/api/records';
import type { OneToManyResult } from '@/api/userClothingItemsAPI';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';
import { Image } from '@/ui/Image';
import { moderateScale } from '@/ui/scale';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { SelectType } from '../addItem';
import { useGarmentName } from '../useGarmentName';
import { DetectedPhotoAndDescription } from './DetectedPhotoAndDescription';

type Props = {
  data: OneToManyResult;
  selectType: SelectType;
  /** Ids of the garments chosen. */
  selected: ReadonlySet<number>;
  /** Called with the garment that was tapped. */
  setSelected: (item: UserClothingItem) => void;
  /** The photo's number among all, counted from 1. */
  index: number;
};

/** The garments found on one photo, to choose from. */
export function DetectedClothesBlock({ data, selectType, selected, setSelected, index }: Props) {
  const styles = useStyles(cardStyles);
  const nameOf = useGarmentName();
  const isRadio = selectType === SelectType.radio;
  return (
    <>
      <DetectedPhotoAndDescription index={index} thumbnail={data.thumbnail} itemsLength={data.items.length} />
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {data.items.map((item) => (
          <Touchable
            key={item.image_id}
            role={isRadio ? 'radio' : 'checkbox'}
            aria-checked={selected.has(item.image_id)}
            aria-label={nameOf(item)}
            onPress={() => setSelected(item)}
            style={[styles.card, selected.has(item.image_id) && styles.chosen]}
          >
            <Image
              source={{ uri: findSlice(item.slices_info, moderateScale(100))?.url }}
              alt=""
              contentFit="contain"
              style={styles.picture}
            />
            <RoundSquareCheckbox
              type={isRadio ? 'round' : 'square'}
              value={selected.has(item.image_id)}
              style={styles.mark}
            />
          </Touchable>
        ))}
      </ScrollView>
    </>
  );
}

const cardStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    cards: { columnGap: spacing.small, padding: spacing.medium },
    card: {
      width: moderateScale(150),
      height: moderateScale(190),
      borderRadius: borderRadius.medium,
      borderWidth: 1.5,
      borderColor: colors.gray29,
      overflow: 'hidden',
    },
    chosen: { borderColor: colors.primaryWomen },
    picture: { flex: 1, margin: spacing.extraSmall },
    mark: { position: 'absolute', right: spacing.extraSmall, bottom: spacing.extraSmall },
  });
