import type { FigureType } from '@/api/handbooks';
import { bodyTypeOption, bodyTypeTitle } from './bodyTypes';

const types = [
  { figure_type_id: 1, gender: 'FEMALE', resource_name: 'triangle', title: 'triangle' },
  { figure_type_id: 7, gender: 'MALE', resource_name: 'inverted triangle', title: '' },
  { figure_type_id: 11, gender: 'FEMALE', resource_name: 'pear', title: 'pear shape' },
] as FigureType[];

test.each([
  [1, 1, 'Triangle'],
  [7, 2, ''],
  [11, 99, 'Pear shape'],
  [12, 99, ''],
  [null, 99, ''],
])('the figure type %j is option %i, "%s"', (id, option, title) => {
  expect([bodyTypeOption(id, types), bodyTypeTitle(id, types)]).toEqual([option, title]);
});
