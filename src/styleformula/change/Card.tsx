import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

interface Props {
  /** One or two icons; the first is in front. */
  icons: { name: IconName; background: string }[];
  title: string;
  description: string;
  buttonText: string;
  onPress: () => void;
}

/** One way to change a part of the style formula. The whole card can be pressed. */
export function Card({ icons, title, description, buttonText, onPress }: Props) {
  const styles = useStyles(cardStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.card}>
      <View style={styles.icons}>
        {icons.map(({ name, background }, i) => (
          <View
            key={name}
            style={[styles.icon, { backgroundColor: background, zIndex: -i }, i > 0 && styles.overlapping]}
          >
            <Icon name={name} size={28} />
          </View>
        ))}
      </View>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.description}>{description}</Text>
      <LargeButton text={buttonText} uppercase={false} withArrow style={styles.button} />
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      width: '92%',
      alignSelf: 'center',
      alignItems: 'center',
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.grayish,
    },
    icons: { flexDirection: 'row' },
    icon: { width: 58, height: 58, alignItems: 'center', justifyContent: 'center', borderRadius: borderRadius.round },
    overlapping: { marginLeft: -spacing.extraSmall },
    title: {
      width: '60%',
      marginTop: spacing.small,
      ...textSize(21),
      fontWeight: '600',
      textAlign: 'center',
      color: colors.black1,
    },
    description: { ...text.paragraph1.normal, marginTop: spacing.semiSmall, textAlign: 'center' },
    button: { alignSelf: 'stretch', minHeight: 48, marginTop: spacing.medium },
  });
