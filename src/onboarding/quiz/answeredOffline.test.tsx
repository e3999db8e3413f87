import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { makeQuestion } from '../testData';
import OnboardingScreen from './OnboardingScreen';

jest.mock('@/device/video', () => ({ Video: MockFilm }));
function MockFilm({ onLoad }: { onLoad?: () => void }) {
  const load = useEffectEvent(() => onLoad?.());
  useEffect(() => load(), []);
  return null;
}

const quiz = 'profiles/me/quiz/onboarding_v1_12';
const shape = { option_number: 1, option_name: 'Triangle', title: 'Triangle' };
const questions = [
  makeQuestion('greeting', { quiz_question_id: 0 }),
  makeQuestion('body_type', { quiz_question_id: 1, options: [shape] }),
  makeQuestion('height', { quiz_question_id: 2, type: 'text' }),
  makeQuestion('occasions', { quiz_question_id: 3 }),
  makeQuestion('style_formula', { quiz_question_id: 4, type: 'custom', title: '', hide_button: true }),
];

async function pass(ms: number) {
  for (let step = 0; step < 5; step++) await act(() => jest.advanceTimersByTimeAsync(ms / 5));
}

test.each([
  ['reached', { height: 167, body_measurements: { height: 167 }, figure_type_id: 1 }],
  ['never reached', { height: null, body_measurements: {}, figure_type_id: null }],
])('after a restart, answers that %s the profile lead on to the selfie', async (_, account) => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  await AsyncStorage.setItem('blackAndWhiteOnboardingAnswers', JSON.stringify({ 1: 1, 2: '5.6', 3: 0 }));
  let profile = makeAccount(account);
  const route = { key: 'onboarding', name: 'onboarding', params: {} };
  const app = await renderApp(<OnboardingScreen route={route} />, {
    screen: 'onboarding',
    account,
    replies: {
      [`GET ${quiz}`]: questions,
      [`POST ${quiz}`]: {},
      'PATCH profiles/me': (patch) => (profile = { ...profile, ...patch }),
    },
  });
  await pass(2000);
  for (const name of [/continue/i, /next/i]) {
    // the introduction to the selfie, then its first film
    fireEvent.press(app.getAllByRole('button', { name }).at(-1)!);
    await pass(1500);
  }
  expect(app.queryByText('body_type?')).toBeNull(); // the user isn't sent back to a question that was answered
  jest.useRealTimers();
});
