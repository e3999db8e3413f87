import { ScrollView, StyleSheet, View } from 'react-native';
import { GenerateOutfitsButton } from '@/catalog/GenerateOutfitsButton';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CornerButton } from '../parts/CornerButton';
import { WardrobeAddItem } from '../parts/WardrobeAddItem';

type Drawing = { source: number; width: number; height: number };

/** By the id of the group: tops, bottoms, shoes, accessories. */
const drawings: Record<number, Drawing | undefined> = {
  1: { source: require('../../../assets/images/wardrobe/jacket.png'), width: 87, height: 115 },
  2: { source: require('../../../assets/images/wardrobe/pants.png'), width: 87, height: 120 },
  3: { source: require('../../../assets/images/wardrobe/shoes.png'), width: 88, height: 62 },
  4: { source: require('../../../assets/images/wardrobe/glasses.png'), width: 80, height: 28 },
};

/**
 * Shown while the closet has no garment of a group. All buttons, also those of the drawn garment, lead to adding one.
 */
export function WardrobePlaceholderV2({
  mlCategoryGroupTypeId,
  onAdd,
}: {
  mlCategoryGroupTypeId: number;
  onAdd: () => void;
}) {
  const styles = useStyles(cardStyles);
  const drawing = drawings[mlCategoryGroupTypeId];
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      <WardrobeAddItem onAdd={onAdd} />
      <View style={styles.card}>
        {drawing && <Image source={drawing.source} alt="" style={{ width: drawing.width, height: drawing.height }} />}
        <CornerButton icon="match" label={strings.matchesItemsFromWardrobe_navbar} corner="topRight" onPress={onAdd} />
        <GenerateOutfitsButton onPress={onAdd} />
      </View>
      <View style={styles.card}>
        <Image source={require('../../../assets/images/wardrobe/hanger.png')} alt="" style={styles.hanger} />
        <Text style={styles.text}>{strings.uploadPieces}</Text>
      </View>
    </ScrollView>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: { columnGap: spacing.small, paddingHorizontal: spacing.medium, paddingVertical: spacing.ultraSmall },
    card: {
      width: moderateScale(156),
      height: moderateScale(208),
      alignItems: 'center',
      justifyContent: 'center',
      rowGap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.gray17,
    },
    hanger: { width: 92, height: 50 },
    text: { ...text.paragraph2.normal, textAlign: 'center' },
  });
