/** Vector drawings. Browsers draw them by themselves: there a drawing knows what SVG knows, and nothing more. */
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
