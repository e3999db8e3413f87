import { act, renderHook } from '@testing-library/react-native';
import { clearStorage, storeData } from '@/state/keyValue';
import { forgetInMemory } from '@/state/sharedState';
import { closeFeedbackTip, countSeenLook, useIsFeedbackTipDue } from './feedbackTip';

test('the question about the outfits comes with the third one that was opened, until it is closed', async () => {
  await clearStorage();
  await storeData('looks_seen_count', '1');
  forgetInMemory(); // as at the next start of the app
  const { result } = renderHook(useIsFeedbackTipDue);
  const isDueAfter = async (step: () => void) => {
    await act(async () => step());
    return result.current;
  };
  expect(await isDueAfter(countSeenLook)).toBe(false);
  expect(await isDueAfter(countSeenLook)).toBe(true);
  expect(await isDueAfter(closeFeedbackTip)).toBe(false);
});
