import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Svg } from '@/ui/svg';
import { JitterTouchableOpacity } from '../Touchable';
import { useTheme } from '../UserThemeProvider';
import { radio } from './radio';

interface Props {
  isChecked?: boolean;
  /** Acts on every press. */
  onCheckPressed?: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** What is chosen with it, for screen readers. */
  'aria-label'?: string;
}

/** A drawn ring, with a dot in it when chosen. */
export function RadioButton({ isChecked = false, onCheckPressed, color, style, ...label }: Props) {
  const { colors } = useTheme();
  const ink = color ?? colors.black1;
  return (
    <JitterTouchableOpacity
      {...radio(isChecked, { ...label, onDebouncedPress: onCheckPressed })}
      hitSlop={{ top: 10, bottom: 10, left: 15, right: 15 }}
      style={[box, style]}
    >
      <Svg width={24} height={24} viewBox="0 0 24 24">
        <Circle cx={11.85} cy={12.15} r={8.2} stroke={ink} strokeWidth={1.8} fill="none" />
        {isChecked && <Circle cx={11.85} cy={12.15} r={5.9} fill={ink} />}
      </Svg>
    </JitterTouchableOpacity>
  );
}

const box: ViewStyle = { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' };
