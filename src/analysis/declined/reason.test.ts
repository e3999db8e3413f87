import { makeTask } from 'testing/records';
import { strings } from '@/i18n/strings';
import { makeErrorInfo } from '../testData';
import { reasonOf } from './reason';

const unknown = 'Unknown error. Please try again later.';
const words = { skipped_errors: ['Too blurred'], error_details: { en: 'The photo is blurred' } };

test.each<[string, Parameters<typeof makeErrorInfo>[0], string, string, boolean]>([
  ['the error that stopped it', { ml_error_id: 5 }, strings.cameraTooFarTitle, strings.cameraTooFar, false],
  ['one with a title alone', { ml_error_id: 14 }, strings.takeOffYourHatTitle, '', false],
  [
    'a tolerated error before the one that stopped it',
    { ml_skipped_error_ids: [9], ml_error_id: 11 },
    strings.poorLightingConditionsTitle,
    strings.poorLightingConditions,
    false,
  ],
  ['a tolerated error without a code', { ml_skipped_error_ids: [0], ml_error_id: 11 }, unknown, '', true],
  ["the backend's words for a new code", { ml_error_id: 99, ...words }, 'Too blurred', '', false],
  ['its English words', { ml_error_id: 99, error_details: words.error_details }, 'The photo is blurred', '', false],
  ['a new code without words', { ml_error_id: 99 }, 'Unknown error', '', false],
  ['no code at all', {}, 'Please upload another photo.', '', true],
])('%s', (_, info, text, description, isUnexpected) => {
  expect(reasonOf(makeTask({ ml_error_info: makeErrorInfo(info) }))).toEqual({ text, description, isUnexpected });
});

test('a photo declined by hand', () => {
  const images = [{ slices_info: [], decline_reason: 'Not a selfie' }];
  expect(reasonOf(makeTask({ images })).text).toBe('Not a selfie');
});
