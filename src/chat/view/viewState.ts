import { useShared } from '@/state/sharedState';
import { plainText, storedState } from '@/state/storedState';
import { blocksInput, type ChatMessage } from '../messages';
import { DialogueTypes } from '../starterCases';
import type { ChatData } from '../engine/useChatContext';

const isIntroduction = (message?: ChatMessage) => message?.context?.dialogue_sequence === DialogueTypes.intro;

/** "true" once the user knows the camera beside the input. */
const hideChatCamTooltip = storedState<string>('hideChatCamTooltip', plainText);

/** The user has found the camera. */
export const dismissCameraTip = () => void hideChatCamTooltip.change(() => 'true');

/** Whether the tip about the camera shows: after the introduction, until the user has found their way. */
export function useIsCameraTipShown(newest: ChatMessage | undefined) {
  const isKnown = useShared(hideChatCamTooltip) === 'true';
  return !isKnown && !blocksInput(newest, false) && isIntroduction(newest) && Boolean(newest?.context?.dialogue_end);
}

/** Whether there is room for the suggestions below the newest message, and whether they show there. */
export function roomFor({ data, loading, forceShowInput, forceShowSuggestion }: ChatData, isTipShown: boolean) {
  const [newest] = data;
  const isFree = forceShowInput || (!blocksInput(newest, loading) && !isTipShown);
  const isIntroducing = isIntroduction(newest) && !newest.context?.dialogue_end;
  return { isFree, hasSuggestions: isFree && (!isIntroducing || forceShowSuggestion) };
}
