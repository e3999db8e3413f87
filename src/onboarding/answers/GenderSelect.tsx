import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const woman = require('../../../assets/images/onboarding/woman.png');
const man = require('../../../assets/images/onboarding/man.png');

interface Props {
  text: string;
  isActive: boolean;
  onSelect: () => void;
  size: number;
}

/** A department (women's or men's clothes) to choose: a white square for tinted pages. */
export function GenderSelect({ text, isActive, onSelect, size }: Props) {
  const styles = useStyles(tileStyles);
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      aria-label={text}
      onPress={onSelect}
      style={[styles.tile, { width: size, height: size }]}
    >
      <Image source={text === strings.genderMale ? man : woman} style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
      <RoundSquareCheckbox value={isActive} style={styles.mark} />
    </Touchable>
  );
}

const tileStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    tile: {
      ...elevation[2],
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.small,
      borderWidth: 1,
      borderColor: colors.galleryGray,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    picture: { width: 84, height: 84 },
    text: text.header4.normal,
    mark: { position: 'absolute', top: spacing.small, right: spacing.small },
  });
