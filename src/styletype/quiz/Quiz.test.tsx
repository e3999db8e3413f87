import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import * as pushTags from '@/device/pushTags';
import { navigationRef } from '@/navigation/navigate';
import { subscribeToErrors } from '@/state/events';
import Quiz from './Quiz';

const stored = Object.fromEntries([3, 3, 1, 1, 2, 1, 1, 2].map((weight, i) => [i + 1, { 39: weight }]));
const { 4: _fourth, ...withGap } = stored;

async function openQuiz(answers: object, archetype_id = 40) {
  const app = await renderApp(<Quiz route={{ key: '', name: '', params: { openNotFilledSlide: true } }} />, {
    account: { archetype_id, accuracy: { ...makeAccount().accuracy, personal_style: true } },
    screen: 'quiz',
    replies: {
      'GET profiles/me/at_quiz_results': { ...answers, result: { archetype_id: 39 } },
      'PATCH profiles/me/at_quiz_results': { result: { archetype_id: 39 } },
      'PATCH profiles/me': makeAccount({ archetype_id: 39 }),
    },
  });
  const press = (name: string) => act(async () => void fireEvent.press(app.getByRole('button', { name })));
  return { ...app, press, saved: () => app.backend.bodiesOf('PATCH profiles/me') };
}

test('the found style type becomes the user’s own, then it shows; a failed save stays', async () => {
  const errors = jest.fn();
  const subscription = subscribeToErrors(errors);
  const { backend, openScreen, press, saved } = await openQuiz(stored);
  expect(saved()).toEqual([]); // opening the quiz doesn't finish it
  backend.replies['PATCH profiles/me'] = 500;
  await press('Gain');
  expect([errors.mock.calls.length, openScreen()?.name]).toEqual([1, 'quiz']);

  backend.replies['PATCH profiles/me'] = makeAccount({ archetype_id: 39 });
  await press('Gain');
  expect(saved().at(-1)).toEqual({ archetype_id: 39 });
  expect(openScreen()).toMatchObject({
    name: 'resultsV2',
    params: { images: [expect.anything(), expect.anything(), expect.anything()] },
  });
  subscription.unsubscribe();
});

test('the same style type isn’t saved again', async () => {
  const { openScreen, press, saved } = await openQuiz(stored, 39);
  await press('Gain');
  expect([saved(), openScreen()?.name]).toEqual([[], 'resultsV2']);
});

test('the quiz goes on at the question that was left out, and counts as begun once', async () => {
  const tag = jest.spyOn(pushTags, 'tagPushUser');
  const { getByRole, press, openScreen } = await openQuiz(withGap);
  getByRole('heading', { name: 'Which silhouettes do you prefer?' });
  getByRole('button', { name: 'Next', disabled: true });
  await act(async () => void fireEvent.press(getByRole('radio', { name: 'Straight and relaxed' })));
  for (let page = 4; page < 8; page++) await press('Next');
  await press('Gain');
  expect(openScreen()?.name).toBe('resultsV2');
  expect(tag.mock.calls).toEqual([['quizStarted', '1']]);
});

test('if the user leaves before the style type is saved, no screen opens or closes afterwards', async () => {
  const { getByRole, openScreen, saved } = await openQuiz(stored);
  await act(async () => {
    fireEvent.press(getByRole('button', { name: 'Gain' }));
    navigationRef.resetRoot({ index: 0, routes: [{ name: 'Root' }] });
  });
  expect([saved(), openScreen()?.name]).toEqual([[{ archetype_id: 39 }], 'Root']);
});
