import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { onBack } from '@/device/back';
import { makeQuestion } from '@/onboarding/testData';
import { clearStorage, retrieveData } from '@/state/keyValue';
import QuizStyleFormula from './QuizStyleFormula';

jest.mock('@/device/back', () => ({ onBack: jest.fn(() => () => {}) }));

const path = 'profiles/me/quiz/style_quiz_v2_3';
const questions = [
  makeQuestion('occasions'),
  ...['loader', 'results', 'like_outfits', 'thank_you'].map((name, i) =>
    makeQuestion(name, { quiz_question_id: i + 2, type: 'custom', options: [] }),
  ),
];

async function openQuiz() {
  jest.useFakeTimers();
  await clearStorage();
  const handleChange = jest.fn();
  const app = await renderApp(<QuizStyleFormula route={{ key: '', name: '', params: { handleChange } }} />, {
    account: { archetype_id: 40 },
    screen: 'quizStyleFormula',
    replies: {
      [`GET ${path}`]: { answers: [null, ...questions], result: null },
      [`POST ${path}`]: { result: 41 },
      'PATCH profiles/me': makeAccount({ archetype_id: 41 }),
      'GET v3/profiles/me/looks': { items: [], total_count: 0 },
    },
  });
  const press = (name: string) => act(async () => void fireEvent.press(app.getByRole('button', { name })));
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  return { ...app, handleChange, press, pass };
}

test('the answers lead to a style type, which the user takes; without outfits to judge the quiz ends', async () => {
  const { backend, getByRole, getByText, handleChange, press, pass } = await openQuiz();
  expect(await retrieveData('QuizFinished')).toBeNull(); // opening the quiz doesn't finish it
  fireEvent.press(getByRole('radio', { name: 'Yes' }));
  await press("Let's do it");
  expect(backend.bodiesOf(`POST ${path}`)).toEqual([{ 1: 0 }]);
  expect(await retrieveData('QuizFinished')).toBe('true');
  await pass(3500);
  await press('Save');
  expect(backend.bodiesOf('PATCH profiles/me')).toEqual([{ archetype_id: 41 }]);
  expect(handleChange).toHaveBeenCalledTimes(1);
  await pass(500);
  getByText(/Thank you for/);
});

test('a line that dies once the style type is saved does not keep the user from the end of the quiz', async () => {
  const { backend, getByRole, getByText, press, pass } = await openQuiz();
  fireEvent.press(getByRole('radio', { name: 'Yes' }));
  await press("Let's do it");
  await pass(3500);
  backend.replies['GET v3/profiles/me/looks'] = null;
  await press('Save');
  await pass(15_000);
  getByText(/Thank you for/);
});

test('answers that can’t be sent stay, to be sent again', async () => {
  const { backend, getByRole, press } = await openQuiz();
  backend.replies[`POST ${path}`] = 500;
  fireEvent.press(getByRole('radio', { name: 'Yes' }));
  await press("Let's do it");
  getByRole('radio', { name: 'Yes', checked: true });
  expect(await retrieveData('QuizFinished')).toBeNull();
});

test("the phone's back button leads to the page before, not out of the quiz", async () => {
  const { getByRole, press } = await openQuiz();
  fireEvent.press(getByRole('radio', { name: 'Yes' }));
  await press("Let's do it");
  expect(await act(async () => jest.mocked(onBack).mock.lastCall![0]())).toBe(true);
  getByRole('radio', { name: 'Yes', checked: true });
});
