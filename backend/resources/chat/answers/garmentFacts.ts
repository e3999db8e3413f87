import { capital, type Garment, materialOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import facts from '../../../content/garmentFacts.json';
import { advise } from '../acts/advice';
import { topicOf } from '../reading/read';
import { listed, nameOf } from '../script';
import { readWish } from '../text/readWish';
import type { Reply, Responder, Turn } from '../turn';
import { has, isEmpty, nameTraits, type Traits } from '../wish/wish';
import { garmentsAsked, nameIn } from './askedAbout';

/** How a thing is by its material and its cut: whether it creases, how it takes the rain. content/garmentFacts.json tells. */

interface Fact {
  for?: Traits[];
  text: string;
}
const factsOn = (topic: string): Fact[] => facts.find(({ topics }) => topics.includes(topic))?.facts ?? [];

/** "The white sneakers", or "sneakers and pumps" if they're many. */
const namesOf = (garments: readonly Garment[]) =>
  garments.length === 1
    ? `the ${nameOf(garments[0])}`
    : listed([...new Set(garments.map(({ cut }) => nameTraits({ kind: [cut] }, '')))]);

/** So many different things can be told at once. */
const most = 3;

/** What is true of these things, most of them first; undefined if nothing is known. */
export function tellFacts(garments: readonly Garment[], topic: string): Reply | undefined {
  const told = new Map<string, Garment[]>();
  for (const garment of garments) {
    const fact = factsOn(topic).find(({ for: those }) => !those || those.some((traits) => has(garment, traits)));
    if (fact) told.set(fact.text, [...(told.get(fact.text) ?? []), garment]);
  }
  const says = [...told]
    .sort(([, one], [, other]) => other.length - one.length)
    .slice(0, most)
    .map(([text, those]) =>
      text.replace('{Material}', capital(materialOf(those[0]) ?? '')).replace('{Items}', () => capital(namesOf(those))),
    );
  return says.length ? { lines: chat.details.says, facts: { says: [says.join(' ')] } } : undefined;
}

/** What "can I wash it?" or "does crepe crease?" is about. */
function thingsMeant(turn: Turn): Garment[] {
  const { typed } = turn;
  const { kind, material } = readWish(typed).wanted;
  if (!isEmpty(nameIn(typed)) || !(kind ?? material)) return garmentsAsked(turn);
  return (material ?? []).map((name) => ({ cut: kind?.[0] ?? '', color: '', material: name }));
}

/** "How do I wash it?", "will the boots survive the rain?" */
export const tellCare: Responder = (turn) => {
  const topic = topicOf(turn.typed, turn.act);
  const told = topic && tellFacts(thingsMeant(turn), `${turn.act}/${topic}`);
  return told ? { wish: turn.kept, ...told } : advise(turn);
};
