import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent } from '@testing-library/react-native';
import type { Replies } from 'testing/fakeBackend';
import { layPageOut, openKeyboard, roomBelow } from 'testing/keyboard';
import { outOfReach } from 'testing/outOfReach';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import type { QuizQuestion } from '@/api/records';
import { chosenFilters } from '@/catalog/filterState';
import { detectedTypes } from '@/state/detectedTypes';
import { subscribeToErrors } from '@/state/events';
import { makeQuestion } from '../testData';
import OnboardingScreen from './OnboardingScreen';

const quiz = (...slides: Partial<QuizQuestion>[]) =>
  [{ name: 'greeting' }, ...slides].map((slide, quiz_question_id) =>
    makeQuestion(slide.name ?? 'any', { quiz_question_id, ...slide }),
  );
const selfie: Partial<QuizQuestion> = { name: 'style_formula', type: 'custom', title: '', hide_button: true };
/** A slide that the app can't draw and for which the backend sends no text. */
const unknown: Partial<QuizQuestion> = { name: 'b', type: 'custom', title: '' };
const GET = 'GET profiles/me/quiz/onboarding_v1_12';
const POST = 'POST profiles/me/quiz/onboarding_v1_12';

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

/** In steps, because React renders only between them. */
async function pass(ms: number) {
  for (let step = 0; step < 5; step++) await act(() => jest.advanceTimersByTimeAsync(ms / 5));
}

type Options = { questionName?: string; stored?: object; replies?: Replies; account?: Partial<Account> };

async function show(questions: QuizQuestion[] | number, { questionName, stored, replies, account }: Options = {}) {
  if (stored) await AsyncStorage.setItem('blackAndWhiteOnboardingAnswers', JSON.stringify(stored));
  const route = { key: 'onboarding', name: 'onboarding', params: { questionName } };
  const profile = { height: null, body_measurements: {}, figure_type_id: null, ...account };
  const app = await renderApp(<OnboardingScreen route={route} />, {
    screen: 'onboarding',
    account: profile,
    replies: {
      [GET]: questions,
      [POST]: {},
      'PATCH profiles/me': (patch) => makeAccount(Object.assign(profile, patch)),
      ...replies,
    },
  });
  await pass(500);
  return {
    ...app,
    heading: () => app.queryByRole('heading')?.props.children,
    async answer(option: string) {
      fireEvent.press(app.getByRole('radio', { name: option }));
      await pass(0);
    },
    /** Waits a second afterwards: buttons ignore a second press within that time. */
    async next() {
      fireEvent.press(app.getByRole('button', { name: 'next' }));
      await pass(1000);
    },
  };
}

test('the button that leads on is within reach', async () => {
  const app = await show(quiz({}, {}));
  app.getByRole('button', { name: 'next' });
  expect(await outOfReach(app.UNSAFE_root)).toEqual([]);
});

test('every step posts all answers so far, and keeps them on the phone', async () => {
  const app = await show(quiz({ name: 'a' }, { ...unknown }, { name: 'shopping', type: 'custom', title: '' }, {}));
  await app.answer('No');
  await app.next(); // skips a slide that has nothing to show
  await app.next();
  expect(app.heading()).toBe('any?');
  expect(app.backend.bodiesOf(POST)).toEqual([{ 1: 1 }, { 1: 1, 3: '' }]);
  expect(JSON.parse((await AsyncStorage.getItem('blackAndWhiteOnboardingAnswers'))!)).toEqual({ 1: 1, 3: '' });
});

test('goes on behind the selfie, if the app was closed before its result was saved', async () => {
  await detectedTypes.change(() => ({ detectedArchetypeId: 40, detectedColorTypeId: 30, detectedTaskId: 7 }));
  const app = await show(quiz({ name: 'a' }, selfie), { stored: { 1: 0 } });
  expect(app.heading()).toBe('Personalizing the application for you');
});

