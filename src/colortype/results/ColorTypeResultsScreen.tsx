import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { DialogueTypes, setActiveCTCase } from '@/chat/starterCases';
import { strings } from '@/i18n/strings';
import { StyleFormulaOutfits } from '@/looks/StyleFormulaOutfits';
import { useUpdateOutfitsAfterChangeAtCt } from '@/looks/useUpdateOutfitsAfterChangeAtCt';
import { addLimitedAction } from '@/state/actions';
import { useExperiments } from '@/state/experiments';
import { useAppDispatch } from '@/state/hooks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDayOnFocus } from '@/telemetry/pushTags';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { EditColorType } from '../parts/EditColorType';
import { ColorTypeCard } from './ColorTypeCard';
import { IndividualPalette } from './IndividualPalette';
import { PersonalColorPalette } from './PersonalColorPalette';
import { RetakeSelfiePrompt } from './RetakeSelfiePrompt';

/** The user's color profile: their color type, its palette and the colors of their own face. */
export default function ColorTypeResultsScreen() {
  const styles = useStyles(pageStyles);
  useCountVisit();
  useChatStarter();
  useSendTagOncePerDayOnFocus(OneSignalTags.lastOpenColorProfile);
  useUpdateOutfitsAfterChangeAtCt();
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.colorType}>
        <EditColorType />
      </NavBar>
      <ScrollView contentContainerStyle={styles.content}>
        <RetakeSelfiePrompt />
        <ColorTypeCard />
        <PersonalColorPalette />
        <IndividualPalette />
        <StyleFormulaOutfits headerText={strings.styleFormulaOutfits} />
      </ScrollView>
    </SafeAreaView>
  );
}

function useCountVisit() {
  const { selectedColorTypeTask } = useAccountContext();
  const dispatch = useAppDispatch();
  const count = useEffectEvent(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.colorProfileView);
    dispatch(addLimitedAction(`task_colortype_${selectedColorTypeTask?.task_id ?? 0}`));
  });
  useEffect(() => count(), []);
}

/** Makes the next chat with the stylist begin with the user's colors. */
function useChatStarter() {
  const isV3 = useExperiments().chatAdoptionV3.value;
  useEffect(() => {
    void setActiveCTCase(isV3 ? DialogueTypes.adoptionV3 : DialogueTypes.adoptionColorPaletteNoCtChange);
  }, [isV3]);
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { gap: spacing.medium, padding: spacing.medium, paddingTop: spacing.extraSmall },
  });
