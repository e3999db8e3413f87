import { StyleSheet, type ViewStyle } from 'react-native';
import { getScreenSize } from '@/ui/scale';
import type { Theme } from '@/ui/theme';

/** Five tiles fill the window's width, with gaps of 8 and margins of 24. */
const side = (getScreenSize().width - 80) / 5;
export const tileGap = 8;
export const pageMargin = 24;

export const tileGrid: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: tileGap,
  paddingLeft: pageMargin,
  paddingRight: pageMargin - 1, // otherwise rounding could push the fifth color into the next row
};

export const tileStyle = ({ colors }: Theme): ViewStyle => ({
  width: side,
  height: side,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 10,
  borderWidth: StyleSheet.hairlineWidth, // for white tiles
  borderColor: colors.gray32,
});
