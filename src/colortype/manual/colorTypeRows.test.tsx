import { fakeBackend } from 'testing/fakeBackend';
import { readHandbooks } from '@/api/handbooks';
import { colorTypeRows } from './colorTypeRows';

test('all sixteen color types, by season; those of one season as the backend lists them', async () => {
  fakeBackend();
  const reply = await fetch('http://backend/v2/handbooks');
  const { staticResources, colorTypes } = readHandbooks(await reply.json());
  const rows = colorTypeRows(staticResources.color_types.female, colorTypes);
  expect(rows.map(({ id }) => id)).toEqual([33, 34, 35, 36, 37, 38, 39, 40, 29, 30, 31, 32, 41, 42, 43, 44]);
  expect(rows.every(({ title, palette }) => title && palette.length === 8 && /^#\w{6}$/.test(palette[0]))).toBe(true);
});

test('a type of no known season goes last, one without reference data has no colors', () => {
  const listed = { odd: { color_type_id: 1 }, 'soft autumn': { color_type_id: 43 } };
  expect(colorTypeRows(listed as never, [])).toEqual([
    { id: 43, title: '', palette: [] },
    { id: 1, title: '', palette: [] },
  ]);
});
