import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from '@/ui/svg';

/** A small drawn cross. It takes no press. */
export function Cross({
  color = '#CEC3BA',
  size = 11,
  style,
}: {
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <View style={style}>
      <Svg width={size} height={size} viewBox="0 0 11 11" aria-hidden>
        <Path d="M10 1.04688L1 9.95614M9.95468 10L1.04542 1" stroke={color} strokeWidth={1.8} strokeLinecap="round" />
      </Svg>
    </View>
  );
}
