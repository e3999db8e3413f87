import { ScrollView, StyleSheet, View } from 'react-native';
import type { QuizAnswer, QuizOption } from '@/api/records';
import { FigureImage } from '@/body/FigureImage';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';
import { PressableArea } from '@/ui/PressableArea';
import { verticalScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  options: readonly Pick<QuizOption, 'option_number' | 'title'>[];
  /** The number of the chosen option. With anything else, no option is chosen. */
  answerState?: QuizAnswer;
  handleOptionPress: (press: { answer: number }) => void;
}

/** The body shapes, of which the user chooses one. The caller keeps the choice. */
export function QuizGridOptionsContainer({ options, answerState, handleOptionPress }: Props) {
  const styles = useStyles(listStyles);
  return (
    <ScrollView style={styles.scroll} contentContainerStyle={styles.list} role="radiogroup">
      {options.map(({ option_number, title }) => {
        const isSelected = answerState === option_number;
        return (
          <PressableArea
            key={option_number}
            role="radio"
            aria-checked={isSelected}
            aria-label={title}
            onPress={() => handleOptionPress({ answer: option_number })}
            style={[styles.row, isSelected && styles.chosen]}
          >
            <View style={styles.figure}>
              <FigureImage figure={option_number} isSelected={isSelected} />
            </View>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            <RoundSquareCheckbox value={isSelected} />
          </PressableArea>
        );
      })}
    </ScrollView>
  );
}

const listStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    scroll: { width: '100%' },
    list: { gap: spacing.extraSmall, padding: spacing.medium },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      height: Math.min(verticalScale(88), 80), // so that all five fit into low windows
      paddingHorizontal: spacing.medium,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: colors.gray27,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    chosen: { borderColor: colors.primaryWomen },
    figure: { width: 74, alignItems: 'center' },
    title: { ...text.header3.normal, flex: 1, fontWeight: '400' },
  });
