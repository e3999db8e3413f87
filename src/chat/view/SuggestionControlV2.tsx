import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { moderateScale } from '@/ui/scale';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { ExampleQuery } from '../engine/chatAPI';
import { QueryText } from '../input/QueryText';

export const SUGGESTION_CONTROLS_HEIGHT = moderateScale(58);

export type Suggestion = { key: string; text: ExampleQuery; onPress: () => void };

/** Dialogues and questions that the user can start with one press, side by side. */
export function SuggestionControlV2({ options, style }: { options: Suggestion[]; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(cardStyles);
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.row, style]}
      contentContainerStyle={styles.content}
    >
      {options.map(({ key, text, onPress }) => (
        <Touchable key={key} onPress={onPress} style={styles.card}>
          <QueryText query={text} style={styles.text} />
          <Icon name="arrowUpRight" size={20} color={styles.arrow.color} />
        </Touchable>
      ))}
    </ScrollView>
  );
}

const cardStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexGrow: 0 },
    content: { columnGap: spacing.extraSmall, paddingHorizontal: spacing.medium },
    card: {
      height: moderateScale(62),
      minWidth: 200,
      maxWidth: 250,
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.extraSmall,
      paddingHorizontal: spacing.medium,
      borderRadius: 20,
      backgroundColor: colors.gray22,
    },
    text: { flexGrow: 1, flexShrink: 1, ...textSize(14), fontWeight: '500', color: colors.black1 },
    arrow: { color: colors.carnation },
  });
