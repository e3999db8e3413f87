import { useAskToRate } from '@/profile/useAskToRate';
import { useExperiments } from '@/state/experiments';
import { likesColorType, likesStyleType } from '@/state/ratingMarks';
import { useShared } from '@/state/sharedState';
import { mainChat } from '../chats';
import { useChat } from '../engine/useChatContext';

const longTalk = 10;

/** Asks for a rating of the app after a long conversation, or if the user likes their color type or style type. */
export function useAskToRateInChat() {
  const { data } = useChat(mainChat);
  const { newAskRateModal } = useExperiments();
  const likesType = [useShared(likesColorType), useShared(likesStyleType)].includes(true);
  useAskToRate(likesType || (data.length >= longTalk && !newAskRateModal.value));
}
