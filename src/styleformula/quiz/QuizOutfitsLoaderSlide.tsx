import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { thisUser } from '@/api/credentials';
import { useLatest } from '@/api/latest';
import { postStyleFormulaQuizResults } from '@/api/quizAPI';
import type { QuizAnswers } from '@/api/records';
import { sleep } from '@/general/retries';
import { strings } from '@/i18n/strings';
import { useGetArchetypeNames } from '@/onboarding/useGetArchetypeNames';
import { showError } from '@/state/events';
import { createStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { DrawnLoader } from '@/ui/loaders/DrawnLoader';
import { quizLoader } from '@/ui/loaders/quizLoader';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = {
  answers: QuizAnswers;
  isCurrentSlide: boolean;
  onFound: (archetypeId: number) => void;
  /** Called if the answers couldn't be sent. The user has seen an error then. */
  onFail: () => void;
};

/** Milliseconds that the slide shows at least, so that the user can read it. */
const calmMs = 3000;

/** Sends the answers while it shows. `onFound` is called with the style type that results from them. */
export function QuizOutfitsLoaderSlide({ answers, isCurrentSlide, onFound, onFail }: Props) {
  const styles = useStyles(slideStyles);
  const { archetype_id } = useAccountContext();
  const getArchetypeNames = useGetArchetypeNames();
  const posts = useLatest();

  function report(result: number) {
    const names = getArchetypeNames({ previousArchetypeId: archetype_id, newArchetypeId: result });
    KivAnalytics.sendEvent(AnalyticsEventsEnum.quiz_final, {
      style_type_changed: archetype_id !== result,
      new_style_type: names.newArchetypeName,
      prev_style_type: names.previousArchetypeName,
    });
  }
  const send = useEffectEvent(async () => {
    const turn = posts.start();
    const result = await postStyleFormulaQuizResults(answers, thisUser());
    if (!turn.isCurrent()) return;
    if (!Number.isInteger(result)) {
      showError(strings.somethingWentWrong);
      return onFail();
    }
    void createStorage(AsyncStorageKeys.quizFinished).setItem('true');
    report(result!);
    await sleep(calmMs);
    if (turn.isCurrent()) onFound(result!);
  });
  useEffect(() => {
    if (!isCurrentSlide) return;
    void send();
    return posts.drop; // a user who goes back may change the answers
  }, [isCurrentSlide, posts]);

  return (
    <View role="status" style={styles.slide}>
      <DrawnLoader loader={quizLoader} playing={isCurrentSlide} />
      <Text role="heading" style={styles.title}>
        {strings.quizOutfitsLoaderSlide_title}
      </Text>
      <Text style={styles.text}>{strings.quizOutfitsLoaderSlide_text1}</Text>
      <Text style={styles.text}>
        {strings.quizOutfitsLoaderSlide_text2} {strings.quizOutfitsLoaderSlide_text3}
      </Text>
    </View>
  );
}

const slideStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.small, padding: spacing.large },
    title: { ...text.header2.normal, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', textAlign: 'center' },
  });
