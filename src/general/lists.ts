/** Returns any number from `min` up to, but not including, `max`. */
export const getRandomInRange = (min: number, max: number) => Math.random() * (max - min) + min;

/** Returns a whole number from `min` to `max`, both included. */
export const getRandomIntInRange = (min: number, max: number) => Math.floor(Math.random() * (max - min + 1)) + min;

/** Returns a copy in random order. */
export function shuffle<Entry>(list: readonly Entry[]): Entry[] {
  const mixed = [...list];
  for (let last = mixed.length - 1; last > 0; last--) {
    const other = getRandomIntInRange(0, last);
    [mixed[last], mixed[other]] = [mixed[other], mixed[last]];
  }
  return mixed;
}

/** Sorts the list itself, smallest `ordering` first. */
export const sortOrdering = <Entry extends { ordering: number }>(list: Entry[]): Entry[] =>
  list.sort((a, b) => a.ordering - b.ordering);
