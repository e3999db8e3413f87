import { StyleSheet, View } from 'react-native';
import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { SlideHeading } from '../slides/SlideHeading';
import { SlideWrap } from '../slides/SlideWrap';

interface Props {
  slide: QuizQuestion;
  answerState: QuizAnswer;
  /** Called with 0 to 4; the buttons read 1 to 5. */
  handleOptionPress: (press: { answer: number }) => void;
}

const steps = [0, 1, 2, 3, 4];

/** Asks how much the user agrees with a statement. */
export function RateSlide({ slide, answerState, handleOptionPress }: Props) {
  const styles = useStyles(slideStyles);
  return (
    <SlideWrap style={styles.slide}>
      <Text style={styles.hint}>{strings.hint}</Text>
      <SlideHeading style={styles.statement}>{slide.title}</SlideHeading>
      <View role="radiogroup" aria-label={slide.title} style={styles.scale}>
        {steps.map((step) => {
          const isChosen = answerState === step;
          return (
            <Touchable
              key={step}
              role="radio"
              aria-checked={isChosen}
              onPress={() => handleOptionPress({ answer: step })}
              style={[styles.step, isChosen && styles.chosenStep]}
            >
              <Text style={[styles.number, isChosen && styles.chosenNumber]}>{step + 1}</Text>
            </Touchable>
          );
        })}
      </View>
      <View style={styles.ends}>
        <Text style={styles.end}>{strings.hintLeft}</Text>
        <Text style={styles.end}>{strings.hintRight}</Text>
      </View>
    </SlideWrap>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { justifyContent: 'center' },
    hint: { ...text.paragraph1.normal, textAlign: 'center', color: colors.darkGray },
    statement: { marginTop: spacing.small, marginBottom: spacing.semiLarge },
    scale: { flexDirection: 'row', gap: spacing.extraSmall, alignSelf: 'stretch' },
    step: {
      flex: 1,
      height: 60,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.medium,
      backgroundColor: colors.gray16,
    },
    chosenStep: { backgroundColor: colors.Red },
    number: text.header3.normal,
    chosenNumber: { color: colors.white },
    ends: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch', marginTop: spacing.small },
    end: { ...text.paragraph2.uppercase, color: colors.darkGray },
  });
