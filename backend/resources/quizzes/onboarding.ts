import { priceTierGroups } from '../../reference/handbooks';
import { localeOf } from '../../reference/translate';
import type { Resource } from '../../resource';
import type { User } from '../../users';
import { type Answers, answersOf, readAnswers } from './answers';
import { onboardingQuizzes, onboardingSlides, questionsOf } from './questions';

const brands = onboardingSlides('onboarding_v1_12').find(({ name }) => name === 'brand_preference')!;

/** Turns a new answer about brands into the user's price filter, which the shop and the outfits use. */
function preferBrands({ profile }: User, before: Answers = {}, now: Answers) {
  const answer = now[brands.quiz_question_id];
  if (answer === before[brands.quiz_question_id]) return; // every step repeats it: it must not undo a later change
  const chosen = brands.options.find(({ option_number }) => option_number === answer);
  const group = priceTierGroups.find(({ title }) => title === chosen?.title);
  if (group) profile.filters.price_tier_group_id = group.price_tier_group_id;
}

/** The onboarding, in six versions. Every step posts all answers so far. */
export const onboarding: Resource = (app, world) => {
  for (const quiz of Object.keys(onboardingQuizzes)) {
    const path = `/api/profiles/me/quiz/${quiz}`;
    const slides = onboardingSlides(quiz);

    app.get(path, (c) => c.json(questionsOf(slides, answersOf(c.var.user)[quiz], localeOf(c))));

    app.post(path, async (c) => {
      const { user } = c.var;
      const answers = await readAnswers(c);
      preferBrands(user, answersOf(user)[quiz], answers);
      answersOf(user)[quiz] = answers;
      const scripted = world.next<object>('quiz_result');
      if (scripted) return c.json(scripted);
      if (quiz === 'onboarding_v1_14') return c.json(questionsOf(slides, answersOf(user)[quiz], localeOf(c)));
      // the app takes any result for the user's style type, so there is none before the selfie
      const { archetype_id } = user.profile;
      return c.json(quiz === 'onboarding_v1_13' && archetype_id ? { result: archetype_id } : {});
    });
  }
};
