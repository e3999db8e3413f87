import { useEffect, useEffectEvent } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useExperiments } from '@/state/experiments';
import {
  StyleCourseCardTypes,
  usePatchProfileStyleCourseAndUpdate,
} from '@/styleformula/usePatchProfileStyleCourseAndUpdate';
import { useAIStylistV2Context } from '@/stylist/useAIStylistV2Context';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import type { ChatData } from '../engine/useChatContext';
import { isFromUser, type SendMessageParams } from '../messages';
import { DialogueTypes } from '../starterCases';

interface Entrance {
  chatData: ChatData;
  flow?: string;
  sendMessageParams?: SendMessageParams;
}

/** What happens when a chat opens: it is reported to analytics, and the message from the parameters is sent. */
export function useChatEntrance({ chatData, flow, sendMessageParams }: Entrance) {
  const { sendMessage, chatNavigationSource } = chatData;
  const { setFlow, sendFlowEvent } = useAIStylistV2Context();

  const reportView = useEffectEvent(() =>
    sendFlowEvent(AnalyticsEventsEnum.AIChatView, { from: chatNavigationSource }),
  );
  useEffect(() => reportView(), []);
  useEffect(() => {
    if (flow) setFlow(flow);
  }, [flow, setFlow]);

  const send = useEffectEvent((params: SendMessageParams) => void sendMessage(params));
  useEffect(() => {
    if (sendMessageParams) send(sendMessageParams);
  }, [sendMessageParams]);
  useChatStepOfCourse(chatData);
}

/** Marks the style course's step about the chat as done once the stylist has answered. */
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
