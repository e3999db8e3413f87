import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useExperiments } from '@/state/experiments';
import {
  StyleCourseCardTypes,
  usePatchProfileStyleCourseAndUpdate,
} from '@/styleformula/usePatchProfileStyleCourseAndUpdate';
import { useAIStylistV2Context } from '@/stylist/useAIStylistV2Context';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { isFromUser, MessageType, type SendMessageParams } from '../messages';
import { DialogueTypes } from '../starterCases';
import type { ChatData } from '../useChatContext';

interface Entrance {
  chatData: ChatData;
  flow?: string;
  sendMessageParams?: SendMessageParams;
}

/** What happens as the user comes to a chat: what they came to say is said, or the stylist begins. */
export function useChatEntrance({ chatData, flow, sendMessageParams }: Entrance) {
  const { sendMessage, chatNavigationSource, chatStarterTooltip, adoptionCasesSent, loading } = chatData;
  const { setFlow, sendFlowEvent } = useAIStylistV2Context();
  const { contextChatCall2 } = useExperiments();
  const { activeCase } = chatStarterTooltip;
  const starterCase =
    contextChatCall2.value && activeCase && !adoptionCasesSent.includes(activeCase) && !loading
      ? activeCase
      : undefined;

  const reportView = useEffectEvent(() =>
    sendFlowEvent(AnalyticsEventsEnum.AIChatView, { from: chatNavigationSource }),
  );
  useEffect(() => reportView(), []);
  useEffect(() => {
    if (flow) setFlow(flow);
  }, [flow, setFlow]);

  const hasBegun = useRef(false);
  const send = useEffectEvent((params: SendMessageParams) => void sendMessage(params));
  useEffect(() => {
    if (!sendMessageParams) return;
    hasBegun.current = true;
    send(sendMessageParams);
  }, [sendMessageParams]);

  const enter = useEffectEvent(async () => {
    if (!starterCase || hasBegun.current) return;
    hasBegun.current = true; // once for each visit: what didn't arrive is tried at the next one
    const reply = await sendMessage(
      { message_type: MessageType.dialogue, dialogue_sequence: starterCase, dialogue_start: true },
      { fakeResponseDelay: 1000 },
    );
    if (reply) await chatData.markAdoptionCaseAsSent(starterCase);
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void enter();
  }, [isFocused, starterCase]);
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      hasBegun.current = false;
    };
  }, [isFocused]);
  useChatStepOfCourse(chatData);
}

/** Whoever has an answer of the stylist's has done that step of the style course. */
function useChatStepOfCourse({ data: [newest] }: ChatData) {
  const { styleCourse: course } = useAccountContext();
  const { styleCourse } = useExperiments();
  const markStep = usePatchProfileStyleCourseAndUpdate();
  const hasTalked = newest && !isFromUser(newest) && newest.context?.dialogue_sequence !== DialogueTypes.intro;
  const isDue = hasTalked && !course.guide_chat && Boolean(styleCourse.value);
  useEffect(() => {
    if (isDue) markStep(StyleCourseCardTypes.guideChat);
  }, [isDue, markStep]);
}
