import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { ColorPalette } from '@/colortype/ColorPalette';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The colors of the user's color type, to shop by. */
export function PersonalPalette() {
  const styles = useStyles(blockStyles);
  const { catalogShops } = useExperiments();
  const { color_type_id } = useAccountContext();
  const { colorTypes } = useHandbooksContext();
  const { navigate } = useTypedNavigation();
  const colorType = colorTypes.find((each) => each.color_type_id === color_type_id);
  const whole = toColors(colorType?.color_palette);
  const title = strings.personalPalette_colorTypePalette;
  function openWhole() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CTPalette);
    navigate(ScreenNames.colortypePalette, { palette: whole, title });
  }
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text role="heading" style={[styles.title, catalogShops.value && styles.strong]}>
          {strings.personalPalette_title}
        </Text>
        <JitterTouchableOpacity onPress={openWhole} hitSlop={{ top: 10, bottom: 10, left: 15, right: 15 }}>
          <Text style={styles.text}>{strings.personalPalette_viewAll}</Text>
        </JitterTouchableOpacity>
      </View>
      <View style={styles.card}>
        <JitterTouchableOpacity onPress={openWhole}>
          <Text style={styles.text}>{strings.personalPalette_text}</Text>
        </JitterTouchableOpacity>
        <ColorPalette
          palette={toColors(colorType?.brief_color_palette)}
          fullPalette={whole}
          fullPaletteTitle={title}
          amountOfColors={whole.length}
          openColorCatalog
        />
      </View>
    </View>
  );
}

const toColors = (palette: string[] = []) => palette.map((color) => `#${color}`);

const blockStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    section: { marginHorizontal: spacing.medium, marginBottom: spacing.large },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.small },
    title: { ...text.header2.normal, flexShrink: 1 },
    strong: { fontWeight: '600' },
    text: text.paragraph1.normal,
    card: {
      gap: spacing.small,
      marginTop: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.extraSmall,
      backgroundColor: colors.white,
      ...elevation[2],
    },
  });
