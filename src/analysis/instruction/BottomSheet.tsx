import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = {
  title: string;
  description: string;
  text?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
};

/** The lower third of an instruction film: its text, and the button to the next one. */
export function BottomSheet({ title, description, text, onPress, style, descriptionStyle }: Props) {
  const styles = useStyles(sheetStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.sheet, { paddingBottom: Math.max(bottom, styles.sheet.paddingTop) }, style]}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.middle}>
        <Text style={[styles.description, descriptionStyle]}>{description}</Text>
      </View>
      {text ? <Text style={styles.text}>{text}</Text> : null}
      <LargeButton
        text={strings.next}
        withArrow
        onPress={onPress}
        activeButtonColor={styles.title.color}
        style={styles.button}
      />
    </View>
  );
}

const sheetStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    sheet: {
      height: '35%',
      alignItems: 'center',
      paddingTop: spacing.large,
      paddingHorizontal: spacing.medium,
      borderTopLeftRadius: 32,
      borderTopRightRadius: 32,
      backgroundColor: colors.white,
    },
    title: { ...text.paragraph1.normal, color: colors.carnation },
    middle: { flex: 1, justifyContent: 'center' },
    description: { ...text.header2.normal, fontWeight: 'bold', textAlign: 'center' },
    text: { ...text.paragraph1.normal, textAlign: 'center', marginBottom: spacing.small },
    button: { alignSelf: 'stretch' },
  });
