import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { StyleTypeSameResult } from './compare/StyleTypeSameResult';
import { StyleTypeSelectCard } from './compare/StyleTypeSelectCard';
import { retakeFields } from './parts/retakeFields';
import type { StyleTypeSelectResultParams } from './screens';
import { useStyleTypes } from './useStyleTypes';

type Props = StyleTypeSelectResultParams & {
  /** The comparison is part of a quiz, whose next step follows. */
  isQuiz?: boolean;
  /** Called after every save. */
  notifyChatAboutATChange?: () => void;
};

/**
 * Compares the newly found style type with the user's own, to keep one of them. Nothing is saved before the user has
 * chosen.
 */
export function StyleTypeSelectResultComponent({ detectedArchetypeId, isQuiz = false, ...props }: Props) {
  const styles = useStyles(pageStyles);
  // kept from the first render, because saving changes the profile's type
  const [current] = useState(useAccountContext().archetype_id);
  const [declined, setDeclined] = useState<number>();
  const chosen = declined === detectedArchetypeId ? current : detectedArchetypeId;
  const { isSaving, save } = useSaveChoice({ ...props, detectedArchetypeId, isQuiz, current, chosen });
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.chooseStyleResultView), []);

  function choose(isFound: boolean) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.chooseStyleResultSelect);
    setDeclined(isFound ? undefined : detectedArchetypeId);
  }

  return (
    <View style={styles.page}>
      {detectedArchetypeId === current ? (
        <StyleTypeSameResult archetypeId={current} isQuiz={isQuiz} />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.title}>
            <Icon name="print" />
            <Text role="heading" style={styles.titleText}>
              {strings.styleTypeSelectResult_title.trim()}
            </Text>
          </View>
          {current && (
            <StyleTypeSelectCard
              archetypeId={current}
              text1={strings.styleTypeSelectResult_text1Current}
              isSelected={chosen === current}
              setIsSelected={() => choose(false)}
            />
          )}
          <StyleTypeSelectCard
            archetypeId={detectedArchetypeId}
            text1={strings.styleTypeSelectResult_text1Selected}
            isSelected={chosen === detectedArchetypeId}
            setIsSelected={() => choose(true)}
          />
        </ScrollView>
      )}
      <LargeButton text={strings.save} isLoading={isSaving} onPress={save} style={styles.save} />
    </View>
  );
}

type Choice = Props & { current: number | null; chosen: number | null };

/**
 * Saves the chosen style type, then goes on. If it is the newly found one, the answers of the retake are saved with it.
 */
function useSaveChoice({ detectedArchetypeId, current, chosen, isQuiz, retakeData, ...then }: Choice) {
  const { gender } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const { titleOf } = useStyleTypes();
  const navigation = useTypedNavigation();
  const saveProfile = useSaveProfile();
  const [isSaving, setIsSaving] = useState(false);

  async function save() {
    if (isSaving) return;
    setIsSaving(true);
    const fields = retakeData && chosen === detectedArchetypeId && retakeFields(retakeData, gender, figureTypes);
    if (!(await saveProfile({ archetype_id: chosen, ...fields }))) return setIsSaving(false);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaStyleTypeEditRetakeSelfieAndQuizDone, {
      style_type_changed: detectedArchetypeId !== current,
      prev_style_type: titleOf(current),
      new_style_type: titleOf(detectedArchetypeId),
    });
    if (chosen && chosen !== current) then.handleATChanged?.(chosen);
    then.notifyChatAboutATChange?.();
    if (then.onContinue) await then.onContinue();
    else navigation.popToTop();
    if (!isQuiz) setIsSaving(false);
  }

  return { isSaving, save };
}

const pageStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    content: { padding: spacing.medium },
    title: { flexDirection: 'row', alignItems: 'center', gap: spacing.extraSmall, marginBottom: spacing.medium },
    titleText: { ...text.header3.normal, flexShrink: 1 },
    save: { width: '90%', alignSelf: 'center', marginTop: spacing.extraSmall, marginBottom: spacing.large },
  });
