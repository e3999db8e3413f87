import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { NavBar } from '@/ui/NavBar';
import { PagedList } from '@/ui/PagedList';
import { PageEnd } from '@/ui/PageScroll';
import { getScreenSize } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { WardrobeItemCard } from '@/wardrobe/WardrobeItemCard';
import type { MatchedGarment } from '../screens';
import { useMatches } from './useMatches';

/** All garments of the user's closet that go with a certain one. */
export default function MatchesItemsFromWardrobeScreen({ route }: ScreenProps<MatchedGarment>) {
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.matchesItemsFromWardrobe_navbar} />
      <PagedList
        {...useMatches(route.params)}
        keyOf={({ image_id }) => image_id}
        renderItem={(shot) => <WardrobeItemCard item={shot} width={width} hideButton />}
        columns={2}
        gap={gap}
        rowGap={24}
        inset={gap}
        footer={<PageEnd />}
      />
    </SafeAreaView>
  );
}

const gap = 16;
const width = (getScreenSize().width - 3 * gap) / 2;

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });
