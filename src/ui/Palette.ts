/** The older table of named colors, for screens written before the theme. */
export const Palette = {
  white: '#FFFFFF',
  black: '#181B26',
  mirage: '#181B26',
  emperor: '#4F4F4F',
  annotationColor: '#828282',
  carnation: '#F8545D',
  color01: '#F8545D',
  errorFontColor: '#E44542',
  voidColor: '#F3F6F7',
  lightVoidColor: '#F9F9F9',
  color99light05: '#E6ECF0',
  lightBackgroundColor: '#F2F2F2',
} as const;
