import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QuizQuestion } from '@/api/records';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { checkIfSmallScreen } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { SlideHeading } from '../slides/SlideHeading';
import { StoryHeading } from '../slides/StoryHeading';
import { startAnswer, withChoice } from './answers';
import { fullSlides, useHeaderRoom } from './QuizHeader';
import { SlideButton } from './SlideButton';
import { SlideContent } from './SlideContent';
import { isStory } from './slides';
import type { QuizRun } from './useQuizRun';

interface Props {
  slide: QuizQuestion;
  isCurrentSlide: boolean;
  quiz: QuizRun;
}

/** These slides go on by themselves, or have a button of their own. */
const withoutButton = ['style_formula', 'decoded_kiv', 'analyzing_answers', 'analyzing_brands'];

/** One slide of the quiz: the question, its answers, and the button that goes on. */
export function SlidePage({ slide, isCurrentSlide, quiz }: Props) {
  const { name, type, title, body, hide_button } = slide;
  const [answer, setAnswer] = useState(() => startAnswer(slide, quiz.given));
  const styles = useStyles(pageStyles);
  const paddingTop = useHeaderRoom(slide);
  const isFull = fullSlides.includes(name);
  const hasHeading = title !== '' && type !== 'rate' && !isFull && name !== 'analyzing_brands';
  const Heading = isStory(slide) && name !== 'favorite_stores' ? StoryHeading : SlideHeading;

  return (
    <AboveKeyboard enabled={type === 'text' || name === 'height'} style={[styles.page, { paddingTop }]}>
      {hasHeading && <Heading style={styles.title}>{title}</Heading>}
      {body?.sub_title && <Text style={styles.subtitle}>{body.sub_title}</Text>}
      <View style={[styles.content, isFull && styles.full]}>
        <SlideContent
          {...{ slide, isCurrentSlide, quiz }}
          answerState={answer}
          handleOptionPress={({ answer: choice }) => setAnswer(withChoice(answer, choice))}
        />
      </View>
      {!hide_button && !withoutButton.includes(name) && (
        <SlideButton slide={slide} answer={answer} isCurrentSlide={isCurrentSlide} quiz={quiz} />
      )}
    </AboveKeyboard>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.white },
    title: {
      marginTop: checkIfSmallScreen() ? 20 : 40,
      marginHorizontal: spacing.medium,
    },
    subtitle: {
      marginTop: spacing.extraSmall,
      marginHorizontal: spacing.medium,
      ...textSize(18, 21),
      color: colors.black1,
      textAlign: 'center',
    },
    content: { flex: 1, marginTop: spacing.extraSmall },
    full: { marginTop: 0 },
  });
