import { createElement } from 'react';
import type { ModalDescription } from '../ModalProvider';
import { showsSameContent } from './showsSameContent';

const change = () => {};
const palette = (props: object) => createElement('View', props);
const circular = () => {
  const task: Record<string, unknown> = { id: 1 };
  task.self = task;
  return task;
};

test.each<[string, boolean, ModalDescription, ModalDescription]>([
  ['first content', false, {}, { element: palette({}) }],
  [
    'other kind',
    false,
    { modalType: 'sharea.png', element: palette({}) },
    { modalType: 'shareb.png', element: palette({}) },
  ],
  [
    'equal records',
    true,
    { element: palette({ task: { ids: [1, 2] } }) },
    { element: palette({ task: { ids: [1, 2] } }) },
  ],
  ['another list', false, { element: palette({ ids: [1, 2] }) }, { element: palette({ ids: [1, 3] }) }],
  ['a member more', false, { element: palette({ a: undefined }) }, { element: palette({ b: undefined }) }],
  ['same function', true, { element: palette({ change }) }, { element: palette({ change }) }],
  ['fresh function', false, { element: palette({ change }) }, { element: palette({ change: () => {} }) }],
  [
    'equal children',
    true,
    { element: palette({ children: palette({ a: 1 }) }) },
    { element: palette({ children: palette({ a: 1 }) }) },
  ],
  [
    'records that hold themselves',
    true,
    { element: palette({ task: circular() }) },
    { element: palette({ task: circular() }) },
  ],
  ['other dates', false, { element: palette({ on: new Date(1) }) }, { element: palette({ on: new Date(2) }) }],
  ['other fields only', true, { modalHeight: 600, element: palette({}) }, { modalHeight: 300, element: palette({}) }],
])('%s: %s', (_, isSame, one, other) => {
  expect(showsSameContent(one, other)).toBe(isSame);
});
