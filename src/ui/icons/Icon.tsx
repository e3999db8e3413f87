import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { basicColors } from '../colors';
import { lucideIcons } from './lucideIcons';
import { ownIcons } from './ownIcons';

export type IconName = keyof typeof lucideIcons | keyof typeof ownIcons;

interface Props {
  name: IconName;
  size?: number;
  color?: string;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * One family of line icons on a 24 grid. An icon is decoration: the button around it carries the `aria-label`.
 * The gallery shows them all.
 */
export function Icon({ name, size = 24, color = basicColors.black1, strokeWidth = 1.75, style }: Props) {
  if (!(name in ownIcons)) {
    const LucideIcon = lucideIcons[name as keyof typeof lucideIcons];
    return <LucideIcon size={size} color={color} strokeWidth={strokeWidth} style={[styles.icon, style]} />;
  }
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={[styles.icon, style]}
      aria-hidden
    >
      {ownIcons[name as keyof typeof ownIcons].map((outline) => (
        <Path key={outline} d={outline} />
      ))}
    </Svg>
  );
}

/** A long text beside it must not squeeze it. */
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
