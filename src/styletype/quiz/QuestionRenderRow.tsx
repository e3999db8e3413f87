import { Image, StyleSheet, View } from 'react-native';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { QuizAnswer } from './quizData';

type Props = { question: QuizAnswer; checked: boolean; onPress: () => void };

/** An answer shown as a picture. */
export function QuestionRenderRow({ question, checked, onPress }: Props) {
  const styles = useStyles(cardStyles);
  return (
    <JitterTouchableOpacity
      role="radio"
      aria-checked={checked}
      aria-label={question.question}
      onPress={onPress}
      style={[styles.card, checked && styles.checked]}
    >
      <View style={styles.frame}>
        <Image source={question.pic} style={styles.picture} />
      </View>
      <RoundSquareCheckbox value={checked} color={styles.checked.borderColor} style={styles.mark} />
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    card: {
      ...elevation[2],
      width: '48%',
      padding: spacing.small,
      borderWidth: 1.5,
      borderColor: colors.galleryGray,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    checked: { borderColor: colors.black2 },
    frame: { aspectRatio: 4 / 5, borderRadius: 10, overflow: 'hidden' },
    picture: { width: '100%', height: '100%' },
    mark: { position: 'absolute', top: spacing.extraSmall, right: spacing.extraSmall },
  });
