import type { QuizQuestion } from '@/api/records';
import { makeQuestion } from '../testData';
import { firstOpenPage, pageBefore, pagesOf } from './slides';

const quiz = (...names: string[]) => names.map((name, quiz_question_id) => makeQuestion(name, { quiz_question_id }));
const namesOf = (slides: QuizQuestion[]) => slides.map(({ name }) => name);
const all = () => true;

test('a quiz begins after its greeting, leaves out what can’t be drawn and puts its own end behind the selfie', () => {
  const questions = quiz('greeting', 'goal', 'unknown', 'style_formula');
  expect(namesOf(pagesOf(questions, ({ name }) => name !== 'unknown'))).toEqual(['goal', 'style_formula', 'analyzing']);
});

test('the story-telling quiz goes on after the selfie as far as there is anything to tell', () => {
  const questions = quiz('greeting', 'style_formula', 'upload_photo');
  expect(namesOf(pagesOf(questions, all, true))).toEqual(['style_formula', 'upload_photo']);
  expect(namesOf(pagesOf(questions, ({ name }) => name !== 'upload_photo', true))).toEqual([
    'style_formula',
    'analyzing',
  ]);
});

describe('the quiz goes on', () => {
  const slides = pagesOf(quiz('greeting', 'goal', 'notes', 'height', 'style_formula'), all);
  const left = { hide_button: true };

  test.each([
    ['at its first page without answers', {}, 'goal'],
    ['after the answers', { 1: 0, 2: '' }, 'height'],
    ['at a gap between them', { 1: 0, 3: '170' }, 'notes'],
    ['at the selfie once all is answered', { 1: 0, 2: '', 3: '170', 28: '', 99: 4 }, 'style_formula'],
  ])('%s', (_, answers, name) => expect(slides[firstOpenPage(slides, answers)].name).toBe(name));

  test('past slides with a button of their own, which newcomers see, and never past the last page', () => {
    const passing = [makeQuestion('a', left), makeQuestion('b', { quiz_question_id: 2 })];
    expect(firstOpenPage(passing, {})).toBe(0);
    expect(firstOpenPage(passing, { 2: 0 })).toBe(1);
  });
});

test('neither a restart nor the way back leads to a slide that only passes', () => {
  const told = { type: 'custom' } as const;
  const slides = [makeQuestion('goal'), makeQuestion('news', { ...told, quiz_question_id: 2 })];
  slides.push(makeQuestion('analyzing_brands', { ...told, quiz_question_id: 3 }));
  slides.push(makeQuestion('height', { quiz_question_id: 4 }), makeQuestion('age', { quiz_question_id: 5 }));
  // the story before it has a button of its own and therefore no answer
  expect(firstOpenPage(slides, { 1: 0, 4: '170' })).toBe(4);
  expect(firstOpenPage(slides, { 1: 0 })).toBe(1);
  expect([pageBefore(slides, 3), pageBefore(slides, 1), pageBefore(slides.slice(2), 1)]).toEqual([1, 0, 1]);
});
