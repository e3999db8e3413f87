import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

interface Props {
  title: string;
  description: string;
  icon: ReactNode;
  onPress: () => void;
  onClose: () => void;
}

/** A tip that opens a screen when pressed, and can be closed. */
export function Tip({ title, description, icon, onPress, onClose }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(tipStyles);
  return (
    <View>
      <JitterTouchableOpacity onPress={onPress} style={styles.box}>
        {icon}
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <View style={styles.action}>
            <Text style={styles.description}>{description}</Text>
            <Icon name="arrow" size={14} />
          </View>
        </View>
      </JitterTouchableOpacity>
      <CloseButton onPress={onClose} size={16} color={colors.black2} style={styles.cross} />
    </View>
  );
}

const tipStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      padding: spacing.small,
      paddingRight: spacing.extraLarge,
      borderRadius: borderRadius.small,
      backgroundColor: `${colors.Red}33`,
    },
    texts: { flex: 1, gap: spacing.ultraSmall },
    title: { ...text.paragraph1.normal, fontWeight: '700' },
    action: { flexDirection: 'row', alignItems: 'center', gap: spacing.ultraSmall },
    description: { ...text.paragraph2.uppercase, flexShrink: 1 },
    cross: { position: 'absolute', top: spacing.extraSmall, right: spacing.extraSmall },
  });
