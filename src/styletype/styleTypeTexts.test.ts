import { colortypeDescription, colortypeTitle } from '@/colortype/colorTypeTexts';
import { strings } from '@/i18n/strings';
import { archetypeById, archetypeDescription, archetypeTitle, getArchetypeById } from './styleTypeTexts';

const said = (id: number) => [archetypeById(id), archetypeTitle(id), getArchetypeById(id), archetypeDescription(id)];

test('color types and style types share numbers, not names', () => {
  expect(colortypeTitle(38)).toBe(strings.lightSpring);
  expect(archetypeById(38)).toBe(strings.romantic);
});

test('unknown types have words too', () => {
  expect([28, 45, null].map(colortypeTitle)).toEqual(Array(3).fill(strings.unknownColortype2));
  expect([28, 45, undefined].map(colortypeDescription)).toEqual(Array(3).fill(strings.unknownColortype));
  for (const id of [37, 61]) expect(said(id)).toEqual([null, strings.unknownArchetype, 'gamine_dramatic', undefined]);
});

test("a man's style type says what its twin among the women's says", () => {
  const twins = { 52: 39, 53: 40, 54: 41, 55: 45, 56: 46, 57: 47, 58: 48, 59: 50, 60: 51 };
  for (const [man, woman] of Object.entries(twins)) expect(said(Number(man))).toEqual(said(woman));
});

test('every type has a name, a title and three different descriptions', () => {
  for (let id = 29; id <= 44; id++) expect(colortypeDescription(id).length).toBeGreaterThan(40);
  for (let id = 38; id <= 60; id++) {
    expect(archetypeById(id)).toBeTruthy();
    expect(archetypeTitle(id)).toBeTruthy();
    expect(new Set(archetypeDescription(id)?.filter(Boolean)).size).toBe(3);
  }
});
