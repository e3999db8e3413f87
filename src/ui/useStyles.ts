import { useMemo } from 'react';
import type { Theme } from './theme';
import { useTheme } from './UserThemeProvider';

type StyleFactory<Styles, Params> = (theme: Theme, params: Params) => Styles;

/**
 * A component's named styles, made by its factory from the current theme. They are made again only when the factory,
 * the theme or the parameters change: define the factory outside the component, and pass a single value, or an object
 * that stays the same from render to render.
 *
 *     const styles = useStyles(pageStyles);
 *     const pageStyles = ({ spacing }: Theme) => StyleSheet.create({ page: { padding: spacing.medium } });
 */
export function useStyles<Styles>(factory: (theme: Theme) => Styles): Styles;
export function useStyles<Styles, Params>(factory: StyleFactory<Styles, Params>, params: Params): Styles;
export function useStyles<Styles, Params>(factory: StyleFactory<Styles, Params | undefined>, params?: Params): Styles {
  const theme = useTheme();
  return useMemo(
    () => (params === undefined ? shared(factory, theme) : factory(theme, params)),
    [factory, theme, params],
  );
}

const made = new WeakMap<object, { theme: Theme; styles: unknown }>();

/** Without parameters, all users of a factory share one record of styles: for example, all rows of a list. */
function shared<Styles>(factory: StyleFactory<Styles, undefined>, theme: Theme): Styles {
  const last = made.get(factory);
  if (last?.theme === theme) return last.styles as Styles;
  const styles = factory(theme, undefined);
  made.set(factory, { theme, styles });
  return styles;
}
