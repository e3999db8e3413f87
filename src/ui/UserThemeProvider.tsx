import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { useColorScheme } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { menDarkTheme, menLightTheme, type Theme, womenDarkTheme, womenLightTheme } from './theme';

export const ThemeContext = createContext({} as Theme);

/** The current theme; an empty record outside the provider. */
export const useTheme = () => useContext(ThemeContext);

/** Calls its one child, a function, with the current theme. */
export const ThemeConsumer = ThemeContext.Consumer;

/** Passes the current theme to a component as its property `theme`. */
export function withTheme<Props extends object>(Component: ComponentType<Props & { theme: Theme }>) {
  return function WithTheme(props: Props) {
    return <Component {...props} theme={useTheme()} />;
  };
}

/** Men and women have different accent colors. */
export function getTheme(gender: string | null | undefined, colorScheme: string | null | undefined): Theme {
  const isMan = gender === 'MALE';
  if (colorScheme === 'dark') return isMan ? menDarkTheme : womenDarkTheme;
  return isMan ? menLightTheme : womenLightTheme;
}

export function UserThemeProvider({ children }: { children: ReactNode }) {
  const { gender } = useAccountContext();
  return <ThemeContext value={getTheme(gender, useColorScheme())}>{children}</ThemeContext>;
}
