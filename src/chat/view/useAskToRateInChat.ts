import { useAskToRate } from '@/profile/useAskToRate';
import { useExperiments } from '@/state/experiments';
import { likesColorType, likesStyleType } from '@/state/ratingMarks';
import { useShared } from '@/state/sharedState';
import { mainChat } from '../chats';
import { useChat } from '../engine/useChatContext';

const longTalk = 10;

/** Who has talked with the stylist for long, or likes the types that she found, is asked to rate the app. */
export function useAskToRateInChat() {
  const { data } = useChat(mainChat);
  const { newAskRateModal } = useExperiments();
  const likesType = [useShared(likesColorType), useShared(likesStyleType)].includes(true);
  useAskToRate(likesType || (data.length >= longTalk && !newAskRateModal.value));
}
