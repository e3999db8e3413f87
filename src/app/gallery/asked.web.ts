export type Asked = { screen: string; params?: object };

/**
 * In browsers, the page's address opens the gallery or any screen: `?screen=gallery`,
 * `?screen=intro&params={"hideClose":true}`. While the app runs, "screen" events of the window do the same.
 */
export function onAsked(open: (asked: Asked) => void) {
  const query = new URLSearchParams(location.search);
  const screen = query.get('screen');
  if (screen) open({ screen, params: JSON.parse(query.get('params') ?? 'null') ?? undefined });

  const hear = (event: Event) => open((event as CustomEvent<Asked>).detail);
  window.addEventListener('screen', hear);
  return () => window.removeEventListener('screen', hear);
}
