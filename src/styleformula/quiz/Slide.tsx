import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { QuizQuestion } from '@/api/records';
import { IndividualTiles } from '@/colortype/IndividualTiles';
import { strings } from '@/i18n/strings';
import { QuestionAnswers } from '@/onboarding/QuestionAnswers';
import { StyleTypeSelectResultComponent } from '@/styletype/StyleTypeSelectResultComponent';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { CloseOverPicture } from '../parts/CloseOverPicture';
import { WelcomeSlide } from '../WelcomeSlide';
import { ExcludeCategoriesSlide } from './ExcludeCategoriesSlide';
import { LikeOutfitsSlide } from './LikeOutfitsSlide';
import { QuizOutfitsLoaderSlide } from './QuizOutfitsLoaderSlide';
import type { QuizRun } from './useQuizRun';

type Props = { question: QuizQuestion; isCurrentSlide: boolean; run: QuizRun; onChange?: () => void };

/** One page of the quiz. Its name decides what shows, then its type. */
export function Slide({ question, isCurrentSlide, run, onChange }: Props) {
  const { name, type, title, quiz_question_id } = question;
  if (type === 'custom')
    return customSlides[name]?.({ title, isCurrentSlide, run, onChange }) ?? <Titled title={title} />;

  const control = {
    slide: question,
    answerState: run.answers[quiz_question_id] ?? '',
    handleOptionPress: ({ answer }: { answer: number }) => run.choose(question, answer),
  };
  return (
    <Titled title={title}>
      {name === 'categories_to_exclude' ? <ExcludeCategoriesSlide {...control} /> : <QuestionAnswers {...control} />}
    </Titled>
  );
}

type Context = Omit<Props, 'question'> & { title: string };

/** The slides that the app draws itself, by the question's name. */
const customSlides: Partial<Record<string, (context: Context) => ReactNode>> = {
  welcome: () => <Welcome />,
  colors_to_exclude: ({ title }) => (
    <Titled title={title}>
      <ScrollView>
        <IndividualTiles />
      </ScrollView>
    </Titled>
  ),
  colors_to_add: ({ title }) => (
    <Titled title={title}>
      <ScrollView>
        <IndividualTiles canAdd />
      </ScrollView>
    </Titled>
  ),
  loader: ({ isCurrentSlide, run }) => (
    <QuizOutfitsLoaderSlide
      answers={run.answers}
      isCurrentSlide={isCurrentSlide}
      onFound={run.compare}
      onFail={run.goBack}
    />
  ),
  results: ({ run, onChange }) =>
    run.detectedArchetypeId && (
      <StyleTypeSelectResultComponent
        isQuiz
        detectedArchetypeId={run.detectedArchetypeId}
        notifyChatAboutATChange={onChange}
        onContinue={run.showOutfits}
      />
    ),
  like_outfits: ({ title, run }) => <LikeOutfitsSlide title={title} looks={run.looks} onEnd={run.goOn} />,
  thank_you: () => <FinishSlide />,
};

function Titled({ title, children }: { title: string; children?: ReactNode }) {
  const styles = useStyles(slideStyles);
  return (
    <View style={styles.slide}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

function Welcome() {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <WelcomeSlide
        title={strings.quizWelcomeSlideTitle}
        texts={[strings.quizWelcomeSlideText1, strings.quizWelcomeSlideText2, strings.quizWelcomeSlideText3]}
      />
      <CloseOverPicture inset={top} />
    </>
  );
}

function FinishSlide() {
  const styles = useStyles(slideStyles);
  return (
    <View style={styles.finish}>
      <Text role="heading" style={styles.thanks}>
        {strings.quizFinish_title}
      </Text>
      <Text style={styles.text}>{strings.quizFinish_text}</Text>
    </View>
  );
}

const slideStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, gap: spacing.medium, paddingTop: spacing.medium },
    title: { ...text.header2.normal, textAlign: 'center', marginHorizontal: spacing.medium },
    finish: { flex: 1, justifyContent: 'center', gap: spacing.medium, padding: spacing.large },
    thanks: { ...text.display, ...textSize(36, 44), textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', textAlign: 'center' },
  });
