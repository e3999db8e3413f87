import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { basicColors } from '../colors';
import { afterStart, lateCode } from '../latePart';
import type { laterIcons as LaterIcons } from './laterIcons';
import type { IconDrawing } from './ownIcon';
import { startIcons } from './startIcons';

export type StartIconName = keyof typeof startIcons;
export type IconName = StartIconName | keyof typeof LaterIcons;

interface Props {
  name: IconName;
  size?: number;
  color?: string;
  strokeWidth?: number;
  /** Fills the outlines with their own color. */
  isFilled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * One family of line icons on a 24 grid. An icon is decoration: the button around it carries the `aria-label`.
 * The gallery shows them all.
 */
export function Icon({ name, size = 24, color = basicColors.black1, strokeWidth = 1.75, isFilled, style }: Props) {
  const later = laterIcons.useCode(!(name in startIcons)).code;
  const Drawing = (startIcons as Icons)[name] ?? later?.[name];
  if (!Drawing) return <View style={[{ width: size, height: size }, styles.icon, style]} />;
  const fill = isFilled ? { fill: color } : undefined;
  return (
    <Drawing size={size} color={color} strokeWidth={strokeWidth} style={[styles.icon, style]} aria-hidden {...fill} />
  );
}

type Icons = Partial<Record<IconName, IconDrawing>>;
const laterIcons = afterStart(lateCode(async (): Promise<Icons> => (await import('./laterIcons')).laterIcons));

/** A long text beside it must not squeeze it. */
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
