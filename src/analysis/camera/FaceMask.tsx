import { StyleSheet } from 'react-native';
import { checkIfSmallScreen } from '@/ui/scale';
import { Path, Svg } from '@/ui/svg';

/** The outline of the face, in the units of the design, which is 375 wide and 812 high. */
const face =
  'M335,342.1c-2,135.1-81.9,247.8-147.4,247.8S42.3,477.3,40.3,342.1c0-1.3,0-5,0-5.2.7-80.8,66.4-146.1,147.3-146.1c81,0,146.7,65.3,147.3,146.1,0,.2,0,3.9,0,5.2Z';

/** In low windows the face moves up, so that the button doesn't cover the chin. */
const top = checkIfSmallScreen() ? 80 : 0;

/** Darkens the camera's picture except for the area of the face. */
export function FaceMask() {
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox={`0 ${top} 375 812`}
      preserveAspectRatio="xMinYMin slice"
      style={styles.mask}
      aria-hidden
    >
      <Path d={`M0 0v${top + 812}h375V0Z${face}`} fill="#333" fillOpacity={0.4} fillRule="evenodd" />
      <Path d={face} fill="none" stroke="#FFF" strokeWidth={2.5} />
    </Svg>
  );
}

const styles = StyleSheet.create({ mask: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
