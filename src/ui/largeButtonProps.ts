import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { TouchableProps } from './Touchable';

/** What the three large buttons have in common. */
export type LargeButtonProps = Omit<TouchableProps, 'onPress' | 'style'> & {
  text?: string;
  onPress?: () => void;
  /** Drawn in place of the text. */
  children?: ReactNode;
  /** White, for the lesser of two choices. */
  secondary?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};
