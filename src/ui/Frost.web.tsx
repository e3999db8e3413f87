import { StyleSheet, View } from 'react-native';
import type { FrostProps } from './Frost';

/** In focus, as on Android: for a browser each picture out of focus is a layer of its own, and long lists would stutter. */
export const Frost = ({ color, borderRadius }: FrostProps) => (
  <View style={[StyleSheet.absoluteFill, { zIndex: -1, borderRadius, backgroundColor: color }]} /> // or it covers the icon
);
