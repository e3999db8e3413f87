import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  icon: IconName;
  text: string;
  onPress: () => void;
}

/** A row of the settings. It isn't debounced. */
export function ListItem({ icon, text, onPress }: Props) {
  const styles = useStyles(rowStyles);
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.start}>
        <Icon name={icon} size={22} />
        <Text style={styles.text}>{text}</Text>
      </View>
      <Icon name="forward" size={20} />
    </Touchable>
  );
}

const rowStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.small,
    },
    start: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
    text: { ...text.header4.normal, flexShrink: 1 },
  });
