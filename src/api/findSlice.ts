import type { PictureSlice } from './account';

/** Returns the smallest size of a picture that is wide enough, or else the widest one. */
export function findSlice(slices: readonly PictureSlice[] | null | undefined, width: number): PictureSlice | undefined {
  const byWidth = [...(slices ?? [])].sort((one, other) => one.width - other.width);
  return byWidth.find((slice) => slice.width >= width) ?? byWidth.at(-1);
}
