import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { useWardrobeAddItemWithVideoInstruction } from '@/wardrobe/useWardrobeAddItemWithVideoInstruction';

const clothes = {
  FEMALE: require('../../../assets/images/wardrobe_clothes.png'),
  MALE: require('../../../assets/images/men/wardrobe_clothes.png'),
};

/** As high as the row of outfits that later replaces the banner. */
export const addItemsBannerHeight = 295;

/** Invites the user to fill the closet, so that outfits can be made of their own clothes. */
export function AddItemsBanner() {
  const styles = useStyles(bannerStyles);
  const { colors } = useTheme();
  const { gender } = useAccountContext();
  const addItem = useWardrobeAddItemWithVideoInstruction();
  const { isVariantA, isVariantB } = useExperiments().mainScreenChangedBanners;
  return (
    <View style={styles.banner}>
      <Image source={clothes[gender]} contentFit="contain" style={styles.clothes} />
      <Text style={styles.title}>{isVariantA || isVariantB ? strings.bannerTitleV2 : strings.bannerTitle}</Text>
      <LargeButton
        text={strings.addButton}
        CustomIcon={<Icon name="plus" size={16} strokeWidth={2.5} color={colors.white} />}
        iconBeforeTitle
        onPress={() => addItem({ sourcePath: 'main_outfits' })}
        style={styles.button}
      />
    </View>
  );
}

const bannerStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    banner: {
      minHeight: addItemsBannerHeight - spacing.extraSmall,
      marginTop: spacing.extraSmall,
      marginHorizontal: spacing.medium,
      padding: spacing.medium,
      alignItems: 'center',
      justifyContent: 'space-between',
      rowGap: spacing.small,
      borderRadius: 20,
      backgroundColor: colors.gray25,
    },
    clothes: { width: '100%', height: 125 },
    title: { ...text.header3.normal, ...textSize(18, 24), textAlign: 'center' },
    button: { alignSelf: 'stretch' },
  });
