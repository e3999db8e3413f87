import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalSendTag, OneSignalTags } from '@/telemetry/pushTags';
import { StoriesCounterBar } from '@/ui/controls/StoriesCounterBar';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Pager } from '@/ui/Pager';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { QuizParams } from '../screens';
import { chosenPictures } from './answers';
import { QuizLoader } from './QuizLoader';
import { QuizSectionRender } from './QuizSectionRender';
import { useFinishQuiz } from './useFinishQuiz';
import { useQuiz } from './useQuiz';

/** Eight questions that determine the style type. Only for users who have a type from their selfie already. */
export default function Quiz({ route }: ScreenProps<QuizParams | undefined>) {
  const styles = useStyles(pageStyles);
  const { accuracy } = useAccountContext();
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.styleTypeAnalysis} />
      {accuracy.personal_style && <Sections {...route.params} />}
    </SafeAreaView>
  );
}

function Sections(params: QuizParams) {
  const styles = useStyles(pageStyles);
  const { sections, selected, selectAnswer, loading, findStyleType } = useQuiz();
  const [page, setPage] = useState(0);
  const images = chosenPictures(selected, sections);
  const { isFinishing, finish } = useFinishQuiz({ ...params, images, findStyleType });
  const isAnswered = sections.map(({ questions }) => questions.some(({ id }) => selected.includes(id)));
  const unanswered = isAnswered.indexOf(false);
  const isAtEnd = page === sections.length - 1;
  const isDone = isAtEnd && unanswered < 0;
  const isTagged = useRef(false);

  const [hasBegun, setHasBegun] = useState(false);
  if (!loading && !hasBegun) {
    setHasBegun(true);
    const lastAnswered = Math.max(selected.length - 1, 0);
    if (params.openNotFilledSlide) setPage(unanswered < 0 ? lastAnswered : Math.min(unanswered, lastAnswered));
  }

  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileQuizQuestion + (page + 1)), [page]);

  function next() {
    if (!isTagged.current) OneSignalSendTag(OneSignalTags.quizStarted, '1');
    isTagged.current = true;
    setPage(isAtEnd ? unanswered : page + 1);
  }

  return (
    <>
      <StoriesCounterBar currentSlide={page} slidesLength={sections.length} />
      <Pager
        page={page}
        keys={sections.map(({ number }) => number)}
        renderPage={(i) => <QuizSectionRender section={sections[i]} selected={selected} selectAnswer={selectAnswer} />}
      />
      <LargeButton
        text={isDone ? strings.gain : strings.next}
        disabled={!isAnswered[page] || loading || isFinishing}
        isLoading={loading || isFinishing}
        onPress={isDone ? finish : next}
        style={styles.button}
      />
      <QuizLoader isVisible={loading} />
    </>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    button: { margin: spacing.medium },
  });
