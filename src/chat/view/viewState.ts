import { useShared } from '@/state/sharedState';
import { plainText, storedState } from '@/state/storedState';
import type { ChatData } from '../engine/useChatContext';
import { blocksInput, type ChatMessage } from '../messages';
import { DialogueTypes } from '../starterCases';

const isIntroduction = (message?: ChatMessage) => message?.context?.dialogue_sequence === DialogueTypes.intro;

/** "true" once the user knows the camera button beside the input. */
const hideChatCamTooltip = storedState<string>('hideChatCamTooltip', plainText);

/** Called when the user has found the camera. */
export const dismissCameraTip = () => void hideChatCamTooltip.change(() => 'true');

/** Whether the tip about the camera shows: after the introduction, until the user has used the camera. */
export function useIsCameraTipShown(newest: ChatMessage | undefined) {
  const isKnown = useShared(hideChatCamTooltip) === 'true';
  return !isKnown && !blocksInput(newest, false) && isIntroduction(newest) && Boolean(newest?.context?.dialogue_end);
}

/** `isFree`: whether there is room below the newest message. `hasSuggestions`: whether suggestions show there. */
export function roomFor({ data, loading, forceShowInput, forceShowSuggestion }: ChatData, isTipShown: boolean) {
  const [newest] = data;
  const isFree = forceShowInput || (!blocksInput(newest, loading) && !isTipShown);
  const isIntroducing = isIntroduction(newest) && !newest.context?.dialogue_end;
  return { isFree, hasSuggestions: isFree && (!isIntroducing || forceShowSuggestion) };
}
