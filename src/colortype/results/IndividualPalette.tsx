import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Loader } from '@/ui/Loader';
import { ColorPalette } from '../ColorPalette';
import { faceColors } from '../paletteEdits';
import { useIndividualPalette } from '../palettes';
import { PaletteCard } from './PaletteCard';

/** The colors of the user's own face. Users who have chosen their color type without a selfie have none. */
export function IndividualPalette() {
  const { selectedColorTypeTask, favorite_ct_task_id } = useAccountContext();
  const isLoading = favorite_ct_task_id !== null && !selectedColorTypeTask;
  const navigation = useTypedNavigation();
  const colors = useIndividualPalette();
  const found = faceColors(selectedColorTypeTask);
  if (!isLoading && found.length + colors.length === 0) return null;

  function open() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CTIndividualPalette);
    navigation.navigate(ScreenNames.colortypePalette, {
      palette: found, // without the edits: the palette's screen applies them itself
      title: strings.individualPalette2,
      individual: true,
    });
  }

  return (
    <PaletteCard
      title={strings.individualPalette2}
      text={strings.individualPaletteDesc2}
      onPress={isLoading ? undefined : open}
    >
      {isLoading ? (
        <Loader />
      ) : (
        <ColorPalette
          palette={colors}
          fullPalette={colors}
          fullPaletteTitle={strings.individualPalette}
          amountOfColors={colors.length}
        />
      )}
    </PaletteCard>
  );
}