test('goes on where the user left off, and sends again what may not have arrived', async () => {
  const [greeting, a, b, c] = quiz({ name: 'a' }, { name: 'b' }, { name: 'c' });
  const answered = { ...a, client_answer: { answer_data: 0 } };
  const app = await show([greeting, answered, b, c], { stored: { 2: 1 } });
  expect(app.heading()).toBe('c?');
  expect(app.backend.bodiesOf(POST)).toEqual([{ 1: 0, 2: 1 }]);

  fireEvent.press(app.getByRole('button', { name: 'Back' }));
  await pass(500);
  expect(app.getByRole('radio', { name: 'No', checked: true })).toBeTruthy();
});

test('opens at the question asked for, whatever is answered', async () => {
  const app = await show(quiz({ name: 'a' }, { name: 'body_type' }, {}), { questionName: 'body_type' });
  expect(app.heading()).toBe('body_type?');
});

test('the height goes into the profile in centimetres', async () => {
  const app = await show(quiz({ name: 'height', type: 'text' }, {}));
  const [feet, inches] = app.getAllByDisplayValue('');
  fireEvent.changeText(feet, '5');
  fireEvent.changeText(inches, '6');
  await app.next();
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ height: 167, body_measurements: { height: 167 } }]);
  expect(app.backend.bodiesOf(POST)).toEqual([{ 1: '5.6' }]);
});

test('a body shape becomes a figure type once the reference data is there, and never before', async () => {
  const shapes = ['Hourglass', 'Triangle'].map((title, option_number) => ({
    option_number,
    option_name: title,
    title,
  }));
  const app = await show(quiz({ name: 'body_type', options: shapes }, {}), { replies: { 'GET v2/handbooks': 500 } });
  await app.answer('Triangle');
  await app.next();
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([]);

  delete app.backend.replies['GET v2/handbooks']; // now the reference data can be loaded
  await pass(4000);
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ figure_type_id: 1 }]);
});

test('users can get to the selfie even if the reference data lacks their body shape', async () => {
  const pear = { option_number: 9, option_name: 'Pear', title: 'Pear' };
  const app = await show(quiz({ name: 'body_type', options: [pear] }, selfie));
  await app.answer('Pear');
  await app.next();
  expect(app.heading()).toBeUndefined();
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ figure_type_id: expect.any(Number) }]);
});

test.each([
  ['silent', null],
  ['broken', 500],
])('the question before the selfie waits for a %s backend, but not for long', async (_, reply) => {
  const app = await show(quiz({ name: 'a' }, selfie), { replies: { [POST]: reply } });
  await app.answer('Yes');
  await app.next();
  expect(app.heading()).toBe('a?');
  await pass(4000);
  expect(app.heading()).toBeUndefined();
});

test('answers that the backend hasn’t got by the end of the quiz go out again', async () => {
  const app = await show(quiz({ name: 'a' }), { replies: { [POST]: 500 } });
  await app.answer('No');
  await app.next();
  app.unmount();
  app.backend.replies[POST] = {};
  const before = app.backend.bodiesOf(POST).length;
  await pass(20_000);
  expect(app.backend.bodiesOf(POST).slice(before)).toEqual([{ 1: 1 }]);
});

test('a height that couldn’t be saved is sent again, and the user can’t get to the selfie before', async () => {
  const questions = quiz({ name: 'height', type: 'text' }, { name: 'a' }, selfie);
  const app = await show(questions, { replies: { 'PATCH profiles/me': 500 } });
  for (const field of app.getAllByDisplayValue('')) fireEvent.changeText(field, '6');
  await app.next();
  await app.answer('Yes');
  await app.next();
  expect(app.heading()).toBe('a?');
  app.backend.replies['PATCH profiles/me'] = makeAccount({ height: 198 });
  await pass(5000);
  expect(app.heading()).toBeUndefined();
});

test('a height that the backend has refused once is saved before the selfie', async () => {
  const questions = quiz({ name: 'height', type: 'text' }, { name: 'a' }, selfie);
  const app = await show(questions, { replies: { 'PATCH profiles/me': 400 } });
  for (const field of app.getAllByDisplayValue('')) fireEvent.changeText(field, '6');
  await app.next();
  app.backend.replies['PATCH profiles/me'] = makeAccount({ height: 198 });
  await app.answer('Yes');
  await app.next();
  expect(app.heading()).toBeUndefined();
});

