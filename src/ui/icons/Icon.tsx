import type { IconNode } from 'lucide';
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { basicColors } from '../colors';
import { afterStart, lateCode } from '../latePart';
import { Circle, Ellipse, Line, Path, Polyline, Rect, Svg } from '../svg';
import type { laterIcons as LaterIcons } from './laterIcons';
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
  const drawing = (startIcons as Icons)[name] ?? later?.[name];
  if (!drawing) return <View style={[{ width: size, height: size }, styles.icon, style]} />;
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill={isFilled ? color : 'none'}
      stroke={color}
      color={color} // for the dots in some icons
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={[styles.icon, style]}
      aria-hidden
    >
      {drawing.map(([shape, measures], i) => {
        const Shape = shapes[shape];
        return <Shape key={i} {...measures} />;
      })}
    </Svg>
  );
}

const shapes: Record<string, ComponentType> = {
  path: Path,
  circle: Circle,
  ellipse: Ellipse,
  line: Line,
  polyline: Polyline,
  rect: Rect,
};

type Icons = Partial<Record<IconName, IconNode>>;
const laterIcons = afterStart(lateCode(async (): Promise<Icons> => (await import('./laterIcons')).laterIcons));

/** Keeps a long text beside the icon from squeezing it. */
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
