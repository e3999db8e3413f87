import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useWardrobeV2 } from '@/state/experiments';
import { ElevationBlock } from '@/ui/controls/ElevationBlock';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { useWardrobeAddItemWithVideoInstruction } from '@/wardrobe/useWardrobeAddItemWithVideoInstruction';

/** Shown in the row of favorite outfits while there are none: explains how to add some. */
export function OutfitsPlaceholder({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(placeholderStyles);
  const { colors } = useTheme();
  const outfit = require('../../../assets/icons/common/outfitsFavoritesPlaceholder.png');
  return (
    <View style={[styles.row, style]}>
      <ElevationBlock containerStyles={[styles.square, styles.explained]}>
        <View style={styles.badge}>
          <Icon name="heart" color={colors.carnation} />
        </View>
        <Text style={styles.text}>{`${strings.outfitsPlaceholder_title}\n${strings.outfitsPlaceholder_title2}`}</Text>
      </ElevationBlock>
      <ElevationBlock containerStyles={[styles.square, styles.pictures]}>
        <Image source={outfit} alt="" contentFit="contain" style={styles.outfit} />
        <Image source={outfit} alt="" contentFit="contain" style={styles.outfit} />
      </ElevationBlock>
    </View>
  );
}

/** The first card in a row of outfits made of the user's own garments: invites to add more garments. */
export function PlaceholderCard() {
  const styles = useStyles(placeholderStyles);
  const addItem = useWardrobeAddItemWithVideoInstruction();
  const { navigate } = useTypedNavigation();
  const isNewWardrobe = useWardrobeV2().value;
  const add = () => (isNewWardrobe ? addItem({ sourcePath: 'my_wardrobe_outfits' }) : navigate(ScreenNames.addItem));
  return (
    <JitterTouchableOpacity onPress={add} style={styles.add}>
      <View style={styles.badge}>
        <Icon name="plus" />
      </View>
      <Text style={styles.title}>{strings.placeholderCard_title}</Text>
      <Text style={styles.text}>{strings.placeholderCard_description}</Text>
    </JitterTouchableOpacity>
  );
}

const placeholderStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: spacing.small,
      paddingHorizontal: spacing.medium,
      paddingVertical: 8,
      overflow: 'hidden',
    },
    square: { width: 240, height: 240 },
    explained: { flexDirection: 'column', alignItems: 'center', justifyContent: 'center', gap: spacing.medium },
    pictures: { alignItems: 'center', justifyContent: 'center', gap: spacing.medium },
    outfit: { width: 77, height: 170 },
    badge: {
      width: 52,
      height: 52,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 26,
      backgroundColor: colors.grayish,
    },
    text: { ...text.paragraph1.normal, textAlign: 'center' },
    title: { ...text.header4.normal, textAlign: 'center' },
    add: {
      width: 185,
      marginRight: spacing.small,
      marginVertical: spacing.extraSmall,
      padding: spacing.medium,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.small,
      borderWidth: 1,
      borderColor: colors.gray5,
      borderStyle: 'dashed',
      borderRadius: borderRadius.medium,
    },
  });
