/**
 * Returns the path of an app link: "/look/42" for "kivapp://look/42". Notifications send only the path. Returns
 * undefined for any other address.
 */
export function pathOf(link: string): string | undefined {
  const path = link.replace('kivapp:/', '');
  return path.startsWith('/') ? path : undefined;
}

/** Returns the part of the path after the given number of slashes. */
export const segment = (path: string, place: number): string => path.split('/')[place] ?? '';

/** Calls `open` with the ids in a part such as "4,15". Does nothing if one of them isn't an id. */
export function withIds(path: string, place: number, open: (ids: number[]) => void) {
  const texts = segment(path, place).split(',');
  if (texts.every((text) => /^\d{1,15}$/.test(text))) open(texts.map(Number));
}

/** The same for a part that is a single id. */
export const withId = (path: string, place: number, open: (id: number) => void) =>
  withIds(path, place, (ids) => {
    if (ids.length === 1) open(ids[0]);
  });
