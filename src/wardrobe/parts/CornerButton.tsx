import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = {
  icon: IconName;
  /** What the button does, for screen readers. */
  label: string;
  corner: 'bottomLeft' | 'bottomRight' | 'topRight';
  /** Whether it is switched on. Leave it out for a button that is no switch. */
  isOn?: boolean;
  onPress: () => void;
};

/** A round white button in the corner of a garment's picture. */
export function CornerButton({ icon, label, corner, isOn, onPress }: Props) {
  const styles = useStyles(buttonStyles);
  return (
    <JitterTouchableOpacity
      aria-label={label}
      role={isOn === undefined ? 'button' : 'switch'}
      aria-checked={isOn}
      hitSlop={4}
      onPress={onPress}
      style={[styles.button, styles[corner]]}
    >
      <Icon name={icon} size={20} color={isOn ? styles.on.color : styles.off.color} />
    </JitterTouchableOpacity>
  );
}

const buttonStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 18,
      backgroundColor: colors.white,
    },
    bottomLeft: { left: 8, bottom: 8 },
    bottomRight: { right: 8, bottom: 8 },
    topRight: { right: 8, top: 8 },
    on: { color: colors.primary },
    off: { color: colors.black2 },
  });
