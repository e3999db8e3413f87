import { FlatList, StyleSheet, View } from 'react-native';
import type { Shot } from '@/api/records';
import { spacing } from '@/ui/theme';
import { CheckItemButton } from './CheckItemButton';
import { ShotCardWithMatch } from './ShotCardWithMatch';

interface Props {
  shots: Shot[];
  /** Called by the first card, which starts another check. */
  onCheckPress: () => void;
}

/** The checked garments, after a card that starts another check. */
export const HorizontalShotsList = ({ shots, onCheckPress }: Props) => (
  <FlatList
    horizontal
    scrollsToTop={false}
    showsHorizontalScrollIndicator={false}
    data={shots}
    keyExtractor={({ image_id }) => String(image_id)}
    renderItem={({ item }) => <ShotCardWithMatch item={item} />}
    ListHeaderComponent={<CheckItemButton onPress={onCheckPress} />}
    ListHeaderComponentStyle={styles.first}
    ItemSeparatorComponent={Gap}
    contentContainerStyle={styles.row}
  />
);

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  row: { paddingHorizontal: spacing.medium },
  first: { marginRight: 10 },
  gap: { width: 10 },
});
