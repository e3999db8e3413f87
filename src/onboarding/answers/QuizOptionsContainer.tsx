import { ScrollView, StyleSheet } from 'react-native';
import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { closingKeyboard } from '@/ui/closingKeyboard';
import { verticalScale } from '@/ui/scale';
import { spacing } from '@/ui/theme';
import { BrandsImages } from '../BrandsImages';
import { QuizOptionItem } from './QuizOptionItem';

interface Props {
  slide: QuizQuestion;
  /** The number of the chosen option, or a list of numbers where several can be chosen. */
  answerState: QuizAnswer;
  handleOptionPress: (press: { answer: number }) => void;
}

/** The options of a question, one under the other. */
export function QuizOptionsContainer({ slide, answerState, handleOptionPress }: Props) {
  const isMultiple = slide.type === 'multi_select';
  const isChecked = (option: number) =>
    Array.isArray(answerState) ? answerState.includes(option) : answerState === option;
  return (
    <ScrollView
      {...closingKeyboard}
      style={styles.scroll}
      contentContainerStyle={styles.list}
      role={isMultiple ? 'group' : 'radiogroup'}
    >
      {slide.options.map(({ option_number, title, image_url }, i) => (
        <QuizOptionItem
          key={option_number}
          text={title}
          picture={slide.name === 'preferred_prints' ? image_url : undefined}
          isMultiple={isMultiple}
          isOptionChecked={isChecked(option_number)}
          onOptionPress={() => handleOptionPress({ answer: option_number })}
          iconsBlock={slide.name === 'brand_preference' && <BrandsImages optionId={option_number} />}
          testID={`onboardingQuizOption_${slide.resource_name}_${i}`}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { width: '100%' },
  list: { gap: verticalScale(spacing.small), padding: spacing.medium },
});
