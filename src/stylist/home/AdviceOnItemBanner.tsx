import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { getScreenSize } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { useInStoreShoppingPress } from '../useInStoreShoppingPress';

/** Starts the check of a garment. It is a card in the row of shops' items, before the first one. */
export function AdviceOnItemBanner() {
  const styles = useStyles(cardStyles);
  const { colors } = useTheme();
  const check = useInStoreShoppingPress();
  return (
    <Touchable onPress={check} style={styles.card}>
      <LinearGradient colors={[colors.cosmos, `${colors.cosmos}00`]} end={{ x: 0.6, y: 0.6 }} style={styles.light} />
      <View style={styles.circle}>
        <Icon name="hanger" size={24} />
      </View>
      <Text style={styles.title}>{strings.adviceOnItem_title}</Text>
      <Text style={styles.text}>{strings.adviceOnItem_text}</Text>
      <View style={styles.button}>
        <Text style={styles.buttonText}>{strings.aIStylistV2_advice}</Text>
        <Icon name="arrow" size={18} color={styles.buttonText.color} />
      </View>
    </Touchable>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      width: getScreenSize().width / 2,
      height: 208, // as high as the pictures beside it
      marginHorizontal: 6,
      padding: spacing.medium,
      borderRadius: 20,
      overflow: 'hidden',
      backgroundColor: colors.gray25,
    },
    light: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
    circle: {
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: spacing.extraSmall,
      borderRadius: borderRadius.round,
      backgroundColor: colors.cosmos,
    },
    title: { ...text.paragraph1.normal, fontWeight: '500' },
    text: { ...text.paragraph1.normal, flex: 1, color: `${colors.black}DD` },
    button: {
      height: 38,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.semiSmall,
      borderRadius: borderRadius.round,
      backgroundColor: colors.black,
    },
    buttonText: { ...text.paragraph1.normal, fontWeight: '600', color: colors.white },
  });