test('users who go back while an answer is being sent can go on from there', async () => {
  const app = await show(quiz({ name: 'a' }, { name: 'b' }, selfie), { replies: { [POST]: null } });
  await app.answer('Yes');
  await app.next();
  await app.answer('No');
  await app.next();
  app.getByRole('button', { name: 'next', busy: true });
  fireEvent.press(app.getByRole('button', { name: 'Back' }));
  await pass(500);
  await app.next();
  expect(app.heading()).toBe('b?');
});

test('the brands that somebody wants to see tell the catalog what its items may cost', async () => {
  const options = ['Fast fashion', 'Premium', 'Luxury'].map((title, option_number) => ({
    ...{ option_number, option_name: title, title },
  }));
  const app = await show(quiz({ name: 'brand_preference', options }, {}));
  await app.answer('Luxury');
  await app.next();
  expect(chosenFilters.get().price_tiers).toEqual([1, 2, 3]);
});

test('an outfit that is missing in its list ends no quiz', async () => {
  const app = await show(quiz({ name: 'outfit_suggestion', type: 'custom', title: '', outfits: [null!] }, {}));
  expect(app.heading()).toMatch(/outfit suggestions/);
});

test('users who shop for women get a profile for women, and a woman’s body shape', async () => {
  const app = await show(quiz({ name: 'gender' }, { name: 'body_type' }, {}), { account: { gender: 'MALE' } });
  await app.answer('Female');
  await app.next();
  await app.answer('No');
  await app.next();
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ gender: 'FEMALE' }, { figure_type_id: 1 }]);
});

test('users hear that an answer was refused, and it takes no other answer along', async () => {
  const errors = jest.fn();
  const subscription = subscribeToErrors(errors);
  const replies = { 'PATCH profiles/me': (patch: object) => ('gender' in patch ? 400 : makeAccount(patch)) };
  const app = await show(quiz({ name: 'gender' }, { name: 'body_type' }, {}), { account: { gender: 'MALE' }, replies });
  await app.answer('Female');
  await app.next();
  expect(errors).toHaveBeenCalledTimes(1);
  await app.answer('No');
  await app.next();
  expect(app.backend.bodiesOf('PATCH profiles/me').at(-1)).toEqual({ figure_type_id: 1 });
  expect(errors).toHaveBeenCalledTimes(1);
  subscription.unsubscribe();
});

test('men are asked to stay tuned, and nothing is posted', async () => {
  const app = await show(quiz({ name: 'gender' }, {}));
  await app.answer('Male');
  await app.next();
  expect(app.openScreen()?.name).toBe('maleStayTuned');
  expect(app.backend.bodiesOf(POST)).toEqual([]);
});

test.each([
  ['doesn’t come', 500],
  ['has nothing that the app can show', quiz(unknown)],
])('a quiz that %s can be asked for again', async (_, reply) => {
  const app = await show(reply);
  expect(app.queryByRole('alert')).toBeNull();
  await pass(4000);
  app.backend.replies[GET] = quiz({ name: 'a' }, {});
  fireEvent.press(app.getByRole('button', { name: 'RETRY' }));
  await pass(0);
  expect(app.heading()).toBe('a?');
});

describe('a quiz that ends with a question', () => {
  const questions = quiz({ name: 'body_type' }, { name: 'selfie' });

  test.each([
    ['Yes', { height: 170, figure_type_id: 1 }, 'takePhotoInstructionNew'],
    ['Yes', { height: 170 }, 'onboarding'],
    ['No', {}, 'Root'],
  ])('%s with %p leads to %s', async (option, account, screen) => {
    const app = await show(questions, { account, stored: { 1: 0 }, replies: { 'PATCH profiles/me': 500 } });
    await app.answer(option);
    await app.next();
    expect(app.openScreen()?.name).toBe(screen);
    if (screen === 'onboarding') expect(app.heading()).toBe('body_type?');
  });
});

test('the button below a text field stays above the keyboard: iPhones have no other way to close it', async () => {
  layPageOut(778);
  const app = await show(quiz({ name: 'wish', type: 'text' }));
  await openKeyboard();
  expect(roomBelow(app.getByRole('button', { name: 'next' }))).toBe(266);
});
