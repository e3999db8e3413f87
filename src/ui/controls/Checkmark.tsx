import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from '@/ui/svg';

interface Props {
  color?: string;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** The bare tick. `CheckmarkBadge` marks a picture as chosen. */
export function Checkmark({ color = '#A99CFF', strokeWidth = 1.8, style }: Props) {
  return (
    <View style={style}>
      <Svg width={13} height={9} viewBox="0 0 13 9" fill="none" aria-hidden>
        <Path
          d="M11.6667 1.5L5.60556 7.5L1.66667 3.3492"
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
        />
      </Svg>
    </View>
  );
}
