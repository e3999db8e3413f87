/** Returns a copy of the set with the id added, or removed if it was there. */
export function toggled(ids: ReadonlySet<number>, id: number): ReadonlySet<number> {
  const next = new Set(ids);
  if (!next.delete(id)) next.add(id);
  return next;
}

/** The visible entries, sorted by title. */
export const listed = <Entry extends { title: string; is_visible?: boolean }>(all: Entry[]): Entry[] =>
  all.filter(({ is_visible }) => is_visible).sort((a, b) => (a.title < b.title ? -1 : 1));

/** The entries whose titles begin with the text, then those that contain it further on. */
export function findTitles<Entry extends { title: string }>(entries: Entry[], text: string): Entry[] {
  const wanted = text.trim().toLowerCase();
  const found = entries.filter(({ title }) => title.toLowerCase().includes(wanted));
  const isFirst = ({ title }: Entry) => title.toLowerCase().startsWith(wanted);
  return [...found.filter(isFirst), ...found.filter((entry) => !isFirst(entry))];
}
