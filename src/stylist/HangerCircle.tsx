import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { moderateScale } from '@/ui/scale';
import { Path, Svg } from '@/ui/svg';
import { useTheme } from '@/ui/UserThemeProvider';
import { hangerMark } from './parts/hangerMark';

interface DrawingProps {
  color?: string;
  width?: number;
  height?: number;
}

/** The stylist's logo on the sites of shops. */
export const KivHanger2 = ({ color = 'white', width = 20, height = 16 }: DrawingProps) => (
  <Svg width={width} height={height} viewBox="0 0 20 16" fill="none" aria-hidden>
    {hangerMark.map((outline) => (
      <Path key={outline} d={outline} stroke={color} strokeWidth={1.8} strokeLinecap="round" />
    ))}
  </Svg>
);

interface Props {
  style?: StyleProp<ViewStyle>;
  /** The style of the badge itself. */
  iconStyle?: StyleProp<ViewStyle>;
  iconSize?: number;
}

/** The stylist's badge, on everything that can be checked. */
export function HangerCircle({ style, iconStyle, iconSize = moderateScale(13) }: Props) {
  const { colors } = useTheme();
  return (
    <View style={[styles.frame, style]}>
      <View style={[styles.badge, { backgroundColor: colors.black2 }, iconStyle]}>
        <KivHanger2 width={iconSize} height={iconSize} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginBottom: -3 },
  badge: {
    width: moderateScale(20), // as high as the lines of text around it
    height: moderateScale(20),
    paddingBottom: 2,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
