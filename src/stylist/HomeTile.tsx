import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  icon: IconName;
  color: string;
  text: string;
  onPress: () => void;
}

/** A way to a service; two stand side by side. */
export function HomeTile({ icon, color, text, onPress }: Props) {
  const styles = useStyles(tileStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={[styles.tile, { backgroundColor: color }]}>
      <View style={styles.top}>
        <Icon name={icon} size={28} />
        <Icon name="arrow" size={18} />
      </View>
      <Text style={styles.text}>{text}</Text>
    </JitterTouchableOpacity>
  );
}

const tileStyles = ({ text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    tile: { flex: 1, gap: spacing.large, padding: spacing.medium, borderRadius: borderRadius.medium },
    top: { flexDirection: 'row', justifyContent: 'space-between' },
    text: text.header4.normal,
  });
