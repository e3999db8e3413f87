import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { checkIfSmallScreen, moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { cardSize } from './cardSize';

const isSmallScreen = checkIfSmallScreen();
const longestText = 46;

/** Starts the check of another garment. */
export function CheckItemButton({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(cardStyles);
  const text = strings.checkItemButton_desc;
  return (
    <Touchable onPress={onPress} style={[styles.card, style]}>
      <View style={styles.circle}>
        <Icon name="camera" size={moderateScale(26)} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>{strings.checkItemButton_title}</Text>
        {!(isSmallScreen && text.length > longestText) && <Text style={styles.text}>{text}</Text>}
      </View>
    </Touchable>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) => {
  const diameter = moderateScale(isSmallScreen ? 50 : 54);
  return StyleSheet.create({
    card: {
      ...cardSize,
      justifyContent: 'space-between',
      paddingHorizontal: isSmallScreen ? spacing.small : spacing.medium,
      paddingVertical: isSmallScreen ? spacing.semiSmall : spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.gray25,
    },
    circle: {
      width: diameter,
      height: diameter,
      marginTop: spacing.extraSmall,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: diameter / 2,
      backgroundColor: colors.white,
    },
    texts: { gap: spacing.semiSmall, marginBottom: spacing.semiSmall },
    title: { ...text.header3.normal, ...textSize(isSmallScreen ? 18 : 20), fontWeight: '600' },
    text: {
      ...text.paragraph1.normal,
      ...textSize(14, 18),
      color: `${colors.black}DD`,
    },
  });
};
