import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Path, Rect, Svg } from '@/ui/svg';
import { Touchable } from '../Touchable';
import { useTheme } from '../UserThemeProvider';
import { type CheckedProps, useCheckedFlag } from './useCheckedFlag';

interface Props extends CheckedProps {
  onChecked: (isChecked: boolean) => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** What is checked with it, for screen readers. */
  'aria-label'?: string;
}

/** A square box with a tick. Acts on every press. */
export function CheckBox({ onChecked, color, style, testID, ...props }: Props) {
  const { colors } = useTheme();
  const { isChecked, flip } = useCheckedFlag(props, onChecked);
  const ink = color ?? colors.black;
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked}
      aria-label={props['aria-label']}
      testID={testID}
      hitSlop={{ top: 10, bottom: 10, left: 15, right: 15 }}
      onPress={flip}
      style={[styles.area, style]}
    >
      <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
        <Rect
          x={3}
          y={3}
          width={18}
          height={18}
          rx={5}
          stroke={ink}
          strokeWidth={1.5}
          fill={isChecked ? ink : 'none'}
        />
        {isChecked && (
          <Path
            d="m7.5 12.3 3.1 3.1 6-6.4"
            stroke="white"
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        )}
      </Svg>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
