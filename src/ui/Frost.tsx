import { StyleSheet, View } from 'react-native';

export type FrostProps = {
  /** How much the picture behind is blurred, up to 100. */
  intensity: number;
  color: string;
  borderRadius: number;
};

/** The background of a badge or a button on a picture, which shows through. Android doesn't blur it. */
export const Frost = ({ color, borderRadius }: FrostProps) => (
  <View style={[StyleSheet.absoluteFill, { borderRadius, backgroundColor: color }]} />
);
