import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { QuizQuestion } from '@/api/records';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import { checkIfSmallScreen, moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useTheme } from '@/ui/UserThemeProvider';
import { isComplete, startAnswer, withChoice } from './answers';
import { SlideHeading } from '../slides/SlideHeading';
import { useHeaderRoom } from './QuizHeader';
import { SlideContent } from './SlideContent';
import type { QuizRun } from './useQuizRun';

interface Props {
  slide: QuizQuestion;
  isCurrentSlide: boolean;
  quiz: QuizRun;
}

/** One slide of the quiz: the question, the ways to answer it, and the button that goes on. */
export function SlidePage({ slide, isCurrentSlide, quiz }: Props) {
  const { name, type, title, body, hide_button, disable_button } = slide;
  const [answer, setAnswer] = useState(() => startAnswer(slide, quiz.given));
  const { colors, spacing } = useTheme();
  const styles = useStyles(pageStyles);
  const paddingTop = useHeaderRoom(slide);
  const { bottom } = useSafeAreaInsets();
  const mayGoOn = (type === 'custom' && !disable_button) || isComplete(slide, answer);
  const hasHeading = title !== '' && type !== 'rate' && name !== 'style_formula';

  return (
    <KeyboardAvoidingView behavior="padding" enabled={name === 'height'} style={[styles.page, { paddingTop }]}>
      {hasHeading && <SlideHeading style={styles.title}>{title}</SlideHeading>}
      {body?.sub_title && <Text style={styles.subtitle}>{body.sub_title}</Text>}
      <View style={[styles.content, name === 'style_formula' && styles.full]}>
        <SlideContent
          {...{ slide, isCurrentSlide, quiz }}
          answerState={answer}
          handleOptionPress={({ answer: choice }) => setAnswer(withChoice(answer, choice))}
        />
      </View>
      {!hide_button && name !== 'style_formula' && (
        <LargeButton
          text={strings.button}
          withArrow={!quiz.isSendingAnswer}
          activeButtonColor={colors.Red}
          disabled={!mayGoOn || quiz.isSendingAnswer}
          isLoading={quiz.isSendingAnswer}
          onPress={() => void quiz.handleNextButtonPress(answer)}
          style={[styles.button, { marginBottom: bottom / 2 + spacing.small }]}
        />
      )}
    </KeyboardAvoidingView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    title: {
      marginTop: checkIfSmallScreen() ? 20 : 40,
      marginHorizontal: spacing.medium,
    },
    subtitle: {
      marginTop: spacing.extraSmall,
      marginHorizontal: spacing.medium,
      fontSize: moderateScale(18),
      lineHeight: moderateScale(21),
      color: colors.black1,
      textAlign: 'center',
    },
    content: { flex: 1, marginTop: spacing.extraSmall },
    full: { marginTop: 0 },
    button: { marginTop: spacing.small, marginHorizontal: spacing.medium },
  });
