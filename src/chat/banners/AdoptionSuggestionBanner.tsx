import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { AnimatedLook, Bottoms } from './graphics';

interface Props {
  text: string;
  buttonText: string;
  graphics: 'animatedLook' | 'bottoms';
  onPress: () => void;
}

/** An invitation to the chat: a text on the left, clothes on the right. */
export function AdoptionSuggestionBanner({ text, buttonText, graphics, onPress }: Props) {
  const styles = useStyles(bannerStyles);
  return (
    <View style={styles.banner}>
      <View style={styles.words}>
        <Text style={styles.text}>{text}</Text>
        <LargeButton aria-label={buttonText} onPress={onPress} style={styles.button}>
          <Text style={styles.buttonText}>{buttonText}</Text>
          <Icon name="arrowUpRight" size={16} color="white" />
        </LargeButton>
      </View>
      <View style={styles.picture}>{graphics === 'bottoms' ? <Bottoms /> : <AnimatedLook />}</View>
    </View>
  );
}

const bannerStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    banner: {
      minHeight: moderateScale(160),
      flexDirection: 'row',
      marginHorizontal: spacing.medium,
      marginBottom: spacing.large,
      borderRadius: borderRadius.large,
      overflow: 'hidden',
      backgroundColor: colors.gray22,
    },
    words: {
      flex: 1,
      alignItems: 'flex-start',
      justifyContent: 'space-between',
      rowGap: spacing.medium,
      padding: spacing.medium,
    },
    text: { ...textSize(16, 21), fontWeight: '500', color: colors.black1 },
    button: { minHeight: moderateScale(38), borderWidth: 0, borderRadius: moderateScale(19), paddingHorizontal: 8 },
    buttonText: { marginRight: 6, ...textSize(14), fontWeight: '500', color: colors.white },
    picture: { flex: 1, overflow: 'hidden' },
  });
