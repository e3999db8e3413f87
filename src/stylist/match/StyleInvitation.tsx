import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { usePSCompleted } from '@/navigation/guards';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ButtonForCard } from '../ButtonForCard';

/** Stands in for the verdict on a garment until the user's types are known: a selfie tells them. */
export function StyleInvitation({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(boxStyles);
  const { takeSelfie } = usePSCompleted();
  return (
    <View style={[styles.box, style]}>
      <Text style={styles.text}>{strings.styleFormula_myStyleInvitation}</Text>
      <ButtonForCard text={strings.cosmetics_start} onPress={takeSelfie} />
    </View>
  );
}

const boxStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.grayish,
    },
    text: { ...text.header4.normal, flex: 1 },
  });
