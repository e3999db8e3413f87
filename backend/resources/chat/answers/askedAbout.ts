import type { AnyGarment } from '../clothes/picks';
import { thingsIn } from '../clothes/things';
import { isCounted, likeliest, thingsInMind, thingsPointedAt } from '../pointedAt';
import { garmentsOfThing, isLook } from '../shown';
import { mentions } from '../text/plainText';
import { readWish } from '../text/readWish';
import { garmentsKnown } from '../topic';
import type { Turn } from '../turn';
import { detailsIn } from '../wish/heard';
import { clothes, entriesOf, has, isEmpty, noWish, type Traits } from '../wish/wish';

/** What a question on the things on show is about: "is the blue one wool?" asks of the blue one whether it's wool. */

const withoutMaterial = ({ material: _, ...look }: Traits): Traits => look;

/** "Which of these are loose?" calls nothing "these loose ones". */
const these = /\b(?:this|that|these|those|them)\b(?= (?:is|are|all|in|look|made|really)\b)/gi;

/** How a question names the thing that it's about, "the wrap one", other than what it asks of it: "is it wool?" */
export const nameIn = (typed: string): Traits =>
  thingsIn(typed.replace(these, ''))
    .flatMap(({ isKnown, traits }) => (isKnown ? withoutMaterial(traits) : []))
    .find((look) => !isEmpty(look)) ?? {};

/** The things that the question names, "the first", "the boots", or else all that it can be about. */
export function garmentsAsked(turn: Turn): AnyGarment[] {
  const { user, typed, text } = turn;
  const wanted = nameIn(typed);
  const inMind = thingsInMind(turn);
  const isNamed = !isEmpty(wanted);
  // "black biker, yes! Real leather?"
  const byColor = isNamed ? [] : inMind.filter((thing) => !isLook(thing) && mentions(text, [thing.color]));
  if (byColor.length === 1) return byColor.flatMap((thing) => garmentsOfThing(user, thing));
  const isOwn = thingsIn(typed).some((thing) => thing.isOwn && thing.traits.kind); // "my boots", whatever is on show
  const called = isOwn || !isNamed ? [] : thingsPointedAt({ ...turn, now: { ...noWish, wanted } });
  // "the first one. Does the belt come with it?"
  const pointedAt = called.length || !isCounted(turn) ? called : thingsPointedAt({ ...turn, now: noWish });
  const named = pointedAt.length || !isNamed ? pointedAt : garmentsKnown(turn);
  // "is the ivory one lined?", when there is none
  if (!named.length && wanted.color && (wanted.kind || mentions(text, ['one', 'ones']))) return [];
  const garments = (named.length ? named : inMind).flatMap((thing) =>
    garmentsOfThing(user, thing).filter((garment) => !isLook(thing) || has(garment, clothes)),
  );
  return named.length ? likeliest(turn, garments) : garments;
}

const asking = /\?|^(?:and |but |ok )*(?:is|are|do|does|can|will|would|which|what|how)\b/i;
/** "Alpaca, nice. Is it long enough?" asks for no alpaca. */
export const questionIn = (typed: string) =>
  typed.split(/(?<=[.!?])\s+/).findLast((said) => asking.test(said)) ?? typed;

/** What the things are asked about: "wool" in "is the blue one wool?" */
export function traitsAsked(typed: string): Traits {
  const question = questionIn(typed);
  const { kind: _, color: __, ...look } = readWish(question).wanted;
  const named = nameIn(question);
  const asked = entriesOf(look).filter(([trait]) => !named[trait]);
  return { ...Object.fromEntries(asked), ...detailsIn(question) };
}
