import { StyleSheet, View } from 'react-native';
import { fill, strings } from '@/i18n/strings';
import { Divider } from '@/ui/controls/Divider';
import { Image } from '@/ui/Image';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = {
  /** The photo's number among all, counted from 1. */
  index: number;
  thumbnail: string;
  /** How many garments were found on it. */
  itemsLength?: number;
  /** Shown instead of the count: why no garment was found. */
  problem?: string;
};

/** The heading above the garments of one photo. */
export function DetectedPhotoAndDescription({ index, thumbnail, itemsLength = 0, problem }: Props) {
  const styles = useStyles(rowStyles);
  const count =
    itemsLength > 1 ? fill(strings.detectedPhoto_countMulti, itemsLength) : strings.detectedPhoto_countSingular;
  return (
    <>
      {index > 1 && <Divider style={styles.divider} />}
      <View style={styles.row}>
        <Image source={{ uri: thumbnail }} alt="" contentFit="contain" style={styles.photo} />
        <View style={styles.words}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {fill(strings.detectedPhoto_previewTitle, index)}
          </Text>
          {problem ? (
            <Text style={styles.text}>{problem}</Text>
          ) : (
            <Text style={styles.text}>
              {strings.detectedPhoto_weFound}
              <Text style={styles.count}>{count}</Text>
              {'\n'}
              {strings.detectedPhoto_selectItems}
            </Text>
          )}
        </View>
      </View>
    </>
  );
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    divider: { marginVertical: spacing.medium },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacing.medium, marginHorizontal: spacing.medium },
    photo: {
      width: moderateScale(100),
      height: moderateScale(100),
      borderRadius: borderRadius.small,
      backgroundColor: colors.athensGray,
    },
    words: { flex: 1, rowGap: spacing.ultraSmall },
    title: text.header3.bold,
    text: text.header4.normal,
    count: { fontWeight: '600' },
  });
