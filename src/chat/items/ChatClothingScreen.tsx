import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CreationFlow } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { NavBar } from '@/ui/NavBar';
import { PagedList } from '@/ui/PagedList';
import { PageEnd } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ShotItemCard } from '@/wardrobe/ShotItemCard';
import { useGarments } from '@/wardrobe/useGarments';

const inset = 16;
const gap = 14;

/** The garments that the user has shown to the stylist, with the stylist's verdicts. */
export default function ChatClothingScreen() {
  const styles = useStyles(pageStyles);
  const { top } = useSafeAreaInsets();
  const width = (useWindowDimensions().width - 2 * inset - gap) / 2;
  const list = useGarments({ creation_flows: CreationFlow.chat });
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <NavBar title={strings.uploadedItems} />
      <PagedList
        {...list}
        keyOf={({ image_id }) => image_id}
        renderItem={(shot) => <ShotItemCard item={shot} width={width} withMatchResult preventDeletingOnLeave />}
        columns={2}
        gap={gap}
        rowGap={20}
        inset={inset}
        footer={<PageEnd />}
        contentContainerStyle={{ paddingTop: 8 }}
      />
    </View>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
