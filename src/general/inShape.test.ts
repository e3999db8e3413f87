import { inShape } from './inShape';

const example = { name: 'Ann', height: null as number | null, likes: [] as number[], filters: { season: '' } };

test.each<[string, unknown, object]>([
  ['nothing at all', null, example],
  ['a list in place of a record', [1], example],
  ['what is whole', { name: 'Eve', height: 170, likes: [1], filters: { season: 'winter' } }, { height: 170 }],
  ['null in each place', { name: null, height: null, likes: null, filters: null }, example],
  ['other kinds', { name: 5, likes: {}, filters: 'all' }, example],
  ['gaps deep inside', { likes: [1, null, 2], filters: { season: null, age: 3 } }, { likes: [1, 2] }],
  ['a further field', { age: 30 }, { ...example, age: 30 }],
])('reads %s', (_, given, expected) => {
  expect(inShape(given, example)).toMatchObject(expected);
});

test('what is deep inside is kept, too', () => {
  expect(inShape({ filters: { season: null, age: 3 } }, example).filters).toEqual({ season: '', age: 3 });
});
