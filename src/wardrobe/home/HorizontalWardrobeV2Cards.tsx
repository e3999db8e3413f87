import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { Loader } from '@/ui/Loader';
import { FailedList } from '@/ui/list/states';
import { moderateScale } from '@/ui/scale';
import { spacing } from '@/ui/theme';
import { texts } from '../parts/texts';
import { useGarmentRow } from '../parts/useGarmentRow';
import { WardrobeAddItem } from '../parts/WardrobeAddItem';
import { useWardrobeAddItemWithVideoInstruction } from '../useWardrobeAddItemWithVideoInstruction';
import { WardrobeV2ItemCard } from '../WardrobeV2ItemCard';
import { FiltersRow } from './FiltersRow';
import { WardrobePlaceholderV2 } from './WardrobePlaceholderV2';

type Props = {
  /** A group of kinds, like tops, and its name. */
  categoryGroupId: number;
  headerText: string;
  showAddButton?: boolean;
};

/** The newest garments of one group, with a button that opens all of them. */
export function HorizontalWardrobeV2Cards({ categoryGroupId, headerText, showAddButton }: Props) {
  const navigation = useTypedNavigation();
  const addItem = useWardrobeAddItemWithVideoInstruction();
  const { MLCategoryGroups } = useHandbooksContext();
  const [selected, setSelected] = useState<number[]>([]);
  const groups = selected.join(',') || undefined;
  const row = useGarmentRow({
    is_liked: true,
    ml_category_group_type_id: categoryGroupId,
    ml_category_group_id: groups,
  });

  const toggle = (id: number) =>
    setSelected((now) => (now.includes(id) ? now.filter((one) => one !== id) : [...now, id]));
  const add = () => addItem({ sourcePath: headerText });
  const openAll = () =>
    navigation.navigate(ScreenNames.wardrobeMyItems, {
      ml_category_group_type_id: String(categoryGroupId),
      filters: { ml_category_group_id: selected.length > 0 ? selected : null },
      fromScreen: getCurrentRoute(navigation)?.name,
    });
  const isEmpty = row.items.length === 0;

  return (
    <CarouselWrapper headerText={headerText} hideActionButton={isEmpty} onActionButtonPress={openAll}>
      <FiltersRow
        data={MLCategoryGroups.filter((group) => group.ml_category_group_type_id === categoryGroupId)}
        selected={selected}
        handleSelect={toggle}
        handleAll={() => setSelected([])}
        allTitle={texts.allOfGroup.replace('%0', headerText)}
      />
      {row.isLoading ? (
        <Loader style={styles.loader} />
      ) : row.hasFailed ? (
        <FailedList onRetry={row.refresh} />
      ) : isEmpty ? (
        <WardrobePlaceholderV2 mlCategoryGroupTypeId={categoryGroupId} onAdd={add} />
      ) : (
        <ScrollView
          horizontal
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          {showAddButton && <WardrobeAddItem onAdd={add} />}
          {row.items.map((shot) => (
            <WardrobeV2ItemCard key={shot.image_id} item={shot} />
          ))}
        </ScrollView>
      )}
    </CarouselWrapper>
  );
}

const styles = StyleSheet.create({
  row: { columnGap: spacing.small, paddingHorizontal: spacing.medium },
  loader: { height: moderateScale(208) },
});
