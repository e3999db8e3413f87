import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../icons/Icon';
import { Text } from '../Text';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

/** What a chip can show before its text. */
export const icons = { CLOCK: 'clock', ROULETTE: 'color', PAPERS: 'papers', CHECKMARK: 'check' } satisfies Record<
  string,
  IconName
>;

interface Props {
  text: string;
  icon: (typeof icons)[keyof typeof icons];
  containerStyles?: StyleProp<ViewStyle>;
}

/** One thing that the user needs for an analysis: time, a sheet of paper … */
export function ImageText({ text, icon, containerStyles }: Props) {
  const styles = useStyles(chipStyles);
  return (
    <View style={[styles.chip, containerStyles]}>
      <Icon name={icon} size={14} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const chipStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: 5,
      paddingHorizontal: spacing.extraSmall,
      paddingVertical: spacing.ultraSmall,
      borderRadius: borderRadius.ultraSmall,
      backgroundColor: colors.brandLight,
    },
    text: { ...text.paragraph2.normal, flexShrink: 1 },
  });
