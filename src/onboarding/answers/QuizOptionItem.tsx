import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { shortLocaleName } from '@/i18n/locale';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';
import { RetryableImage } from '@/ui/RetryableImage';
import { verticalScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

interface Props {
  text: string;
  /** The address of a small picture in front of the text. */
  picture?: string;
  /** Whether the question takes several options. */
  isMultiple: boolean;
  isOptionChecked: boolean;
  onOptionPress: () => void;
  iconsBlock?: ReactNode;
  testID?: string;
}

/** One option of a question, as a row. */
export function QuizOptionItem({
  text,
  picture,
  isMultiple,
  isOptionChecked,
  onOptionPress,
  iconsBlock,
  testID,
}: Props) {
  const styles = useStyles(rowStyles);
  return (
    <Touchable
      role={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isOptionChecked}
      aria-label={text}
      testID={testID}
      onPress={onOptionPress}
      style={[styles.row, isOptionChecked && styles.chosen]}
    >
      {picture ? <RetryableImage source={{ uri: picture }} style={styles.picture} /> : null}
      <Text numberOfLines={4} style={styles.text}>
        {text}
      </Text>
      {iconsBlock}
      <RoundSquareCheckbox type={isMultiple ? 'square' : 'round'} value={isOptionChecked} />
    </Touchable>
  );
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      minHeight: verticalScale(68),
      paddingHorizontal: spacing.medium,
      paddingVertical: spacing.small,
      borderWidth: 1,
      borderColor: colors.gray16,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.gray16,
    },
    chosen: { borderColor: colors.primaryWomen, backgroundColor: colors.white },
    picture: { width: 40, height: 40, borderRadius: borderRadius.extraSmall, backgroundColor: colors.gray13 },
    text: { ...text.header4.normal, flex: 1, fontWeight: '400', ...textSize(16, shortLocaleName === 'fr' ? 21 : 19) },
  });
