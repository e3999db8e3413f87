import { priceTierGroups } from '../../reference/handbooks';
import { localeOf } from '../../reference/translate';
import type { Resource } from '../../resource';
import type { User } from '../../users';
import { type Answers, answersOf, readAnswers } from './answers';
import { onboardingQuizzes, onboardingSlides, questionsOf, type Slide } from './questions';

const everyday = 1;
/** The look styles that fit the answers about occasions, the most wanted first. Everybody needs something for everyday. */
const lookStyles: Partial<Record<string, number[]>> = {
  Work: [3, everyday],
  Weekends: [2, everyday],
  Workouts: [5, everyday],
  'Dates and dinners': [4, 2, everyday],
  'Parties and celebrations': [4, everyday],
};

type Filters = User['profile']['filters'];

/** What the answers to these slides change in the user's filters, which the shop and the outfits use. */
const take: Partial<Record<string, (filters: Filters, chosen: string) => void>> = {
  brand_preference(filters, chosen) {
    const group = priceTierGroups.find(({ title }) => title === chosen);
    if (group) filters.price_tier_group_id = group.price_tier_group_id;
  },
  occasions(filters, chosen) {
    filters.look_style_ids = lookStyles[chosen] ?? filters.look_style_ids;
  },
};

/** Every step repeats all answers: only a new one counts, so that none undoes a later change of the filters. */
function takeOver({ profile }: User, slides: Slide[], before: Answers = {}, now: Answers) {
  for (const { name, quiz_question_id: id, options } of slides) {
    const chosen = options.find(({ option_number }) => option_number === now[id]);
    if (chosen && now[id] !== before[id]) take[name]?.(profile.filters, chosen.option_name);
  }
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
      takeOver(user, slides, answersOf(user)[quiz], answers);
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
