import { ScrollView, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { ElevationBlock } from '@/ui/controls/ElevationBlock';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

/** Explains how to like items. Shown instead of the row of liked items while there are none. */
export function ClothesPlaceholder() {
  const styles = useStyles(placeholderStyles);
  const { colors } = useTheme();
  const picture = require('../../../assets/images/clotheFavoritePlaceholder.png');
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      <View style={styles.hint}>
        <View style={styles.badge}>
          <Icon name="heart" color={colors.carnation} />
        </View>
        <Text style={styles.text}>
          {[
            strings.clothesPlaceholder_title1,
            strings.clothesPlaceholder_title2,
            strings.clothesPlaceholder_title3,
          ].join('\n')}
        </Text>
      </View>
      {[1, 2].map((each) => (
        <ElevationBlock key={each} containerStyles={styles.card}>
          <View style={styles.ground}>
            <Image source={picture} alt="" contentFit="contain" style={styles.picture} />
          </View>
        </ElevationBlock>
      ))}
    </ScrollView>
  );
}

const placeholderStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: { gap: spacing.small, paddingHorizontal: spacing.medium, paddingVertical: spacing.ultraSmall },
    hint: {
      width: 166,
      height: 208,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.grayish,
    },
    badge: {
      width: 52,
      height: 52,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: colors.white,
    },
    text: { ...text.paragraph1.normal, textAlign: 'center' },
    card: { width: 156, height: 208 },
    ground: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.small,
      backgroundColor: colors.gray1,
    },
    picture: { width: 90, height: 120 },
  });
