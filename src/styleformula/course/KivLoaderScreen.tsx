import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useLatest } from '@/api/latest';
import { crashReports } from '@/device/crashReports';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { CameraFlowType } from '@/stylist/flows';
import { basicColors } from '@/ui/colors';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { ClothesDetectionErrors } from '@/wardrobe/addItem';
import { detect } from '@/wardrobe/detectAll';
import { openErrorScreen } from '@/wardrobe/useOpenClotheDetectionErrorScreen';
import type { StyleFormulaParams } from '../screens';
import { photographForOutfits } from './photographForOutfits';

/**
 * Searches the photo for the garment. Then it opens outfits with the garment, or the page that explains the failure.
 */
export default function KivLoaderScreen({ route }: ScreenProps<StyleFormulaParams['kivLoaderScreen']>) {
  const { photo } = route.params;
  const { replace } = useTypedNavigation();
  const searches = useLatest();

  const search = useEffectEvent(async () => {
    const turn = searches.start();
    const upload = { app_screen: 'style_course', photo_url: photo, index: 0, isOriginal: true };
    const result = await detect(upload, { signal: turn.signal });
    if (!turn.isCurrent()) return;
    if (result.state === 'found') {
      const [item] = result.items;
      return replace(ScreenNames.recommendationsView, { item, itemFromPersonalWardrobe: true, isStyleCourse: true });
    }
    const { error } = result;
    if (error === ClothesDetectionErrors.processingError)
      crashReports.message('Error posting one to many shots', { error });
    openErrorScreen({
      pops: 1,
      errorType: error,
      eventParams: { feature: CameraFlowType.styleCourse },
      onTryAgain: photographForOutfits,
    });
  });
  useEffect(() => void search(), []);

  return (
    <SafeAreaView style={styles.page}>
      <LoadingOverlay title={strings.loadingTitleSingle} subTitle={strings.loadingSubtitle} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: basicColors.white } });
