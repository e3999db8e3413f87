import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { BlackArrowButton } from '@/ui/controls/BlackArrowButton';
import { ColorTypePortrait } from '@/colortype/ColorTypePortrait';
import { useColorType } from '@/colortype/palettes';
import { strings } from '@/i18n/strings';
import { useStyleFormulaWays } from '@/styleformula/useStyleFormulaWays';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The user's colors, or the way to find them. */
export function ColorTypeCard() {
  const { color_type_id } = useAccountContext();
  const colorType = useColorType();
  const { openColorType } = useStyleFormulaWays();
  const styles = useStyles(cardStyles);
  return (
    <JitterTouchableOpacity onPress={openColorType} style={styles.card}>
      {color_type_id ? (
        <ColorTypePortrait />
      ) : (
        <Image source={require('../../assets/images/onboarding/onboarding_selfie.png')} style={styles.selfie} />
      )}
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.label}>{strings.colorType}</Text>
          <Text style={styles.title}>
            {color_type_id ? colorType?.title : strings.styleFormulaCards_colorTypeEmpty}
          </Text>
        </View>
        <BlackArrowButton />
      </View>
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: { borderRadius: borderRadius.medium, backgroundColor: colors.grayish, overflow: 'hidden' },
    selfie: { width: 200, height: 200, alignSelf: 'center', marginTop: spacing.medium },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small, padding: spacing.medium },
    texts: { flex: 1, gap: 2 },
    label: { ...text.tiny.uppercase, letterSpacing: 0.6, color: colors.gray6 },
    title: text.display,
  });
