import { StyleSheet, View } from 'react-native';

export type FrostProps = {
  /** How far the picture below goes out of focus, up to 100. */
  intensity: number;
  color: string;
  borderRadius: number;
};

/** The ground of a badge or a button on a picture, which shimmers through. Phones show it in focus: a paler one would hide the signs on it. */
export const Frost = ({ color, borderRadius }: FrostProps) => (
  <View style={[StyleSheet.absoluteFill, { borderRadius, backgroundColor: color }]} />
);
