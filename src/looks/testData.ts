import type { Look } from '@/api/records';

/** A finished outfit of two items of a shop. */
export const makeLook = (changes: Partial<Look> = {}): Look => ({
  look_id: 1,
  title: 'Sunday',
  author_id: 'ann',
  look_style_id: 1,
  time_created: 1_800_000_000,
  origin: 'style_color_type',
  generate_context: { state: 'SUCCESS' },
  preview: {
    slices_info: ['origin', 'large', 'middle'].map((title) => ({
      title,
      url: `http://localhost/storage/looks/${changes.look_id ?? 1}.jpeg`,
      width: 900,
      height: 900,
    })),
  },
  items: [],
  ...changes,
});
