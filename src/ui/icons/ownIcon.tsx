import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface Look {
  size: number;
  color: string;
  strokeWidth: number;
  style: StyleProp<ViewStyle>;
  'aria-hidden': true;
  fill?: string;
}

export type IconDrawing = ComponentType<Look>;

/** An icon that lucide lacks, drawn to match: its outlines on the same grid of 24. */
export const ownIcon = (...outlines: string[]) =>
  function OwnIcon({ size, color, ...look }: Look) {
    return (
      <Svg
        width={size}
        height={size}
        viewBox="0 0 24 24"
        fill="none"
        stroke={color}
        strokeLinecap="round"
        strokeLinejoin="round"
        {...look}
      >
        {outlines.map((outline) => (
          <Path key={outline} d={outline} />
        ))}
      </Svg>
    );
  };
