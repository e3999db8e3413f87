import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { Image } from '@/ui/Image';
import { Loader } from '@/ui/Loader';
import { FailedList } from '@/ui/list/states';
import { NavBar } from '@/ui/NavBar';
import { PagedList } from '@/ui/PagedList';
import { PageScroll } from '@/ui/PageScroll';
import { moderateScale } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { WardrobeItemCard } from '@/wardrobe/WardrobeItemCard';
import type { MatchedGarment, MatchFromWardrobeHorizontalParams } from '../screens';
import { useMatches } from './useMatches';

/** A garment, and the garments of the user's closet that go with it. */
export default function MatchesItemsFromWardrobeHorizontalScreen({
  route,
}: ScreenProps<MatchFromWardrobeHorizontalParams>) {
  const { imageUrl, ...garment } = route.params;
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.matchesItemsFromWardrobe_navbar} />
      <PageScroll>
        <Image source={imageUrl} alt="" contentFit="contain" style={styles.picture} />
        <HorizontalWadrobeItems garment={garment} />
      </PageScroll>
    </SafeAreaView>
  );
}

function HorizontalWadrobeItems({ garment }: { garment: MatchedGarment }) {
  const styles = useStyles(pageStyles);
  const { navigate } = useTypedNavigation();
  const { reload: _pulledNever, ...list } = useMatches(garment);
  if (list.items.length === 0) {
    if (list.state === 'loading') return <Loader size="large" style={styles.loader} />;
    return list.state === 'failed' ? <FailedList onRetry={list.loadMore} /> : null;
  }
  return (
    <CarouselWrapper
      headerText={strings.wardrobeSame}
      onActionButtonPress={() => navigate(ScreenNames.matchFromWardrobe, garment)}
    >
      <PagedList
        {...list}
        horizontal
        keyOf={({ image_id }) => image_id}
        renderItem={(shot) => <WardrobeItemCard item={shot} width={width} hideButton />}
        gap={gap}
        inset={16}
        snapToInterval={width + gap}
      />
    </CarouselWrapper>
  );
}

const width = 160;
const gap = 12;

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    picture: { height: moderateScale(352), margin: spacing.medium, marginBottom: spacing.large },
    loader: { height: 280 },
  });
