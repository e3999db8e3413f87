/**
 * The path of an app link: "/look/42" for "kivapp://look/42". Notifications send the bare path. An address of another
 * kind leads nowhere.
 */
export function pathOf(link: string): string | undefined {
  const path = link.replace('kivapp:/', '');
  return path.startsWith('/') ? path : undefined;
}

/** The piece of the path behind so many slashes. */
export const segment = (path: string, place: number): string => path.split('/')[place] ?? '';

/** Hands on the ids of a piece like "4,15"; does nothing when one of them is no id. */
export function withIds(path: string, place: number, open: (ids: number[]) => void) {
  const texts = segment(path, place).split(',');
  if (texts.every((text) => /^\d{1,15}$/.test(text))) open(texts.map(Number));
}

/** The same for a piece that is a single id. */
export const withId = (path: string, place: number, open: (id: number) => void) =>
  withIds(path, place, (ids) => {
    if (ids.length === 1) open(ids[0]);
  });
