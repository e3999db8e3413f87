import { fireEvent, render, screen } from '@testing-library/react-native';
import { FieldInput } from '../inputs/FieldInput';
import { loadLateParts } from '../latePart';
import { UserThemeProvider } from '../UserThemeProvider';
import { CheckBox } from './CheckBox';
import { ListItem } from './ListItem';
import { storiesFills } from './StoriesCounterBar';

jest.mock('@/api/AccountProvider', () => ({ useAccountContext: () => ({}) }));

const wrapper = UserThemeProvider;

beforeAll(loadLateParts);

test('a check box shows the value from outside while its own goes on flipping', () => {
  const onChecked = jest.fn();
  render(<CheckBox defaultValue externalIsChecked={false} onChecked={onChecked} />, { wrapper });
  const box = screen.getByRole('checkbox', { checked: false });
  fireEvent.press(box);
  fireEvent.press(box);
  expect(onChecked.mock.calls).toEqual([[false], [true]]);
  screen.getByRole('checkbox', { checked: false });
});

test('a list item reports its next state before its press, and neither when disabled', () => {
  const calls: unknown[] = [];
  const props = { onCheckedChanged: (next: boolean) => calls.push(next), onPress: () => calls.push('press') };
  render(<ListItem text="Row" checkable checked {...props} />, { wrapper });
  fireEvent.press(screen.getByText('Row'));
  expect(calls).toEqual([false, 'press']);
  screen.rerender(<ListItem text="Row" checkable checked disabled {...props} />);
  fireEvent.press(screen.getByText('Row'));
  expect(calls).toHaveLength(2);
});

test.each([
  [2, 5, undefined, [1, 1, 1, 0, 0]],
  [5, 12, 4, [1, 1, 0, 0]],
  [3, 12, 4, [1, 1 / 3, 0, 0]],
])('slide %i of %i on %s bars', (slide, slides, bars, fills) => {
  storiesFills(slide, slides, bars).forEach((fill, i) => expect(fill).toBeCloseTo(fills[i]));
});

test("a form's field takes its value from the form, hands it each text and keeps its blur", () => {
  const input = { value: 'old', onChange: jest.fn(), onBlur: jest.fn() };
  render(<FieldInput input={input} placeholder="name" />, { wrapper });
  const field = screen.getByDisplayValue('old');
  fireEvent.changeText(field, 'new');
  fireEvent(field, 'focus');
  fireEvent(field, 'blur', {});
  expect(input.onChange).toHaveBeenCalledWith('new');
  expect(input.onBlur).toHaveBeenCalledWith();
});
