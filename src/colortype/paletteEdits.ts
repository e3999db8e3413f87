/**
 * The user's changes of their palettes: added and removed colors. They are stored on this device only, survive a change
 * of the color type, and are deleted at sign-out. Colors are written as "#RRGGBB" and compared exactly.
 */
import type { ColorType } from '@/api/handbooks';
import type { ColortypeTask } from '@/api/tasksAPI';
import type { RootState } from '@/state/store';

type EditPalette = RootState['editPalette'];

/** The palette of the user's own face has its own edits. All other palettes share theirs. */
export type PaletteKind = 'individual' | 'all';
export type PaletteEdits = { added: string[]; removed: string[] };

/** The kind for the `individual` parameter of the palette screens. Any list counts as true, even an empty one. */
export const paletteKind = (individual: boolean | readonly string[] | undefined): PaletteKind =>
  individual ? 'individual' : 'all';

export const editsOf = (record: EditPalette, kind: PaletteKind): PaletteEdits => ({
  added: record.add?.[kind] ?? [],
  removed: record.remove?.[kind] ?? [],
});

/** The record with new edits for this kind of palette. The other kind keeps its edits. */
export const withEdits = (record: EditPalette, kind: PaletteKind, { added, removed }: PaletteEdits): EditPalette => ({
  ...record,
  add: { ...record.add, [kind]: unique(added) },
  remove: { ...record.remove, [kind]: unique(removed) },
});

/** The record with more colors removed. */
export function withRemoved(record: EditPalette, kind: PaletteKind, colors: readonly string[]): EditPalette {
  const { added, removed } = editsOf(record, kind);
  return withEdits(record, kind, { added, removed: [...removed, ...colors] });
}

/** Adds the color as the first one, or takes it back if it was added. Either way it is no longer a removed color. */
export const toggleColor = ({ added, removed }: PaletteEdits, color: string): PaletteEdits => ({
  added: added.includes(color) ? without([color], added) : [color, ...added],
  removed: without([color], removed),
});

/**
 * The palette after the edits. A removed color disappears everywhere. An added color that the palette already has shows
 * twice.
 */
export const applyEdits = ({ added, removed }: PaletteEdits, palette: readonly string[]) =>
  without(removed, [...added, ...palette]);

/** The colors found in the user's eyes, skin, lips and hair. */
export const faceColors = (task: ColortypeTask | null): string[] =>
  Object.values(task?.ml_color_palette ?? {}).flatMap((group) => group?.base ?? []);

/** The colors that the user can add: every fifth color of each color type. */
export const addableColors = (colorTypes: readonly ColorType[]): string[] =>
  colorTypes.flatMap(({ color_palette = [] }) => color_palette.filter((_, i) => i % 5 === 1).map(withHash));

/** For colors of the reference data, which are written as "RRGGBB". */
export const withHash = (color: string) => `#${color}`;

export const without = (unwanted: readonly string[], colors: readonly string[]) =>
  colors.filter((color) => !unwanted.includes(color));

const unique = (colors: readonly string[]) => [...new Set(colors)];
