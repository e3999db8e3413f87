import { localeOf } from '../../reference/translate';
import type { Resource } from '../../resource';
import { answersOf, readAnswers } from './answers';
import { onboardingQuizzes, onboardingSlides, questionsOf } from './questions';

/** The onboarding, in six versions. Every step posts all answers so far. */
export const onboarding: Resource = (app, world) => {
  for (const quiz of Object.keys(onboardingQuizzes)) {
    const path = `/api/profiles/me/quiz/${quiz}`;
    const slides = onboardingSlides(quiz);

    app.get(path, (c) => c.json(questionsOf(slides, answersOf(c.var.user)[quiz], localeOf(c))));

    app.post(path, async (c) => {
      const { user } = c.var;
      answersOf(user)[quiz] = await readAnswers(c);
      const scripted = world.next<object>('quiz_result');
      if (scripted) return c.json(scripted);
      if (quiz === 'onboarding_v1_14') return c.json(questionsOf(slides, answersOf(user)[quiz], localeOf(c)));
      // the app makes every result its user's style type: there is none to tell before the selfie
      const { archetype_id } = user.profile;
      return c.json(quiz === 'onboarding_v1_13' && archetype_id ? { result: archetype_id } : {});
    });
  }
};
