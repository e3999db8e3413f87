import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { Path, Svg } from '@/ui/svg';
import { JitterTouchableOpacity } from '../Touchable';
import { touchSlop } from '../touchSlop';

interface Props {
  color?: string;
  width?: number;
  height?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The cross at a banner's corner, in a touch area larger than itself. */
export function CloseIcon({ color = '#F4F4F4', width = 20, height = 20, onPress, style, containerStyle }: Props) {
  const area = { width: width * 2.8, height: height * 1.5 };
  return (
    <View style={containerStyle}>
      <JitterTouchableOpacity
        aria-label={onPress && strings.close}
        hitSlop={{ top: touchSlop(area.height), bottom: touchSlop(area.height) }}
        onPress={onPress}
        style={[styles.area, area, style]}
      >
        <Svg width={width} height={height} viewBox="0 0 10 10" fill="none">
          <Path d="M1 1L9 9M9 1L1 9" stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
        </Svg>
      </JitterTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: -4, left: -8, alignItems: 'center', justifyContent: 'center' },
});
