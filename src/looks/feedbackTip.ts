import { useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';

const seenCount = storedState<number>('looks_seen_count');
const isClosed = storedState<boolean>('outfits_questions_tip');
// loaded before the home screen first renders, so that nothing moves when the tip shows
void seenCount.read();
void isClosed.read();

export const countSeenLook = () => void seenCount.change((count) => (count ?? 0) + 1);
export const closeFeedbackTip = () => void isClosed.change(() => true);

/** Whether to ask users what they think of their outfits: from the third opened outfit on, until they have answered. */
export function useIsFeedbackTipDue(): boolean {
  const seen = useShared(seenCount) ?? 0;
  const isOpen = useShared(isClosed, (closed) => closed !== undefined && !closed);
  return isOpen && seen >= 3;
}
