import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { QuizQuestion } from '@/api/records';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { LargeButton } from '@/ui/LargeButton';
import { FailedList, LoadingList } from '@/ui/list/states';
import { NavBar } from '@/ui/NavBar';
import { Pager } from '@/ui/Pager';
import type { Theme } from '@/ui/theme';
import { useBackCloses } from '@/ui/useBackCloses';
import { useStyles } from '@/ui/useStyles';
import type { QuizStyleFormulaParams } from '../screens';
import { isAnswered } from './answers';
import { Slide } from './Slide';
import { useGetStyleFormulaQuiz } from './useGetStyleFormulaQuiz';
import { useQuizRun } from './useQuizRun';

/** The backend's questions about the user's taste. The answers improve the style type, the palette and the outfits. */
export default function QuizStyleFormula({ route }: ScreenProps<QuizStyleFormulaParams | undefined>) {
  const { skipWelcome = false, handleChange } = route.params ?? {};
  const styles = useStyles(pageStyles);
  const { questions, isLoading, refresh } = useGetStyleFormulaQuiz(skipWelcome);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.quiz_start), []);
  if (!isLoading && questions.length)
    return <Slides questions={questions} isInvited={skipWelcome} onChange={handleChange} />;
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.navbarStyleQuiz} />
      {isLoading ? <LoadingList /> : <FailedList onRetry={refresh} />}
    </SafeAreaView>
  );
}

type Props = { questions: QuizQuestion[]; isInvited: boolean; onChange?: () => void };

function Slides({ questions, isInvited, onChange }: Props) {
  const styles = useStyles(pageStyles);
  const run = useQuizRun(questions);
  const { page, question, answers, goOn, goBack } = run;
  useBackCloses(true, goBack); // goes one page back, instead of closing the quiz and losing the answers
  const { name } = question;
  const isLast = page === questions.length - 1;
  const isResult = name === 'results';
  const hasHeader = isResult || !(question.hide_progress_bar || name === 'thank_you');
  const needsAnswer = question.type !== 'custom' && name !== 'categories_to_exclude' && !isLast;
  const isConfirmed = ['categories_to_exclude', 'occasions', 'welcome'].includes(name);
  const text = isLast ? strings.lastSlideButton : isConfirmed ? strings.confirm : strings.button;
  return (
    // the welcome page's picture extends behind the status bar
    <SafeAreaView edges={name === 'welcome' ? ['bottom'] : ['top', 'bottom']} style={styles.page}>
      {hasHeader && (
        <NavBar
          title={isResult ? strings.results : strings.navbarStyleQuiz}
          textStyle={styles.title}
          onBackButtonPress={goBack}
        />
      )}
      {hasHeader && !isResult && <ProgressBar percentage={(100 * (page + 1)) / questions.length} />}
      <Pager
        page={page}
        keys={questions.map(({ quiz_question_id }) => quiz_question_id)}
        renderPage={(i) => <Slide question={questions[i]} isCurrentSlide={i === page} run={run} onChange={onChange} />}
      />
      {!question.hide_button && !ownButtons.includes(name) && (
        <LargeButton
          text={page === 0 && !isInvited ? strings.letsDoIt : text}
          withArrow={!isLast}
          withCheckmark={isLast}
          disabled={needsAnswer && !isAnswered(answers[question.quiz_question_id])}
          onPress={goOn}
          style={styles.button}
        />
      )}
    </SafeAreaView>
  );
}

/** These slides have buttons of their own, or go on by themselves. */
const ownButtons = ['loader', 'results', 'like_outfits'];

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    title: text.header3.bold,
    button: { margin: spacing.medium },
  });
