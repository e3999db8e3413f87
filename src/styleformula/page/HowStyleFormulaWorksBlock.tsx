import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { checkIfSmallScreen, moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const isSmallScreen = checkIfSmallScreen();

export function HowStyleFormulaWorksBlock({ onPress }: { onPress: () => void }) {
  const styles = useStyles(rowStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.row}>
      <Icon name="styleFormula" size={isSmallScreen ? 20 : 26} />
      <Text style={styles.text}>{strings.howStyleFormulaWorks_title}</Text>
      <Icon name="arrow" size={isSmallScreen ? 16 : 18} />
    </JitterTouchableOpacity>
  );
}

const rowStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: moderateScale(56),
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      paddingHorizontal: spacing.medium,
      borderRadius: moderateScale(24),
      backgroundColor: colors.white,
    },
    text: { ...text.header4.normal, flex: 1 },
  });
