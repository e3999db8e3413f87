import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { useStyles } from '@/ui/useStyles';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';

const femaleDepartment = require('../../../assets/icons/onboarding/female_department.png');
const maleDepartment = require('../../../assets/icons/onboarding/male_department.png');

interface Props {
  text: string;
  isActive: boolean;
  onSelect: () => void;
}

/** A department to choose, as a tile with its picture. */
export function GenderSelectNew({ text, isActive, onSelect }: Props) {
  const styles = useStyles(tileStyles);
  return (
    <Touchable role="radio" aria-checked={isActive} aria-label={text} onPress={onSelect} style={styles.tile}>
      <Image
        source={text === strings.genderMale ? maleDepartment : femaleDepartment}
        contentFit="contain"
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
    tile: { flex: 1, overflow: 'hidden', borderRadius: borderRadius.large, backgroundColor: colors.gray16 },
    picture: { width: '100%', aspectRatio: 320 / 360 },
    label: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.extraSmall,
      marginTop: -spacing.medium, // over the round corners at the picture's foot
      padding: spacing.medium,
      backgroundColor: colors.gray16,
    },
    text: text.header4.normal,
  });
