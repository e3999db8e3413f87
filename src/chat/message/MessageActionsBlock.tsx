import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/ui/scale';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { DialogueOption } from '../messages';
import { parseChatMessage } from './parseChatMessage';

type Props = { options: readonly DialogueOption[]; onPress: (option: DialogueOption) => void };

/** Answers that the user can give with one press. */
export function MessageActionsBlock({ options, onPress }: Props) {
  const styles = useStyles(actionStyles);
  return (
    <View style={styles.row}>
      {options.map((option) => (
        <Touchable key={option.display_text} onPress={() => onPress(option)} style={styles.pill}>
          {parseChatMessage(option.display_text, { style: styles.label })}
        </Touchable>
      ))}
    </View>
  );
}

const actionStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: spacing.extraSmall,
      marginHorizontal: spacing.medium,
      marginBottom: spacing.medium,
    },
    pill: {
      maxWidth: '100%',
      minHeight: moderateScale(40),
      justifyContent: 'center',
      paddingVertical: spacing.extraSmall,
      paddingHorizontal: spacing.medium,
      borderWidth: 1,
      borderColor: colors.Red,
      borderRadius: moderateScale(20),
      backgroundColor: colors.white,
    },
    label: { ...textSize(14, 18), color: colors.black1 },
  });
