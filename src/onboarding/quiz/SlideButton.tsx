import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import { spacing } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useAskForPushes } from '../push/useAskForPushes';
import { useShops, wantedShops } from '../shops/useShops';
import { isComplete } from './answers';
import { useOnboardingExperiments } from './useOnboardingExperiments';
import type { QuizRun } from './useQuizRun';
import { useUserActivation } from './useUserActivation';

interface Props {
  slide: QuizQuestion;
  answer: QuizAnswer;
  isCurrentSlide: boolean;
  quiz: QuizRun;
}

/** The button that leads to the next slide. It waits for an answer where the slide asks something. */
export function SlideButton({ slide, answer, isCurrentSlide, quiz }: Props) {
  const { name, type, disable_button } = slide;
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const shops = useShops();
  const { pushPromptV2 } = useOnboardingExperiments();
  const askForPushes = useAskForPushes(isCurrentSlide);
  const activate = useUserActivation(quiz);

  // `Math.min`: where fewer shops could be loaded, fewer are enough
  if (name === 'favorite_stores' && quiz.selectedShops.length < Math.min(wantedShops, shops.length)) return null;

  const isPushSlide = name === 'prompt_push_permission';
  const asksNothing = type === 'user_activation' || (type === 'custom' && !disable_button);
  const answerSlide = () => void quiz.handleNextButtonPress(answer);

  function press() {
    if (type === 'user_activation') return activate(name);
    if (isPushSlide) askForPushes(answerSlide);
    else answerSlide();
  }

  return (
    <LargeButton
      text={isPushSlide && pushPromptV2.value ? strings.promptPush2_button : textOf(slide)}
      withArrow={!quiz.isSendingAnswer && !isPushSlide}
      activeButtonColor={colors.Red}
      disabled={!(asksNothing || isComplete(slide, answer)) || quiz.isSendingAnswer}
      isLoading={quiz.isSendingAnswer}
      onPress={press}
      style={[styles.button, { marginBottom: Math.max(bottom, spacing.small) }]}
    />
  );
}

function textOf({ name, type }: QuizQuestion) {
  if (type !== 'user_activation') return strings.button;
  if (name === 'match_intro') return strings.tryOut;
  if (name === 'complete_look') return strings.letsSee;
  return name === 'look_set' ? strings.letsGo : strings.next;
}

const styles = StyleSheet.create({ button: { marginTop: spacing.small, marginHorizontal: spacing.medium } });
