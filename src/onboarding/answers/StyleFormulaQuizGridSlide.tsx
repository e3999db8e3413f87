import { ScrollView, StyleSheet } from 'react-native';
import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { SelectableImage } from '@/ui/controls/SelectableImage';
import { spacing } from '@/ui/theme';
import { SlideWrap } from '../slides/SlideWrap';

interface Props {
  slide: QuizQuestion;
  answerState: QuizAnswer;
  handleOptionPress: (press: { answer: number }) => void;
}

/** Pictures, of which the user chooses one. */
export function StyleFormulaQuizGridSlide({ slide, answerState, handleOptionPress }: Props) {
  return (
    <SlideWrap style={styles.frame}>
      <ScrollView contentContainerStyle={styles.tiles} role="radiogroup">
        {slide.options.map(({ option_number, option_name, title, image_url = '' }) => (
          <SelectableImage
            key={option_number}
            image={image_url}
            aria-label={title || option_name}
            isSelected={answerState === option_number}
            onSelect={() => handleOptionPress({ answer: option_number })}
          />
        ))}
      </ScrollView>
    </SlideWrap>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: 0 },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.small,
    padding: spacing.small,
  },
});
