import { readHandbooks } from './handbooks';

test('static resources with gaps in them have all that screens read', () => {
  const types = { spring: null, winter: { color_type_id: 4, icons: null } };
  const numbered = { 1: null, 2: { icons: [null, { uri: 'a' }] } };
  const { staticResources } = readHandbooks({
    static_resources: {
      color_types: { female: types },
      archetype_illustrations: { female: { gamine: numbered, natural: null } },
    },
  });
  expect(staticResources.color_types.female).toEqual({
    spring: { icons: [] },
    winter: { color_type_id: 4, icons: [] },
  });
  expect(staticResources.archetype_illustrations.female).toEqual({
    gamine: { 1: { icons: [] }, 2: { icons: [{ uri: 'a' }] } },
    natural: {},
  });
});

test('what has no title reads empty', () => {
  const { colorTypes } = readHandbooks({ color_types: [null, { color_type_id: 4, title: null }] });
  expect(colorTypes).toEqual([{ color_type_id: 4, title: '' }]);
});
