import type { ViewStyle } from 'react-native';
import type { Theme } from '@/ui/theme';

export const buttonSize = 36;

/** The style of the small buttons on an outfit. */
export const roundButton = ({ colors, borderRadius }: Theme): ViewStyle => ({
  width: buttonSize,
  height: buttonSize,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: borderRadius.round,
  borderWidth: 1,
  borderColor: colors.white,
  backgroundColor: colors.white,
});
