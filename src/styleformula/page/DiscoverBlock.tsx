import { StyleSheet, View } from 'react-native';
import { LightButton } from '@/ui/buttons';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import type { Piece } from '../pieces';
import { StyleFormulaCardIconHorizontal } from '../StyleFormulaCardIcon';

interface Props {
  icons: readonly Piece[];
  title: string;
  /** Shown below the title. */
  text?: string;
  /** Shown above the title. The title is the user's own type then, and the button is highlighted. */
  caption?: string;
  buttonText: string;
  onDiscover: () => void;
}

/** A part of the style formula. The whole block can be pressed. */
export function DiscoverBlock({ icons, title, text, caption, buttonText, onDiscover }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(blockStyles);
  return (
    <JitterTouchableOpacity onPress={onDiscover} style={styles.block}>
      <View style={styles.row}>
        <View style={styles.texts}>
          {caption && <Text style={styles.caption}>{caption}</Text>}
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {text && <Text style={styles.text}>{text}</Text>}
        </View>
        <StyleFormulaCardIconHorizontal icons={icons} size={52} />
      </View>
      <LightButton
        text={buttonText}
        arrow
        color={caption ? colors.mirage : colors.grayish}
        arrowColor={caption ? colors.white : colors.black2}
        textStyle={[styles.buttonText, caption ? styles.onDark : undefined]}
        style={styles.button}
      />
    </JitterTouchableOpacity>
  );
}

const blockStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    block: {
      gap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    texts: { flex: 1, gap: spacing.ultraSmall },
    caption: { ...text.paragraph1.normal, opacity: 0.6 },
    title: { ...text.display, textTransform: 'capitalize' },
    text: text.paragraph1.normal,
    button: { minHeight: 56 },
    buttonText: text.header4.normal,
    onDark: { fontWeight: '700', color: colors.white },
  });
