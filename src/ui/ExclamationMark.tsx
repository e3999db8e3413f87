import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Path, Svg } from '@/ui/svg';

interface Props {
  size?: number;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The badge over pages that say what went wrong. */
export function ExclamationMark({ size = 41, backgroundColor = '#FFA654', style }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 41 41" style={style} aria-hidden>
      <Circle cx={20.5} cy={20.5} r={20.5} fill={backgroundColor} />
      <Path d="M17.9 11.4a2.6 2.6 0 0 1 5.2 0l-.7 11.8a1.9 1.9 0 0 1-3.8 0Z" fill="#FFF" />
      <Circle cx={20.5} cy={29.6} r={2.5} fill="#FFF" />
    </Svg>
  );
}
