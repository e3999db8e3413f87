import { ownIcons } from 'art/people/icons';
import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';
import { basicColors } from '../colors';
import { lucideIcons } from './lucideIcons';

export type IconName = keyof typeof lucideIcons | keyof typeof ownIcons;

interface Props {
  name: IconName;
  size?: number;
  color?: string;
  strokeWidth?: number;
  style?: ComponentProps<typeof Svg>['style'];
}

/**
 * One family of line icons on a 24 grid. An icon is decoration: the button around it carries the `aria-label`.
 * `iconsSheet()` of art/people shows them all.
 */
export function Icon({ name, size = 24, color = basicColors.black1, strokeWidth = 1.75, style }: Props) {
  if (!(name in ownIcons)) {
    const LucideIcon = lucideIcons[name as keyof typeof lucideIcons];
    return <LucideIcon size={size} color={color} strokeWidth={strokeWidth} style={style} />;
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
      style={style}
      aria-hidden
    >
      {ownIcons[name as keyof typeof ownIcons].map((outline) => (
        <Path key={outline} d={outline} />
      ))}
    </Svg>
  );
}
