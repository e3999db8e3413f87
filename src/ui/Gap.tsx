import { memo } from 'react';
import { type DimensionValue, View } from 'react-native';

interface Props {
  x?: DimensionValue;
  y?: DimensionValue;
  /** True takes one share of the free room. */
  flex?: number | boolean;
  color?: string;
}

/** An empty space between two things. */
export const Gap = memo(function Gap({ x = 0, y = 0, flex = 0, color }: Props) {
  return <View style={{ width: x, height: y, flex: Number(flex) || undefined, backgroundColor: color }} />;
});
