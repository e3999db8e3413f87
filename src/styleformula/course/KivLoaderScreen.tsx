import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useLatest } from '@/api/latest';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { CameraFlowType } from '@/stylist/flows';
import { basicColors } from '@/ui/colors';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { detect } from '@/wardrobe/detectAll';
import { openErrorScreen } from '@/wardrobe/useOpenClotheDetectionErrorScreen';
import type { StyleFormulaParams } from '../screens';
import { photographForOutfits } from './photographForOutfits';

/** Finds the garment on the photo, and goes on to outfits with it or to what went wrong. */
export default function KivLoaderScreen({ route }: ScreenProps<StyleFormulaParams['kivLoaderScreen']>) {
  const { photo } = route.params;
  const { replace } = useTypedNavigation();
  const searches = useLatest();

  const search = useEffectEvent(async () => {
    const turn = searches.start();
    const result = await detect({ app_screen: 'style_course', photo_url: photo, index: 0, isOriginal: true }, {});
    if (!turn.isCurrent()) return;
    if (result.state === 'found') {
      const [item] = result.items;
      return replace(ScreenNames.recommendationsView, { item, itemFromPersonalWardrobe: true, isStyleCourse: true });
    }
    openErrorScreen({
      pops: 1,
      errorType: result.error,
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
