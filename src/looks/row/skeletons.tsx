import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { OutfitsLoaderCircle } from '@/ui/skeletons';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { cardBox } from '../OutfitsBlockItem';

type Props = { style?: StyleProp<ViewStyle>; withText?: boolean };

/** A placeholder card. With text it stands for outfits that are being made, without it for outfits that are loading. */
export function OutfitsListSkeletonItem({ style, withText = true }: Props) {
  const styles = useStyles(skeletonStyles);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={withText ? strings.generatingLooks : strings.loading}
      style={[styles.card, style]}
    >
      <View style={styles.picture}>
        <OutfitsLoaderCircle />
        {withText && (
          <Text
            style={styles.text}
          >{`${strings.outfitsListSkeleton_text1}\n${strings.outfitsListSkeleton_text2}`}</Text>
        )}
      </View>
    </View>
  );
}

export const OutfitsSkeletonList = (props: Props) => (
  <View style={{ flexDirection: 'row' }}>
    <OutfitsListSkeletonItem {...props} />
    <OutfitsListSkeletonItem {...props} />
  </View>
);

const skeletonStyles = (theme: Theme) =>
  StyleSheet.create({
    card: cardBox(theme),
    picture: {
      aspectRatio: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: theme.spacing.medium,
      borderRadius: theme.borderRadius.small,
      backgroundColor: theme.colors.athensGray,
    },
    text: { ...theme.text.paragraph1.normal, textAlign: 'center' },
  });
