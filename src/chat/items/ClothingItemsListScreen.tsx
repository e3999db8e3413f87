import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ClothingItem } from '@/api/records';
import { SmallClothingCard } from '@/catalog/SmallClothingCard';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { CatalogType } from '@/state/enums';
import { NavBar } from '@/ui/NavBar';
import { PagedList } from '@/ui/PagedList';
import { PageEnd } from '@/ui/PageScroll';
import { getScreenSize } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { ItemsListParams } from '../screens';

const inset = 16;
const gap = 12;
const width = (getScreenSize().width - 2 * inset - gap) / 2;

/** All shop items that belong to one message. */
export default function ClothingItemsListScreen({ route }: ScreenProps<ItemsListParams>) {
  const styles = useStyles(pageStyles);
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <NavBar title={strings.allItems} />
      <PagedList
        items={route.params.data}
        keyOf={idOf}
        renderItem={(item) => <SmallClothingCard clothingItem={item} catalogType={CatalogType.basic} width={width} />}
        columns={2}
        gap={gap}
        rowGap={24}
        inset={inset}
        footer={<PageEnd />}
        contentContainerStyle={{ paddingTop: 8 }}
      />
    </View>
  );
}

const idOf = ({ clothing_item_id }: ClothingItem) => clothing_item_id;

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
