import { startBackend } from '../../testClient';
import { onboardingQuizzes, onboardingSlides, questionsOf, styleQuizSlides } from './questions';

async function begin(email = 'ann@example.com') {
  const { call, signIn } = startBackend();
  const { access_token } = await signIn(email);
  return async (request: string, body?: unknown) => (await call(request, body, access_token)).body;
}

const path = 'profiles/me/at_quiz_results';
const [G, P, T, A] = ['38', '39', '40', '41'];
const weights = [3, 3, 1, 1, 2, 1, 1, 2];
const answers = (...types: string[]) => Object.fromEntries(types.map((type, i) => [i + 1, { [type]: weights[i] }]));

test.each([
  ['the letter with most points', answers(G, G, G, G, A, A, A, A), 38],
  ['the mix of the two heaviest', answers(P, A, P, A, T, T, P, A), 46],
  ['a selfie, while few are answered', { ...answers(P, P, P), archetype_id_override: 50 }, 50],
  ['the answers, once there are four', { ...answers(P, P, P, P), archetype_id_override: 50 }, 39],
])('the eight sections give %s', async (_, body, archetype_id) => {
  const call = await begin();
  expect(await call(`PATCH ${path}`, { ...body, ignore: false })).toEqual({ result: { archetype_id } });
});

test('a save without sections clears nothing, one with some replaces all', async () => {
  const call = await begin();
  expect(await call(`GET ${path}`)).toEqual({});
  await call(`PATCH ${path}`, answers(G, G, G));
  expect(await call(`PATCH ${path}`, { ignore: false })).toEqual({ result: { archetype_id: 38 } });
  expect(await call(`GET ${path}`)).toMatchObject(answers(G, G, G));
  await call(`PATCH ${path}`, { 8: { [T]: 2 } });
  expect(await call(`GET ${path}`)).toEqual({ 8: { [T]: 2 }, result: { archetype_id: 40 } });
});

test('men get one of the men’s style types', async () => {
  const call = await begin('bob@example.com');
  expect(await call(`PATCH ${path}`, { 1: { 52: 3 }, 2: { 54: 3 } })).toEqual({ result: { archetype_id: 56 } });
});

test('the onboarding returns earlier answers, and a result only for users with a style type', async () => {
  const call = await begin('new@example.com');
  const quiz = 'profiles/me/quiz/onboarding_v1_13';
  expect(await call(`POST ${quiz}`, { 102: [1, 3], 107: '168' })).toEqual({});
  const slides: { quiz_question_id: number; client_answer: unknown }[] = await call(`GET ${quiz}`);
  const given = slides.filter(({ client_answer }) => client_answer).map((slide) => slide.client_answer);
  expect(given).toEqual([{ answer_data: [1, 3] }, { answer_data: '168' }]);
  await call('PATCH profiles/me', { archetype_id: 45 });
  expect(await call(`POST ${quiz}`, {})).toEqual({ result: 45 });
});

test('brands and occasions chosen in the onboarding are the preferences, until the user changes them', async () => {
  const call = await begin('new@example.com');
  const quiz = 'profiles/me/quiz/onboarding_v1_12';
  const preference = async () => ((await call('GET profiles/me')) as { filters: object }).filters;
  await call(`POST ${quiz}`, { 108: 1 });
  expect(await preference()).toMatchObject({ price_tier_group_id: 3 });
  await call('PATCH profiles/me', { filters: { price_tier_group_id: 4 } });
  await call(`POST ${quiz}`, { 108: 1, 109: 1 });
  expect(await preference()).toMatchObject({ price_tier_group_id: 4, look_style_ids: [2, 1] });
  await call('PATCH profiles/me', { filters: { look_style_ids: [6] } });
  await call(`POST ${quiz}`, { 108: 1, 109: 1, 110: 2 });
  expect(await preference()).toMatchObject({ look_style_ids: [6] });
});

test('the style quiz finds the own type or the next one, and completes the profile', async () => {
  const call = await begin();
  const quiz = 'profiles/me/quiz/style_quiz_v2_3';
  expect(await call(`GET ${quiz}`)).toMatchObject({ result: null });
  expect(await call(`POST ${quiz}`, { 202: 1, 203: [0, 3] })).toEqual({ result: 51 });
  expect(await call(`POST ${quiz}`, { 202: 1, 203: [0, 2] })).toEqual({ result: 38 });
  expect(await call('GET profiles/me')).toMatchObject({ archetype_id: 51, accuracy: { style_quiz: true } });
});

test('the quizzes ask in the language of the phone, and no question stays English', () => {
  const asked = [...Object.keys(onboardingQuizzes).flatMap(onboardingSlides), ...styleQuizSlides];
  const read = (locale?: string) =>
    questionsOf(asked, {}, locale).flatMap(({ title, body, options }) => [
      title,
      body?.sub_title,
      ...options.map((option) => option.title),
    ]);
  const [english, spanish] = [read(), read('es_419')];
  expect(spanish).toContain('¿Cuánto mides?');
  expect(english.filter((text, i) => text && text === spanish[i])).toEqual(['Jeans', 'Shorts']);
});
