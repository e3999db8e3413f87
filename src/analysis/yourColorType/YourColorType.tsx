import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colortypeDescription } from '@/colortype/colorTypeTexts';
import { useColorType, useGetPersonalColorPalette } from '@/colortype/palettes';
import { strings } from '@/i18n/strings';
import { replaceByName, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { texts } from './texts';

/** Introduces the user's color type, and opens its palette. */
export default function YourColorType() {
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { replace } = useTypedNavigation();
  const colorType = useColorType();
  const { colortypePalette } = useGetPersonalColorPalette();

  const openPalette = () =>
    replace(ScreenNames.colortypePalette, {
      palette: colortypePalette,
      title: texts.palette,
      previewText: texts.preview,
      onContinue: () => replaceByName(ScreenNames.individualPalette),
    });

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, 16) }]}>
      <NavBar />
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          {strings.yourColorType}
        </Text>
        <View style={styles.band}>
          <View style={styles.badge}>
            <Icon name="color" size={29} />
          </View>
          <Text style={styles.type}>{colorType?.title ?? ''}</Text>
        </View>
        {colorType && <Text style={styles.text}>{colortypeDescription(colorType.color_type_id)}</Text>}
      </View>
      <LargeButton text={texts.button} withArrow textWeight="600" onPress={openPalette} style={styles.button} />
    </View>
  );
}

const pageStyles = ({ colors, spacing, borderRadius }: Theme) => {
  const headline = { fontFamily: 'Playfair Display', fontWeight: '800', color: colors.black1 } as const;
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { flex: 1, paddingHorizontal: spacing.medium, rowGap: spacing.large },
    title: { ...headline, ...textSize(36, 48) },
    band: {
      height: 90,
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.medium,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.extraLarge,
      backgroundColor: colors.grayish,
    },
    badge: {
      width: 58,
      height: 58,
      borderRadius: 29,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.laimonFresh,
    },
    type: { ...headline, flexShrink: 1, ...textSize(24, 32) },
    text: { ...textSize(16, 22), letterSpacing: 0.3, color: colors.black1 },
    button: { marginHorizontal: spacing.medium },
  });
};
