import type { FigureType } from '@/api/handbooks';
import { bodyTypesCompareFor, bodyTypesCompareForMap, figureTypeOf } from './figureOptions';

const type = (figure_type_id: number, gender: 'FEMALE' | 'MALE', resource_name: string): FigureType => ({
  figure_type_id,
  gender,
  resource_name,
  title: resource_name,
});
const types = [type(3, 'FEMALE', 'inverted triangle'), type(7, 'MALE', 'inverted triangle')];

test('ties the numbers of the options to the names in the reference data', () => {
  expect(bodyTypesCompareFor[2]).toBe('inverted triangle');
  expect(bodyTypesCompareForMap['inverted triangle']).toBe(2);
  expect(bodyTypesCompareForMap.pear).toBeUndefined();
});

test('finds the figure type of the own gender, and none without reference data', () => {
  expect(figureTypeOf(2, 'FEMALE', types)).toBe(3);
  expect(figureTypeOf(2, 'MALE', types)).toBe(7);
  expect(figureTypeOf(2, 'MALE', [])).toBeUndefined();
  expect(figureTypeOf(0, 'FEMALE', types)).toBeUndefined();
});
