import { deviceInfo } from '@/device/deviceInfo';
import { basicColors } from './colors';
import { typography } from './typography';

/** Layout points, not scaled. */
export const spacing = {
  ultraSmall: 4,
  semiSmall: 6,
  extraSmall: 8,
  small: 12,
  medium: 16,
  mediumPlus: 20,
  large: 24,
  semiLarge: 32,
  extraLarge: 36,
  statusBar: deviceInfo.hasNotch ? 60 : 36,
  footerHeight: 106,
  navBarHeight: 44,
  tabBarHeight: 60,
  statusBarHeight: deviceInfo.statusBarHeight,
};

export const borderRadius = {
  ultraSmall: 4,
  extraSmall: 8,
  small: 12,
  medium: 16,
  large: 24,
  extraLarge: 36,
  round: 100,
};

const shadow = (level: number, y: number, shadowRadius: number, shadowOpacity = 0.16) => ({
  shadowColor: basicColors.shadows,
  shadowOffset: { width: 0, height: y },
  shadowRadius,
  shadowOpacity,
  elevation: level,
});

/** Shadows to spread into a view's style, from none to high above the page. */
export const defaultElevation = {
  0: { shadowOffset: { width: 0, height: 0 }, shadowRadius: 0, elevation: 0 },
  1: shadow(1, 0.5, 2),
  2: shadow(2, 2, 4),
  3: shadow(3, 4, 8),
  4: shadow(4, 8, 16),
  5: shadow(5, 16, 24),
  6: shadow(6, 20, 32, 0.24),
};

const womenColors = {
  ...basicColors,
  background: basicColors.white,
  primary: basicColors.primaryWomen,
  secondary: basicColors.secondaryWomen,
  third: basicColors.thirdWomen,
  gradient: [basicColors.secondaryWomen, basicColors.primaryWomen] as const,
  gradient2: [basicColors.purple, basicColors.carnation, basicColors.orange] as const,
  buttonBackground: basicColors.yourpink,
};

const menColors: typeof womenColors = {
  ...womenColors,
  primary: basicColors.primaryMen,
  secondary: basicColors.secondaryMen,
  third: basicColors.thirdMen,
  gradient: [basicColors.secondaryMen, basicColors.primaryMen],
  buttonBackground: basicColors.primaryMen,
};

export const womenLightTheme = {
  colors: womenColors,
  text: typography,
  spacing,
  borderRadius,
  elevation: defaultElevation,
};

/** What every control draws from: colors, text styles, spacing, radii and shadows. */
export type Theme = typeof womenLightTheme;

export const menLightTheme: Theme = { ...womenLightTheme, colors: menColors };

/** The dark themes still look like the light ones. */
export const womenDarkTheme: Theme = { ...womenLightTheme };
export const menDarkTheme: Theme = { ...menLightTheme };
