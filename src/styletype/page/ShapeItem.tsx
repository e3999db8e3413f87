import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { Gender } from '@/state/enums';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** By the topic's index. */
const icons: (IconName | undefined)[] = [
  'outfit',
  'print',
  'lipstick',
  'fabric',
  'blouse',
  'coat',
  'blazer',
  'trousers',
  'skirt',
  'dress',
  'handbag',
  'heels',
  'necklace',
];
const mensIcons: typeof icons = Object.assign([...icons], { 0: 'tee', 11: 'sneakers' });

/** Opens one topic of the style advice. */
export function ShapeItem({ index, title, onPress }: { index: number; title: string; onPress: () => void }) {
  const styles = useStyles(tileStyles);
  const icon = (useAccountContext().gender === Gender.MALE ? mensIcons : icons)[index];
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.tile}>
      {icon && (
        <View style={styles.icon}>
          <Icon name={icon} size={32} strokeWidth={1.4} />
        </View>
      )}
      <Text style={styles.title}>{title}</Text>
    </JitterTouchableOpacity>
  );
}

const tileStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    tile: {
      width: '48%',
      height: 100,
      flexDirection: 'row',
      alignItems: 'center',
      paddingRight: spacing.extraSmall,
      borderRadius: borderRadius.extraSmall,
      backgroundColor: colors.grayish,
    },
    icon: { width: 60, alignItems: 'center' },
    title: { ...text.header3.bold, flexShrink: 1 },
  });
