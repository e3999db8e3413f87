import AsyncStorage from '@react-native-async-storage/async-storage';
import { makeQuestion } from '../testData';
import { collectAnswers, isComplete, startAnswer, storeAnswers, withChoice } from './answers';

const question = (quiz_question_id: number, answer?: number | string) =>
  makeQuestion('any', { quiz_question_id, client_answer: answer === undefined ? null : { answer_data: answer } });

beforeEach(() => AsyncStorage.clear());

test('joins the answers of phone and server, and takes the newer one, which is the phone’s', async () => {
  await storeAnswers({ 1: 1, 2: [0, 2] });
  expect(await collectAnswers([question(1, 0), question(2), question(3, ''), question(4)])).toEqual({
    1: 1,
    2: [0, 2],
    3: '',
  });
});

test.each([null, 'not JSON'])('with %p on the phone the server’s answers count', async (stored) => {
  if (stored) await AsyncStorage.setItem('blackAndWhiteOnboardingAnswers', stored);
  expect(await collectAnswers([question(1, 0)])).toEqual({ 1: 0 });
});

test('several options come in the order of the presses, and go with a second one', () => {
  const slide = makeQuestion('goal', { type: 'multi_select' });
  const chosen = [2, 0, 1, 0].reduce(withChoice, startAnswer(slide, {}));
  expect(chosen).toEqual([2, 1]);
  expect(isComplete(slide, chosen)).toBe(true);
  expect(isComplete(slide, [1, 2].reduce(withChoice, chosen))).toBe(false);
});

test('the first option, numbered 0, is an answer; no option is none', () => {
  expect(isComplete(makeQuestion('any'), 0)).toBe(true);
  expect(isComplete(makeQuestion('any'), '')).toBe(false);
});

test('a slide opens with the answer that was given before', () => {
  expect(startAnswer(makeQuestion('height', { quiz_question_id: 7, type: 'text' }), { 7: '5.6' })).toBe('5.6');
  expect(startAnswer(makeQuestion('gender', { quiz_question_id: 5 }), { 5: '1' })).toBe('Female');
});
