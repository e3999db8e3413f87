import { StyleSheet, View } from 'react-native';

export type FrostProps = {
  /** How far the picture below goes out of focus, up to 100. */
  intensity: number;
  color: string;
  borderRadius: number;
};

/** The ground of a badge or a button on a picture, which shimmers through. Android shows it in focus. */
export const Frost = ({ color, borderRadius }: FrostProps) => (
  <View style={[StyleSheet.absoluteFill, { borderRadius, backgroundColor: color }]} />
);
