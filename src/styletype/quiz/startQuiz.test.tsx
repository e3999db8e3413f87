import { fakeBackend } from 'testing/fakeBackend';
import { setCredentials } from '@/api/credentials';
import { openOutbox } from '@/api/outbox';
import type { Gender } from '@/state/enums';
import { subscribeToErrors } from '@/state/events';
import { initStore } from '@/state/store';
import { startQuiz } from './startQuiz';

const path = 'profiles/me/at_quiz_results';
const [romantic, gamine, dramatic, natural] = [38, 39, 40, 41];
const found = (archetype_id: number) => ({ result: { archetype_id } });

openOutbox(initStore().store);
beforeEach(() => setCredentials({ userId: 'ann' }));

/** Starts the quiz for a user who may have answered some of it before. */
function begin({
  stored = {} as object,
  gender = 'FEMALE' as Gender,
  archetypeIdOverride = undefined as number | undefined,
} = {}) {
  const backend = fakeBackend({ [`GET ${path}`]: stored, [`PATCH ${path}`]: found(dramatic) });
  const onChange = jest.fn();
  const quiz = startQuiz({ gender, archetypeIdOverride, onChange });
  return {
    ...quiz,
    backend,
    answers: () => onChange.mock.lastCall?.[0],
    saved: () => backend.bodiesOf(`PATCH ${path}`),
  };
}

test('the stored answers come back, and looking at them saves nothing', async () => {
  const quiz = begin({ stored: { 1: { [gamine]: 3 }, 7: { [natural]: 1 }, ...found(natural) } });
  await quiz.restore();
  expect(quiz.answers()).toEqual([12, 73]);
  expect(await quiz.findStyleType()).toBe(natural);
  expect(quiz.saved()).toEqual([]);
});

test('an answer given before the stored ones are there is kept, and so are those', async () => {
  const quiz = begin({ stored: { 1: { [gamine]: 3 }, 2: { [gamine]: 3 }, ...found(gamine) } });
  void quiz.restore();
  quiz.selectAnswer(21);
  expect(await quiz.findStyleType()).toBe(dramatic);
  expect(quiz.answers()).toEqual([12, 21]);
  expect(quiz.saved()).toEqual([{ 1: { [gamine]: 3 }, 2: { [dramatic]: 3 }, ignore: false }]);
});

test('while the stored answers can’t be had, none is overwritten', async () => {
  const errors = jest.fn();
  const subscription = subscribeToErrors(errors);
  const quiz = begin();
  quiz.backend.replies[`GET ${path}`] = 500;
  await quiz.restore();
  quiz.selectAnswer(21);
  expect(await quiz.findStyleType()).toBeUndefined();
  expect([quiz.saved(), errors.mock.calls.length]).toEqual([[], 2]);

  quiz.backend.replies[`GET ${path}`] = { 1: { [gamine]: 3 } };
  expect(await quiz.findStyleType()).toBe(dramatic);
  expect(quiz.saved()).toEqual([{ 1: { [gamine]: 3 }, 2: { [dramatic]: 3 }, ignore: false }]);
  subscription.unsubscribe();
});

test('only the newest answers tell the style type', async () => {
  const quiz = begin();
  await quiz.restore();
  quiz.backend.replies[`PATCH ${path}`] = (body: object) => ('2' in body ? found(romantic) : found(gamine));
  quiz.selectAnswer(12);
  const early = quiz.findStyleType();
  quiz.selectAnswer(23);
  expect(await Promise.all([early, quiz.findStyleType()])).toEqual([romantic, romantic]);
});

test('what a selfie found goes along, also when the answers stay as they were', async () => {
  const quiz = begin({ stored: { 1: { [gamine]: 3 }, ...found(gamine) }, archetypeIdOverride: 45 });
  await quiz.restore();
  expect(await quiz.findStyleType()).toBe(dramatic);
  expect(quiz.saved()).toEqual([{ 1: { [gamine]: 3 }, ignore: false, archetype_id_override: 45 }]);
});

test('men answer with types of men, and keep what they answered as women', async () => {
  const quiz = begin({ gender: 'MALE', stored: { 1: { [gamine]: 3 }, 2: { [romantic]: 3 }, ...found(gamine) } });
  expect(new Set(quiz.sections.map(({ questions }) => questions.length))).toEqual(new Set([3]));
  quiz.backend.replies[`PATCH ${path}`] = found(55);
  await quiz.restore();
  quiz.selectAnswer(21);
  expect(await quiz.findStyleType()).toBe(55);
  expect(quiz.saved()).toEqual([{ 1: { 52: 3 }, 2: { 53: 3 }, ignore: false }]);
});

test('a quiz whose user leaves while it is being saved changes nothing of the next one', async () => {
  const errors = jest.fn();
  const subscription = subscribeToErrors(errors);
  const quiz = begin();
  await quiz.restore();
  quiz.backend.replies[`PATCH ${path}`] = null;
  quiz.selectAnswer(21);
  const finding = quiz.findStyleType();
  await Promise.resolve();
  quiz.backend.replies[`PATCH ${path}`] = found(dramatic);
  setCredentials({ userId: 'bob' });
  expect(await finding).toBeUndefined();
  expect([quiz.saved().length, errors.mock.calls]).toEqual([1, []]);
  subscription.unsubscribe();
});
