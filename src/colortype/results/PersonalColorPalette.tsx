import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { useTheme } from '@/ui/UserThemeProvider';
import { ColorPalette } from '../ColorPalette';
import { briefPalette } from '../colorTypes';
import { useColorType, useGetPersonalColorPalette } from '../palettes';
import { PaletteCard } from './PaletteCard';

/** The main colors of the user's color type. A press opens all of them. */
export function PersonalColorPalette() {
  const { spacing } = useTheme();
  const navigation = useTypedNavigation();
  const mainColors = briefPalette(useColorType());
  const { colortypePalette, colortypePaletteLength } = useGetPersonalColorPalette();

  function reveal() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CTPalette);
    navigation.navigate(ScreenNames.colortypePalette, {
      palette: colortypePalette,
      title: strings.colorTypePalette2,
    });
  }

  return (
    <PaletteCard title={strings.colorTypePalettePersonal} text={strings.colorTypePaletteDesc2} onPress={reveal}>
      <ColorPalette palette={mainColors} fullPalette={colortypePalette} amountOfColors={colortypePaletteLength} />
      <LargeButton text={strings.reveal} uppercase={false} withArrow style={{ marginTop: spacing.medium }} />
    </PaletteCard>
  );
}
