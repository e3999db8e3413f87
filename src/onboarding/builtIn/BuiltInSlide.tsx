import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { Answers } from './progress';
import { type Answer, isAsking, type Slide } from './questions';
import { SlideBody } from './SlideBody';

interface Props {
  slide: Slide;
  answers: Answers;
  isCurrent: boolean;
  handleNextButtonPress: (answer?: Answer) => void;
}

/** A slide with its button. Where the slide asks something, the button is disabled until there is an answer. */
export function BuiltInSlide({ slide, answers, isCurrent, handleNextButtonPress }: Props) {
  const { event } = slide;
  const [answer, setAnswer] = useState(isAsking(slide) ? answers[slide.id] : undefined);
  const styles = useStyles(pageStyles);
  useEffect(() => {
    if (isCurrent && event) KivAnalytics.sendEvent(event);
  }, [isCurrent, event]);
  const isAnswered = Array.isArray(answer) ? answer.length > 0 : answer !== undefined;
  return (
    <AboveKeyboard enabled={slide.name === 'height'}>
      <SlideBody {...{ slide, answer, setAnswer, isCurrent }} onFinishPress={() => handleNextButtonPress()} />
      {slide.kind !== 'selfie' && (
        <LargeButton
          text={strings.next}
          disabled={isAsking(slide) && !isAnswered}
          onPress={() => handleNextButtonPress(answer)}
          style={styles.button}
        />
      )}
    </AboveKeyboard>
  );
}

const pageStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    button: { marginHorizontal: spacing.medium, marginBottom: spacing.small },
  });
