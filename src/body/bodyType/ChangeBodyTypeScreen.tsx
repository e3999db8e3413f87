import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { figureOption } from '@/onboarding/figureOptions';
import { QuizGridOptionsContainer } from '@/onboarding/QuizGridOptionsContainer';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { bodyTypeOption } from '../bodyTypes';
import type { BodyParams } from '../screens';

/** Lets the user choose another body type. The next screen asks for a confirmation, and saves. */
export default function ChangeBodyTypeScreen({ route }: ScreenProps<BodyParams['changeBodyType']>) {
  const { fromScreen } = route.params;
  const { navigate } = useTypedNavigation();
  const { figure_type_id } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const current = bodyTypeOption(figure_type_id, figureTypes);
  const [chosen, setChosen] = useState<number>();
  const answerState = chosen ?? current; // the profile's body type may load later than the page
  const styles = useStyles(pageStyles);

  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyTypeView, { fromScreen }), [fromScreen]);

  function choose(option: number) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyAnalysisBodyTypeSelect, { fromScreen });
    setChosen(option);
  }

  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.cangeBodyTypeScreen_title} />
      <Text role="heading" style={styles.question}>
        {strings.cangeBodyTypeScreen_question}
      </Text>
      <View style={styles.options}>
        <QuizGridOptionsContainer
          options={figureOption}
          answerState={answerState}
          handleOptionPress={({ answer }) => choose(answer)}
        />
      </View>
      <LargeButton
        text={strings.save}
        disabled={answerState === current}
        onPress={() => navigate('confirmChangeBodyType', { answerState, fromScreen })}
        style={styles.button}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    question: {
      ...text.header2.normal,
      marginTop: spacing.medium,
      marginHorizontal: spacing.large,
      textAlign: 'center',
    },
    options: { flex: 1 },
    button: { margin: spacing.medium },
  });
