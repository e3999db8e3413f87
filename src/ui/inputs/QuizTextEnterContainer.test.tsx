import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { womenLightTheme } from '../theme';
import { ThemeContext } from '../UserThemeProvider';
import { QuizTextEnterContainer } from './QuizTextEnterContainer';

type Start = { cm?: string; isCM?: boolean; inchOnly?: boolean };

function show({ cm, isCM = false, inchOnly }: Start = {}) {
  const heard: unknown[] = [];
  function Question() {
    const [unit, setUnit] = useState(isCM);
    const change = (next: boolean) => {
      heard.push(next ? 'cm' : 'inch');
      setUnit(next);
    };
    return (
      <QuizTextEnterContainer
        initialValue={cm}
        inchOnly={inchOnly}
        showSwitcher
        switcherState={unit}
        setSwitcherState={change}
        handleOptionPress={({ answer }) => heard.push(answer)}
      />
    );
  }
  render(<Question />, { wrapper: (props) => <ThemeContext value={womenLightTheme} {...props} /> });
  return heard;
}

const shown = () => ['FT', 'IN', 'CM'].flatMap((unit) => screen.queryByLabelText(unit)?.props.value ?? []);

type Typed = [field: string, text: string][];
test.each<[Start, begins: string[], Typed, answers: string[]]>([
  [
    { cm: '0' },
    ['', ''],
    [
      ['FT', '5'],
      ['IN', '7'],
    ],
    ['5.', '5.7'],
  ],
  [{}, ['', ''], [['IN', '7']], ['.7']],
  [
    { cm: '170' },
    ['5', '7'],
    [
      ['FT', '6'],
      ['FT', ''],
      ['IN', ''],
    ],
    ['6.7', '.7', '.'],
  ],
  [{ cm: '152' }, ['5', ''], [['FT', '6']], ['6.']],
  [{ cm: '91', inchOnly: true }, ['36'], [['IN', '35']], ['.35']],
  [
    { cm: '170', isCM: true },
    ['170'],
    [
      ['CM', '17'],
      ['CM', ''],
      ['CM', '1e8'],
    ],
    ['17', '', '18'],
  ],
])('%j begins with %j; typing %j answers %j', (start, begins, typed, answers) => {
  const heard = show(start);
  expect(shown()).toEqual(begins);
  typed.forEach(([field, text]) => fireEvent.changeText(screen.getByLabelText(field), text));
  expect(heard).toEqual(answers);
});

test('a press on either unit changes it, and what is answered stays what is shown', () => {
  const heard = show({ cm: '170' });
  fireEvent.changeText(screen.getByLabelText('FT'), '6');
  fireEvent.press(screen.getByRole('radio', { name: 'INCH', checked: true }));
  expect(shown()).toEqual(['170']);
  fireEvent.press(screen.getByRole('radio', { name: 'INCH', checked: false }));
  expect(shown()).toEqual(['5', '7']);
  fireEvent.changeText(screen.getByLabelText('FT'), '6');
  expect(heard).toEqual(['6.7', '', 'cm', '', 'inch', '6.7']);
});
