/** Vector drawings. In browsers these are plain SVG elements: use only properties that SVG itself knows. */
export {
  Circle,
  Defs,
  Ellipse,
  Line,
  LinearGradient,
  Path,
  Polyline,
  Rect,
  Stop,
  Svg,
  type SvgProps,
} from 'react-native-svg';
