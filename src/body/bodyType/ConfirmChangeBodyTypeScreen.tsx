import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { figureTypeOf } from '@/onboarding/figureOptions';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { bodyTypeTitle } from '../bodyTypes';
import { BodyTypeIcon } from '../parts/BodyTypeIcon';
import type { BodyParams } from '../screens';
import { useSaveBodyType } from './useSaveBodyType';

/** Shows the old and the new body type, warns of what else may change, and saves. */
export default function ConfirmChangeBodyTypeScreen({ route }: ScreenProps<BodyParams['confirmChangeBodyType']>) {
  const { answerState, fromScreen } = route.params;
  const { goBack } = useTypedNavigation();
  const { figure_type_id, gender } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const { colors } = useTheme();
  const styles = useStyles(pageStyles);
  const newId = figureTypeOf(answerState, gender, figureTypes);
  const { save, isSaving } = useSaveBodyType(fromScreen);

  useEffect(
    () => KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyAnalysisBodyTypeConfirm, { fromScreen }),
    [fromScreen],
  );

  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.confirmChangeBodyType_title} />
      <View style={styles.content}>
        <Text role="heading" style={styles.question}>
          {strings.confirmChangeBodyType_question}
        </Text>
        <View style={styles.types}>
          {Boolean(figure_type_id) && (
            <>
              <BodyType id={figure_type_id} />
              <Icon name="arrow" color={colors.gray2} />
            </>
          )}
          <BodyType id={newId} />
        </View>
        <View style={styles.notice}>
          <Icon name="notice" size={20} color={colors.Red} />
          <Text style={styles.noticeText}>
            {strings.confirmChangeBodyType_disclaimer1.trim()} {strings.confirmChangeBodyType_disclaimer2}
          </Text>
        </View>
      </View>
      <View style={styles.buttons}>
        <LargeButton
          text={strings.confirmChangeBodyType_yes}
          disabled={newId === undefined}
          isLoading={isSaving}
          onPress={() => save(newId)}
        />
        <LargeButton secondary text={strings.cancel} onPress={goBack} style={styles.cancel} />
      </View>
    </SafeAreaView>
  );
}

function BodyType({ id }: { id?: number | null }) {
  const styles = useStyles(pageStyles);
  const { figureTypes } = useHandbooksContext();
  return (
    <View style={styles.type}>
      <BodyTypeIcon figureTypeId={id} />
      <Text style={styles.typeTitle}>{bodyTypeTitle(id, figureTypes)}</Text>
    </View>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { flex: 1, justifyContent: 'center', gap: spacing.semiLarge, paddingHorizontal: spacing.medium },
    question: { ...text.header2.normal, textAlign: 'center' },
    types: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.extraSmall },
    type: { flex: 1, alignItems: 'center', gap: spacing.small },
    typeTitle: { ...text.header4.normal, textAlign: 'center' },
    notice: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.linen,
    },
    noticeText: { ...text.paragraph1.normal, flex: 1 },
    buttons: { gap: spacing.extraSmall, padding: spacing.medium },
    cancel: { borderColor: colors.white },
  });
