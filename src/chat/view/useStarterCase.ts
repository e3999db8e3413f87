import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useExperiments } from '@/state/experiments';
import type { ChatData } from '../engine/useChatContext';
import { MessageType, type SendMessageParams } from '../messages';

/**
 * Lets the stylist begin a dialogue after a new result, once for each visit. Not if the user has opened the chat with a
 * message of their own.
 */
export function useStarterCase(chatData: ChatData, sendMessageParams?: SendMessageParams) {
  const { sendMessage, chatStarterTooltip, adoptionCasesSent, markAdoptionCaseAsSent, loading } = chatData;
  const { contextChatCall2 } = useExperiments();
  const { activeCase } = chatStarterTooltip;
  const isDue = contextChatCall2.value && activeCase && !adoptionCasesSent.includes(activeCase) && !loading;
  const starterCase = isDue ? activeCase : undefined;

  const hasBegun = useRef(false);
  useEffect(() => {
    if (sendMessageParams) hasBegun.current = true;
  }, [sendMessageParams]);

  const begin = useEffectEvent(async () => {
    if (!starterCase || hasBegun.current) return;
    hasBegun.current = true; // if it can't be sent, it is tried again at the next visit
    const reply = await sendMessage(
      { message_type: MessageType.dialogue, dialogue_sequence: starterCase, dialogue_start: true },
      { fakeResponseDelay: 1000 },
    );
    if (reply) await markAdoptionCaseAsSent(starterCase);
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void begin();
  }, [isFocused, starterCase]);
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      hasBegun.current = false;
    };
  }, [isFocused]);
}
