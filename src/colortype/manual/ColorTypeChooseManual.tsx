import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { useNavigationParamsContext } from '@/state/navigationParams';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { FadingFooter } from '@/ui/FadingFooter';
import { LargeButton } from '@/ui/LargeButton';
import { useModal } from '@/ui/ModalProvider';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { useNewestTask } from '../parts/useNewestTask';
import { usePhotoWithLandmarksCrop } from '../parts/usePhotoWithLandmarksCrop';
import type { ColorTypeChooseManualParams } from '../screens';
import { useLastTaskPhoto } from '../useLastTaskPhoto';
import { ColortypePicker } from './ColortypePicker';
import { useChooseColorType } from './useChooseColorType';

/** Lets the user choose their color type by hand, by comparing the palettes around their own face. */
export default function ColorTypeChooseManual({ route }: ScreenProps<ColorTypeChooseManualParams | undefined>) {
  const params = route.params ?? {};
  const { colors } = useTheme();
  const styles = useStyles(pageStyles);
  const { goBack } = useTypedNavigation();
  const { setModalVisible } = useModal();
  const { favorite_ct_task_id, color_type_id } = useAccountContext();
  const portrait = useLastTaskPhoto();
  const newestTask = useNewestTask(portrait === null || Boolean(color_type_id && !favorite_ct_task_id));
  const crop = usePhotoWithLandmarksCrop(newestTask);
  const { chosen, choose, isSaving, save } = useChooseColorType({ ...params, newestTaskId: newestTask?.task_id });
  useReportView(params);

  function leave() {
    goBack();
    if (params.openModalOnGoBack) setModalVisible(true);
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.colorTypeChooseManual_header} onBackButtonPress={leave} style={styles.header} />
      <ColortypePicker chosen={chosen} onChoose={choose} photo={params.photoUri || portrait || crop} />
      <FadingFooter>
        <LargeButton text={strings.save} isLoading={isSaving} onPress={save} activeButtonColor={colors.black2} />
      </FadingFooter>
    </SafeAreaView>
  );
}

function useReportView({ fromOnboarding, fromScreen = '' }: ColorTypeChooseManualParams) {
  const { styleFormulaEditFlow } = useNavigationParamsContext();
  const report = useEffectEvent(() => {
    if (fromOnboarding) KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingColorTypeEditSelectManualy);
    else
      KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaColorTypeEditSelectManualy, {
        from: fromScreen,
        flow: styleFormulaEditFlow,
      });
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileColorAnalysisManuallyView);
  });
  useEffect(() => report(), []);
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    header: { marginBottom: spacing.small },
  });
