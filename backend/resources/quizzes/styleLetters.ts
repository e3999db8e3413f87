import { readJson } from '../../general/body';
import { archetypes } from '../../reference/handbooks';
import type { Resource } from '../../resource';
import { type User, userPart } from '../../users';

type Section = Record<string, number>;

/** The answers of the quiz with eight sections. Each stands for a single style type, with the section's weight. */
interface Sections {
  /** "1" to "8" → the answer's style type → the section's weight. */
  sections: Record<string, Section>;
  /** The style type found by a selfie. It counts while fewer than four sections are answered. */
  override?: number;
}

const sectionKeys = ['1', '2', '3', '4', '5', '6', '7', '8'];
const fewSections = 4;
/** Of 14 points in all. A style type with at least this many is the result alone, not mixed with the second. */
const enoughAlone = 8;

const sectionsOf = userPart<Sections>('at_quiz', {
  start: () => ({ sections: {} }),
  takeIn(own, guest) {
    if (!Object.keys(own.sections).length) Object.assign(own, guest);
  },
});

export const hasAllSections = (user: User) => Object.keys(sectionsOf(user).sections).length === sectionKeys.length;

function resultOf(user: User) {
  const { sections, override } = sectionsOf(user);
  const answered = Object.values(sections);
  if (override && answered.length < fewSections) return { archetype_id: override };

  const points: Record<string, number> = {};
  for (const [id, weight] of answered.flatMap((section) => Object.entries(section))) {
    const letter = archetypes.find(({ archetype_id }) => String(archetype_id) === id)?.code;
    if (letter) points[letter] = (points[letter] ?? 0) + weight;
  }
  const [first, second] = Object.keys(points).sort((a, b) => points[b] - points[a]);
  if (!first) return undefined;

  const letters = !second || points[first] >= enoughAlone ? [first] : [first, second];
  const type = archetypes.find(
    ({ code, gender }) =>
      gender === user.profile.gender && code.length === letters.length && letters.every((l) => code.includes(l)),
  );
  return type && { archetype_id: type.archetype_id };
}

export const styleLetters: Resource = (app, world) => {
  const path = '/api/profiles/me/at_quiz_results';

  app.get(path, (c) => c.json({ ...sectionsOf(c.var.user).sections, result: resultOf(c.var.user) }));

  app.patch(path, async (c) => {
    const { user } = c.var;
    const { archetype_id_override } = await readJson(c, { archetype_id_override: 0 });
    const body = await readJson(c, Object.fromEntries(sectionKeys.map((key): [string, Section] => [key, {}])));
    const sent = sectionKeys.filter((key) => key in body);
    // the app may save before it has read the stored answers: a request without any section clears nothing
    if (sent.length) {
      const sections = Object.fromEntries(sent.map((key) => [key, body[key]!]));
      Object.assign(sectionsOf(user), { sections, override: archetype_id_override });
    } else sectionsOf(user).override ??= archetype_id_override;
    return c.json(world.next<object>('quiz_result') ?? { result: resultOf(user) });
  });
};
