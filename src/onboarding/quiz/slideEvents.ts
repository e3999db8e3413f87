import { useEffect, useEffectEvent } from 'react';
import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { heightInCm } from '@/general/height';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { AnalyticsEventsEnum, OnboardingScreenSlideViewToEventsMap } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalSendTag, OneSignalTags } from '@/telemetry/pushTags';
import { KivAmplitudeAnalyticsPropertiesEnum, type UserProperty } from '@/telemetry/userProperties';

/** Reports each slide that comes into view. */
export function useSlideViews(slide: QuizQuestion, page: number) {
  const report = useEffectEvent(() => {
    KivAnalytics.logScreenView(OnboardingScreenSlideViewToEventsMap[page]);
    if (slide.name === 'style_formula') KivAnalytics.sendEvent(AnalyticsEventsEnum.onboarding_doMagicNow_view);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingScreenView, { screen: nameOf(slide) });
  });
  useEffect(() => report(), [page]);
}

export const reportStep = (slide: QuizQuestion, answer: QuizAnswer) =>
  KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingScreenDone, {
    screen: nameOf(slide),
    answer: inWords(slide, answer),
  });

/** Saves an answer as a user property in analytics. */
export function recordAnswer(slide: QuizQuestion, answer: QuizAnswer) {
  const { name, options, resource_name } = slide;
  if (name === 'gender') {
    void setAnalyticsUserProperty(KivAmplitudeAnalyticsPropertiesEnum.department_to_shop, answer);
    if (answer === 'Female') OneSignalSendTag(OneSignalTags.shopDepartment, 'female');
    return;
  }
  const property = resource_name as UserProperty; // the backend's `resource_name` is the name of the property
  if (typeof answer === 'string') void setAnalyticsUserProperty(property, heightInCm(answer));
  else {
    const isChosen = (option: number) => (Array.isArray(answer) ? answer.includes(option) : answer === option);
    const titles = options.filter(({ option_number }) => isChosen(option_number)).map(({ title }) => title);
    if (titles.length) void setAnalyticsUserProperty(property, Array.isArray(answer) ? titles : titles[0]);
  }
}

const nameOf = ({ title, name }: QuizQuestion) => title || name;

function inWords({ options }: QuizQuestion, answer: QuizAnswer): string | string[] {
  if (typeof answer === 'string') return answer;
  const textOf = (choice: number) => {
    const option = options.find(({ option_number }) => option_number === choice);
    return option?.title || option?.option_name || '';
  };
  return Array.isArray(answer) ? answer.map(textOf) : textOf(answer);
}
