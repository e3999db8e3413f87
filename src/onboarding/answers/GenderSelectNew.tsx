import { StyleSheet, View } from 'react-native';
import { preloadPicture } from '@/device/preloadPicture';
import { strings } from '@/i18n/strings';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const femaleDepartment = require('../../../assets/icons/onboarding/female_department.png');
const maleDepartment = require('../../../assets/icons/onboarding/male_department.png');
// some quizzes begin with this question: load the pictures with the code, while the user still reads the intro
[femaleDepartment, maleDepartment].forEach(preloadPicture);

interface Props {
  text: string;
  isActive: boolean;
  onSelect: () => void;
}

/** A department (women's or men's clothes) to choose: a tile with its picture. */
export function GenderSelectNew({ text, isActive, onSelect }: Props) {
  const styles = useStyles(tileStyles);
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      aria-label={text}
      onPress={onSelect}
      style={[styles.tile, isActive && styles.chosen]}
    >
      <Image
        source={text === strings.genderMale ? maleDepartment : femaleDepartment}
        contentFit="cover"
        loading="eager"
        style={styles.picture}
      />
      <View style={styles.label}>
        <RoundSquareCheckbox value={isActive} />
        <Text style={styles.text}>{text}</Text>
      </View>
    </Touchable>
  );
}

const tileStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    tile: {
      flex: 1,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: colors.gray16,
      borderRadius: borderRadius.large,
      backgroundColor: colors.gray16,
    },
    chosen: { borderColor: colors.primaryWomen },
    picture: { flexShrink: 1, width: '100%', aspectRatio: 2 / 3 },
    label: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.extraSmall,
      padding: spacing.medium,
      backgroundColor: colors.gray16,
    },
    text: text.header4.normal,
  });
