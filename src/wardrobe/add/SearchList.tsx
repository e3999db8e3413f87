import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { findSlice } from '@/api/findSlice';
import { isShopItem, type TextSearchResult } from '@/api/searchItems';
import type { usePagedList } from '@/api/usePagedList';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { DrawnLoader } from '@/ui/loaders/DrawnLoader';
import { searchLoader } from '@/ui/loaders/searchLoader';
import { PagedList } from '@/ui/PagedList';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = {
  results: ReturnType<typeof usePagedList<TextSearchResult>>;
  onSelect: (found: TextSearchResult) => void;
};

/** The results of a search by words, in two columns. */
export function SearchList({ results, onSelect }: Props) {
  const styles = useStyles(listStyles);
  const { items, state, loadMore } = results;
  return (
    <PagedList
      items={items}
      state={state}
      loadMore={loadMore}
      columns={2}
      gap={12}
      rowGap={20}
      inset={16}
      keyOf={(found) => (isShopItem(found) ? found.clothing_item_id : found.main_slice || found.title)}
      renderItem={(found) => <SearchItem found={found} onPress={() => onSelect(found)} />}
      loading={
        <View role="status" style={styles.searching}>
          <DrawnLoader loader={searchLoader} />
          <Text style={styles.title}>{strings.searching}</Text>
        </View>
      }
    />
  );
}

function SearchItem({ found, onPress }: { found: TextSearchResult; onPress: () => void }) {
  const styles = useStyles(listStyles);
  const { width } = useWindowDimensions();
  const picture = isShopItem(found) ? findSlice(found.images?.[0]?.slices_info, width / 2)?.url : found.main_slice;
  return (
    <Touchable onPress={onPress}>
      <View style={styles.frame}>
        <Image source={{ uri: picture }} alt="" contentFit="contain" style={styles.picture} />
      </View>
      <Text numberOfLines={2} style={styles.title}>
        {found.title}
      </Text>
    </Touchable>
  );
}

const listStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    searching: { minHeight: 260, alignItems: 'center', justifyContent: 'center', rowGap: spacing.medium },
    frame: {
      aspectRatio: 0.75,
      overflow: 'hidden',
      borderRadius: borderRadius.medium,
      backgroundColor: colors.athensGray,
    },
    picture: { flex: 1 },
    title: { ...text.paragraph1.normal, marginTop: spacing.extraSmall },
  });
