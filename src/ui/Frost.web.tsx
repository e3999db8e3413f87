import { StyleSheet, View } from 'react-native';
import type { FrostProps } from './Frost';

/** Not blurred, as on Android: browsers make a layer of its own for each blurred area, and long lists would stutter. */
export const Frost = ({ color, borderRadius }: FrostProps) => (
  // without the `zIndex` it would cover the icon
  <View style={[StyleSheet.absoluteFill, { zIndex: -1, borderRadius, backgroundColor: color }]} />
);
