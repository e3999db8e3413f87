import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Look } from '@/api/records';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { PagedList } from '@/ui/PagedList';
import { OutfitsScreenLoader } from '@/ui/skeletons';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { wideCard } from '../cards';
import { LikeButton } from '../LikeButton';
import { LookPreview } from '../parts/LookPreview';
import type { OnboardingLooksParams } from '../screens';
import { useIsFavorite } from '../useFavoritesContext';
import { useFetchLooks } from '../useFetchLooks';

/** The first ten outfits that a new user sees: only pictures, with a heart. */
export default function OnboardingLooksScreen({ route }: ScreenProps<OnboardingLooksParams>) {
  const { looksFilter, onPress } = route.params;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { looks, state, fetchLooks } = useFetchLooks({ look_filter: looksFilter });
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <NavBar title={strings.onboardingLooks_title} textStyle={styles.title} />
      <PagedList
        items={looks.data.slice(0, 10)}
        keyOf={({ look_id }) => look_id}
        renderItem={(look) => <Outfit look={look} />}
        state={looks.data.length > 0 ? 'ready' : state}
        loadMore={looks.data.length > 0 ? undefined : () => void fetchLooks()}
        loading={<OutfitsScreenLoader hideSkeletons style={styles.loader} />}
      />
      <LargeButton text={strings.next} onPress={onPress} style={[styles.button, { marginBottom: bottom + 16 }]} />
    </View>
  );
}

function Outfit({ look }: { look: Look }) {
  const styles = useStyles(pageStyles);
  const isLiked = useIsFavorite('looks', look.look_id);
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <LookPreview look={look} />
        <LikeButton itemId={look.look_id} isOutfit isLiked={isLiked} style={styles.heart} />
      </View>
    </View>
  );
}

const pageStyles = (theme: Theme) => {
  const { colors, text, spacing } = theme;
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    title: text.header3.bold,
    loader: { height: 'auto', paddingHorizontal: spacing.medium },
    button: { marginHorizontal: spacing.medium, marginTop: spacing.extraSmall },
    ...wideCard(theme),
  });
};
