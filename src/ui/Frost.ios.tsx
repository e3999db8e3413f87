import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import type { FrostProps } from './Frost';

/** The background of a badge or a button on a picture: the picture shows through, blurred. */
export const Frost = ({ intensity, color, borderRadius }: FrostProps) => (
  <BlurView intensity={intensity} style={[StyleSheet.absoluteFill, { borderRadius, overflow: 'hidden' }]}>
    <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />
  </BlurView>
);
