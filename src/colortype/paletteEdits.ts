/**
 * What users change about their palettes: colors they add and colors they take out. The edits live on the device alone,
 * outlast a change of color type and end at sign-out. Colors are "#RRGGBB" and compared as written.
 */
import type { ColorType } from '@/api/handbooks';
import type { ColortypeTask } from '@/api/tasksAPI';
import type { RootState } from '@/state/store';

type EditPalette = RootState['editPalette'];

/** The palette of the user's own face has edits of its own, all other palettes share theirs. */
export type PaletteKind = 'individual' | 'all';
export type PaletteEdits = { added: string[]; removed: string[] };

/** From the `individual` of the palette screens' parameters: a list counts like `true`, even an empty one. */
export const paletteKind = (individual: boolean | readonly string[] | undefined): PaletteKind =>
  individual ? 'individual' : 'all';

export const editsOf = (record: EditPalette, kind: PaletteKind): PaletteEdits => ({
  added: record.add?.[kind] ?? [],
  removed: record.remove?.[kind] ?? [],
});

/** The record with other edits of that kind; the other kind's stay. */
export const withEdits = (record: EditPalette, kind: PaletteKind, { added, removed }: PaletteEdits): EditPalette => ({
  ...record,
  add: { ...record.add, [kind]: unique(added) },
  remove: { ...record.remove, [kind]: unique(removed) },
});

/** The record with further colors taken out. */
export function withRemoved(record: EditPalette, kind: PaletteKind, colors: readonly string[]): EditPalette {
  const { added, removed } = editsOf(record, kind);
  return withEdits(record, kind, { added, removed: [...removed, ...colors] });
}

/** Chooses a color, which puts it first, or no longer. Either way it is no longer taken out. */
export const toggleColor = ({ added, removed }: PaletteEdits, color: string): PaletteEdits => ({
  added: added.includes(color) ? without([color], added) : [color, ...added],
  removed: without([color], removed),
});

/** A color taken out is gone wherever it stands; one that was added to a palette that has it shows twice. */
export const applyEdits = ({ added, removed }: PaletteEdits, palette: readonly string[]) =>
  without(removed, [...added, ...palette]);

/** The colors found in the user's eyes, skin, lips and hair. */
export const faceColors = (task: ColortypeTask | null): string[] =>
  Object.values(task?.ml_color_palette ?? {}).flatMap((group) => group?.base ?? []);

/** What the user can add: every fifth color of each color type. */
export const addableColors = (colorTypes: readonly ColorType[]): string[] =>
  colorTypes.flatMap(({ color_palette = [] }) => color_palette.filter((_, i) => i % 5 === 1).map(withHash));

/** Reference data has its colors as "RRGGBB". */
export const withHash = (color: string) => `#${color}`;

export const without = (unwanted: readonly string[], colors: readonly string[]) =>
  colors.filter((color) => !unwanted.includes(color));

const unique = (colors: readonly string[]) => [...new Set(colors)];
