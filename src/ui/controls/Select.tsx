import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { Theme } from '../theme';
import { useTheme } from '../UserThemeProvider';
import { useStyles } from '../useStyles';
import { RoundSquareCheckbox } from './RoundSquareCheckbox';

/** Whether several options of the list can be chosen, or one. */
export const SelectType = { select: 0, radio: 1 } as const;
export type SelectType = (typeof SelectType)[keyof typeof SelectType];

interface Props {
  text: string;
  isActive?: boolean;
  type?: SelectType;
  /** Called at every press; the caller decides what is active. */
  onSelect: () => void;
  /** Pictures between the text and the mark. */
  brandIcons?: ReactNode;
  /** A higher card with rounder corners. */
  rounded?: boolean;
}

/** An option on a white card, for lists on a tinted page. */
export function Select({ text, isActive = false, type = SelectType.radio, onSelect, brandIcons, rounded }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(cardStyles);
  const isRadio = type === SelectType.radio;
  return (
    <Touchable
      role={isRadio ? 'radio' : 'checkbox'}
      aria-checked={isActive}
      aria-label={text}
      onPress={() => onSelect()}
      style={[styles.card, rounded && styles.rounded]}
    >
      <Text style={styles.text}>{text}</Text>
      {brandIcons}
      <RoundSquareCheckbox type={isRadio ? 'round' : 'square'} value={isActive} color={colors.black} />
    </Touchable>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    card: {
      ...elevation[2],
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      minHeight: 56,
      paddingHorizontal: spacing.medium,
      paddingVertical: spacing.small,
      borderWidth: 1,
      borderColor: colors.galleryGray,
      borderRadius: borderRadius.small,
      backgroundColor: colors.white,
    },
    rounded: { minHeight: 64, borderRadius: borderRadius.large },
    text: { ...text.header4.normal, flex: 1, fontWeight: '400' },
  });
