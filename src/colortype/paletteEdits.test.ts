import { makeTask } from 'testing/records';
import {
  addableColors,
  applyEdits,
  faceColors,
  paletteKind,
  toggleColor,
  withEdits,
  withRemoved,
} from './paletteEdits';

const [red, green, blue] = ['#FF0000', '#00FF00', '#0000FF'];

test.each([
  [undefined, 'all'],
  [false, 'all'],
  [true, 'individual'],
  [[red], 'individual'],
  [[], 'individual'],
])('a palette opened with individual = %j has the edits of "%s"', (individual, kind) => {
  expect(paletteKind(individual)).toBe(kind);
});

test.each([
  ['an added color stands first, twice if the palette has it too', [blue, red], [], [blue, red, red, green]],
  ['a removed color is gone with all its copies', [red], [red], [green]],
])('%s', (_, added, removed, shown) => {
  expect(applyEdits({ added, removed }, [red, green])).toEqual(shown);
});

test('colors taken out join those of before; the other palettes keep their edits', () => {
  const record = { add: { all: [green] }, remove: { all: [red], individual: [blue] } };
  expect(withRemoved(record, 'all', [blue, red, blue])).toEqual({
    add: { all: [green] },
    remove: { all: [red, blue], individual: [blue] },
  });
  expect(withRemoved({}, 'individual', [red])).toEqual({ add: { individual: [] }, remove: { individual: [red] } });
});

test('choosing colors: the newest first, a second press takes it back, and either brings a removed one back', () => {
  const press = (...colors: string[]) => colors.reduce(toggleColor, { added: [green], removed: [blue, red] });
  expect(press(blue)).toEqual({ added: [blue, green], removed: [red] });
  expect(press(blue, blue)).toEqual({ added: [green], removed: [red] });
  expect(press(green)).toEqual({ added: [], removed: [blue, red] });
});

test('what is saved has each color once', () => {
  expect(withEdits({}, 'all', { added: [red, green, red], removed: [] }).add).toEqual({ all: [red, green] });
});

test('every fifth color of each type can be added, also one that several types have', () => {
  const palette = ['000000', '000001', '000002', '000003', '000004', '000005', '000006'];
  const types = [{ color_palette: palette }, {}, { color_palette: ['FFFFFF', '000001'] }];
  const colorTypes = types.map((type, color_type_id) => ({ ...type, color_type_id, title: '' }));
  expect(addableColors(colorTypes)).toEqual(['#000001', '#000006', '#000001']);
});

test('the colors of a face are those of its parts, as far as they were found', () => {
  const task = makeTask({
    ml_color_palette: { eyes: { base: [green] }, lips: {}, skin: null, hair: { base: [red, blue] } } as never,
  });
  expect(faceColors(task)).toEqual([green, red, blue]);
  expect(faceColors(null)).toEqual([]);
});
