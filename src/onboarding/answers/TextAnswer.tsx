import { StyleSheet } from 'react-native';
import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { Input } from '@/ui/inputs/Input';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { SlideWrap } from '../slides/SlideWrap';

interface Props {
  slide: QuizQuestion;
  answerState: QuizAnswer;
  handleOptionPress: (press: { answer: string }) => void;
}

/** An answer in the user's own words. */
export function TextAnswer({ slide: { title }, answerState, handleOptionPress }: Props) {
  const styles = useStyles(fieldStyles);
  return (
    <SlideWrap style={styles.frame}>
      <Input
        multiline
        aria-label={title}
        value={String(answerState)}
        onChangeText={(answer) => handleOptionPress({ answer })}
        style={styles.field}
      />
    </SlideWrap>
  );
}

const fieldStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    frame: { overflow: 'visible' },
    field: {
      ...text.header4.normal,
      alignSelf: 'stretch',
      height: 132,
      paddingTop: spacing.medium,
      fontWeight: '400',
      color: colors.black1,
      textAlignVertical: 'top',
      borderRadius: borderRadius.medium,
      backgroundColor: colors.gray16,
      shadowOpacity: 0,
      elevation: 0,
    },
  });
