import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { getLooksV4 } from '@/api/looksAPI';
import { strings } from '@/i18n/strings';
import { OutfitsBlock } from '@/looks/OutfitsBlock';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { useWardrobeV2 } from '@/state/experiments';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { texts } from './parts/texts';
import { WardrobeAddItem } from './parts/WardrobeAddItem';
import { useWardrobeStat } from './stat';
import { useWardrobeAddItemWithVideoInstruction } from './useWardrobeAddItemWithVideoInstruction';

const outfits = {
  FEMALE: require('../../assets/images/wardrobe/outfits.png'),
  MALE: require('../../assets/images/men/outfits.png'),
};

const ownGarments = { look_filter: LooksFilters.WARDROBE_ONLY };

type Props = {
  hideAddButton?: boolean;
  /** Shown when there are no outfits. By default, an invitation to add garments. */
  empty?: ReactNode;
  /** Called with the number of outfits, whenever it changes. */
  onCountChange?: (count: number) => void;
};

/** The outfits made of the user's own garments. While there are too few garments, it says what is missing. */
export function WardrobeOutfitsBlock({ hideAddButton, empty, onCountChange }: Props) {
  const { statData } = useWardrobeStat();
  const isNew = useWardrobeV2().value;
  const placeholder = isNew ? <WardrobeV2OutfitsPlaceholder hideAddButton={hideAddButton} /> : <PlaceholderSplash />;
  // while the counts are unknown, the list itself finds out; outfits stay when one of their garments is removed
  if (statData && !statData.can_generate_looks && !statData.wardrobe_look_was_generated) return placeholder;
  return (
    <OutfitsBlock
      lookFilters={ownGarments}
      limit={5}
      getLooks={getLooksV4}
      empty={empty ?? placeholder}
      withPlaceholder={!hideAddButton}
      onCountChange={onCountChange}
    />
  );
}

/** The placeholder of the older closet. */
function PlaceholderSplash() {
  const styles = useStyles(placeholderStyles);
  const { navigate } = useTypedNavigation();
  return (
    <View style={styles.splash}>
      <Text style={styles.splashText}>{texts.uploadForOutfits}</Text>
      <LargeButton
        text={texts.addItems}
        textWeight="600"
        uppercase={false}
        withPlus
        iconBeforeTitle
        onPress={() => navigate(ScreenNames.addItem)}
        style={styles.splashButton}
      />
    </View>
  );
}

function WardrobeV2OutfitsPlaceholder({ hideAddButton }: { hideAddButton?: boolean }) {
  const styles = useStyles(placeholderStyles);
  const { gender } = useAccountContext();
  const addItem = useWardrobeAddItemWithVideoInstruction();
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {!hideAddButton && (
        <WardrobeAddItem
          text={strings.upload}
          onAdd={() => addItem({ sourcePath: 'my_wardrobe_outfits' })}
          style={styles.card}
        />
      )}
      <View style={[styles.card, styles.raised]}>
        <Image source={outfits[gender]} alt="" style={styles.outfit} />
      </View>
      <View style={[styles.card, styles.raised]}>
        <Image source={require('../../assets/images/wardrobe/hanger.png')} alt="" style={styles.hanger} />
        <Text style={styles.text}>{strings.upload}</Text>
      </View>
    </ScrollView>
  );
}

const placeholderStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    splash: {
      marginHorizontal: spacing.medium,
      padding: spacing.large,
      rowGap: spacing.large,
      borderRadius: borderRadius.medium,
      backgroundColor: `${colors.koromiko}40`,
    },
    splashText: { ...text.header3.bold, textAlign: 'center' },
    splashButton: { minHeight: 44 },
    row: { columnGap: spacing.small, paddingHorizontal: spacing.medium, paddingVertical: spacing.extraSmall },
    card: { width: moderateScale(232), height: moderateScale(232), borderRadius: borderRadius.medium },
    raised: {
      alignItems: 'center',
      justifyContent: 'center',
      rowGap: spacing.medium,
      padding: spacing.medium,
      backgroundColor: colors.gray17,
    },
    outfit: { width: 145, height: 167 },
    hanger: { width: 92, height: 50 },
    text: { ...text.paragraph2.normal, textAlign: 'center' },
  });
