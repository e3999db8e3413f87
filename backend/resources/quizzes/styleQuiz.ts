import { archetypes } from '../../reference/handbooks';
import { localeOf } from '../../reference/translate';
import type { Resource } from '../../resource';
import { type User, userPart } from '../../users';
import { type Answers, answersOf, readAnswers } from './answers';
import { mensStyleQuizSlides, questionsOf, styleQuizSlides } from './questions';

const quiz = 'style_quiz_v2_3';

const foundBy = userPart<{ archetype_id?: number }>(quiz, {
  start: () => ({}),
  takeIn: (own, guest) => Object.assign(own, { ...guest, ...own }),
});

export const hasDoneStyleQuiz = (user: User) => foundBy(user).archetype_id !== undefined;

/** Makes up a result: the user's present style type or, for about every second set of answers, the next one. */
function typeFrom(answers: Answers, { profile }: User) {
  const own = archetypes.filter(({ gender }) => gender === profile.gender);
  const sum = Object.values(answers)
    .flat()
    .reduce<number>((total, answer) => total + (Number(answer) || 0), 0);
  const current = Math.max(
    0,
    own.findIndex(({ archetype_id }) => archetype_id === profile.archetype_id),
  );
  return own[(current + (sum % 2)) % own.length].archetype_id;
}

export const styleQuiz: Resource = (app, world) => {
  const path = `/api/profiles/me/quiz/${quiz}`;

  app.get(path, (c) => {
    const { user } = c.var;
    const slides = user.profile.gender === 'MALE' ? mensStyleQuizSlides : styleQuizSlides;
    return c.json({
      answers: questionsOf(slides, answersOf(user)[quiz], localeOf(c)),
      result: foundBy(user).archetype_id ?? null,
    });
  });

  app.post(path, async (c) => {
    const { user } = c.var;
    const answers = await readAnswers(c);
    answersOf(user)[quiz] = answers;
    const result = typeFrom(answers, user);
    foundBy(user).archetype_id = result;
    return c.json(world.next<object>('quiz_result') ?? { result });
  });
};
