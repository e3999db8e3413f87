import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Heart } from '@/looks/Heart';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { useWardrobeV2 } from '@/state/experiments';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { PagedList } from '@/ui/PagedList';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useAddItemActionSheet } from '../parts/useAddItemActionSheet';
import type { MyWardrobeParams, WardrobeFilters } from '../screens';
import { useCategoryName } from '../useGarmentName';
import { useGarments } from '../useGarments';
import { useWardrobeAddItemWithVideoInstruction } from '../useWardrobeAddItemWithVideoInstruction';
import { WardrobeItemCard } from '../WardrobeItemCard';
import { cardWidth, grid, ListCount, ListPage } from './ListPage';

/** All garments of the closet, or those of one kind. */
export default function MyWardrobeScreen({ route }: ScreenProps<MyWardrobeParams | undefined>) {
  const { ml_category, ml_category_group_type_id, frontendFilter, onItemSelect, ...params } = route.params ?? {};
  const styles = useStyles(pageStyles);
  const width = cardWidth(useWindowDimensions().width);
  const categoryName = useCategoryName();
  const addItem = useWardrobeAddItemWithVideoInstruction();
  const askWhere = useAddItemActionSheet({ sourcePath: 'my_items', onLater: params.onLater });
  const isNewWardrobe = useWardrobeV2().value;
  const [filters, setFilters] = useState<WardrobeFilters>(params.filters ?? { ml_category_group_id: null });
  const groups = filters.ml_category_group_id?.join(',');
  const list = useGarments({ is_liked: true, ml_category_group_id: groups, ml_category, ml_category_group_type_id });

  const category = ml_category && categoryName(ml_category);
  const { title = category ?? strings.myItems, hideAddButton = Boolean(ml_category), onLater } = params;
  return (
    <ListPage title={title} action={ml_category ? <Heart /> : <FilterButton filters={filters} onSave={setFilters} />}>
      <PagedList
        {...list}
        {...grid}
        handsCardsOn
        items={frontendFilter ? list.items.filter(frontendFilter) : list.items}
        rowGap={24}
        threshold={1.5}
        keyOf={({ image_id }) => image_id}
        renderItem={(shot) => <WardrobeItemCard item={shot} width={width} binInsteadHanger onPress={onItemSelect} />}
        header={
          <View style={styles.header}>
            <ListCount count={list.totalCount} one={strings.item} many={strings.items} />
            {!hideAddButton && (
              <LargeButton
                text={strings.addBtn}
                onPress={isNewWardrobe ? () => addItem({ sourcePath: 'my_items', onLater }) : askWhere}
                style={styles.add}
              />
            )}
          </View>
        }
      />
    </ListPage>
  );
}

function FilterButton(params: { filters: WardrobeFilters; onSave: (filters: WardrobeFilters) => void }) {
  const styles = useStyles(pageStyles);
  const { navigate } = useTypedNavigation();
  return (
    <JitterTouchableOpacity
      aria-label={strings.filters}
      onPress={() => navigate(ScreenNames.wardrobeFilters, params)}
      style={styles.filter}
    >
      <Icon name="filter" size={22} />
      {params.filters.ml_category_group_id && <View style={styles.dot} />}
    </JitterTouchableOpacity>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    header: { marginHorizontal: grid.gap / 2 },
    add: { marginBottom: spacing.large },
    filter: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    dot: {
      position: 'absolute',
      top: 10,
      right: 9,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: colors.primary,
    },
  });
