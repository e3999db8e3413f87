import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { FrostProps } from './Frost';

/** The ground of a badge or a button on a picture, which shimmers through out of focus. */
export function Frost({ intensity, color, borderRadius }: FrostProps) {
  const blur = { backdropFilter: `blur(${intensity / 5}px)` } as ViewStyle;
  const ground = { zIndex: -1, borderRadius, backgroundColor: color }; // or browsers draw it over the icon beside it
  return <View style={[StyleSheet.absoluteFill, ground, blur]} />;
}
