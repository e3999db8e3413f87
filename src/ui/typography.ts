import type { TextStyle } from 'react-native';
import { ColorValues } from './colors';
import { systemFont } from './fonts';
import { moderateScale } from './scale';

type Weight = '400' | '500';

/**
 * Returns a text's font size and line height, both fitted to the window: with only one of them fitted, lines collide
 * or fall apart on low phones. Lines are a fifth higher than the letters unless told otherwise.
 */
export const textSize = (fontSize: number, lineHeight = fontSize * 1.2) => ({
  fontSize: moderateScale(fontSize),
  lineHeight: moderateScale(lineHeight),
});

/** The same for a text in a shape that doesn't follow the window, such as a number on a badge or the label of a tab. */
export const fixedTextSize = (fontSize: number, lineHeight = fontSize * 1.2) => ({ fontSize, lineHeight });

const sized = (fontSize: number, lineHeight: number) => ({
  ...textSize(fontSize, lineHeight),
  color: ColorValues.black1 as string,
});

/** The four variants of a graded style. Bold means weight 500: headers look the same in both. */
export const getAllFontTypesFromBase = <Base extends TextStyle>(base: Base) => ({
  normal: { ...base },
  bold: { ...base, fontWeight: '500' as const },
  uppercase: { ...base, textTransform: 'uppercase' as const },
  boldUppercase: { ...base, fontWeight: '500' as const, textTransform: 'uppercase' as const },
});

const graded = (fontSize: number, lineHeight: number, fontWeight: Weight) =>
  getAllFontTypesFromBase({ fontFamily: systemFont, ...sized(fontSize, lineHeight), fontWeight });

/** The theme's text styles, fitted to the window once. */
export const typography = {
  header1: graded(32, 35, '500'),
  header2: graded(24, 27, '500'),
  header3: graded(18, 21, '500'),
  header4: graded(16, 19, '500'),
  paragraph1: graded(14, 18, '400'),
  paragraph2: graded(12, 16, '400'),
  small: graded(14, 18.2, '400'),
  tiny: graded(10, 12.9, '400'),
  /** The serif of the app's headlines; it comes in this weight alone. */
  display: { fontFamily: 'Playfair Display', ...sized(24, 31), fontWeight: '800' },
  toggle: { fontFamily: 'PT Sans', fontStyle: 'normal', ...sized(14, 18), fontWeight: 'bold' },
  chip: {
    fontFamily: 'Oswald',
    fontStyle: 'normal',
    ...sized(12, 12),
    fontWeight: 'normal',
    letterSpacing: 0.005,
    textTransform: 'uppercase',
  },
  button: {
    fontFamily: 'Oswald',
    fontStyle: 'normal',
    ...sized(21, 31),
    fontWeight: '500',
    textTransform: 'uppercase',
  },
  subtitle: { fontFamily: systemFont, fontStyle: 'normal', ...sized(10, 13), fontWeight: 'normal', color: '#C4C4C4' },
  item: { fontFamily: 'PT Sans', fontStyle: 'normal', ...sized(16, 21), fontWeight: 'normal', color: '#C4C4C4' },
} as const;
