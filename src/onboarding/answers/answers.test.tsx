import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { switchTexts } from '@/i18n/localized';
import { womenLightTheme } from '@/ui/theme';
import { ThemeContext } from '@/ui/UserThemeProvider';
import { figureOption } from '../figureOptions';
import { QuizGridOptionsContainer } from '../QuizGridOptionsContainer';
import { GenderSlideContainer } from './GenderSlideContainer';
import { QuizOptionsContainer } from './QuizOptionsContainer';
import { RateSlide } from './RateSlide';

const show = (element: ReactElement) =>
  render(element, { wrapper: (props) => <ThemeContext value={womenLightTheme} {...props} /> });

const question = (type: QuizQuestion['type']) =>
  ({
    type,
    title: 'What do you wear?',
    resource_name: 'wear',
    options: ['Dots', 'Stripes', 'None of them'].map((title, i) => ({ title, option_number: i + 5 })),
  }) as QuizQuestion;

const checked = (role: 'checkbox' | 'radio') =>
  screen.queryAllByRole(role, { checked: true }).map((row) => row.props['aria-label'] ?? row.props.accessibilityLabel);

test('boxes show the answer, also when one option has taken back the others', () => {
  const press = jest.fn();
  const options = (answer: QuizAnswer) => (
    <QuizOptionsContainer slide={question('multi_select')} answerState={answer} handleOptionPress={press} />
  );
  show(options([]));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Stripes' }));
  fireEvent.press(screen.getByTestId('onboardingQuizOption_wear_1'));
  expect(press.mock.calls).toEqual([[{ answer: 6 }], [{ answer: 6 }]]); // the second press counts, too: no debounce
  expect(checked('checkbox')).toEqual([]);
  screen.rerender(options([6, 5]));
  expect(checked('checkbox')).toEqual(['Dots', 'Stripes']);
  screen.rerender(options([7]));
  expect(checked('checkbox')).toEqual(['None of them']);
});

test.each([
  [0, ['Hourglass']],
  ['0', []],
  ['', []],
  [99, []],
])('the answer %j chooses the body shapes %j', (answer, names) => {
  show(<QuizGridOptionsContainer options={figureOption} answerState={answer} handleOptionPress={() => {}} />);
  expect(checked('radio')).toEqual(names);
});

test('a rating reads 1 to 5 and answers 0 to 4', () => {
  const press = jest.fn();
  show(<RateSlide slide={question('rate')} answerState={0} handleOptionPress={press} />);
  fireEvent.press(screen.getByText('5'));
  expect(press).toHaveBeenCalledWith({ answer: 4 });
  screen.getByRole('radio', { name: '1', checked: true });
});

test('the gender is answered in English whatever the language', async () => {
  await switchTexts('de_DE');
  const choose = jest.fn();
  show(<GenderSlideContainer handleGenderSelect={choose} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Herren' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Damen' }));
  expect(choose.mock.calls).toEqual([['Male'], ['Female']]);
  expect(checked('radio')).toEqual(['Damen']);
});
