import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import { areInOnePlace } from './clothes/harmony';
import { type AnyGarment, called, ownWith, purest } from './clothes/picks';
import { bestFirst } from './clothes/suitability';
import { type Thing, thingOf, thingsIn, thingWith } from './clothes/things';
import { type Message, roles } from './messages';
import { garmentSeen, isCounted, mainOf, thingsPointedAt } from './pointedAt';
import { sentencesIn } from './reading/likelihood';
import {
  areOwnShown,
  chosenSoFar,
  garmentsIn,
  garmentsOf,
  garmentsOfThing,
  garmentsShown,
  isLook,
  newestPictures,
} from './shown';
import { mentions, plain } from './text/plainText';
import type { Reply, Turn } from './turn';
import { clothes, has, isEmpty, kindIsIn, noWish, type Traits } from './wish/wish';

/** What the talk is about: the things that the user has named, taken, or seen. */

/** Whether these traits are, among others, those of the thing: first of all its kind. */
const isNamedIn = (meant: Traits, { traits: { kind, ...others } }: Thing) =>
  Object.entries(kind ? { kind } : others).some(([trait, [name]]) => meant[trait as keyof Traits]?.includes(name));

/** "The striped shirt" may be the only striped top that they have. */
function ownNearly(user: User, { kind = [], ...look }: Traits): AnyGarment | undefined {
  const place = chatWords.places.find((name) => kind.length && kindIsIn(kind[0], name));
  const own = place && !isEmpty(look) ? ownWith(user, { ...look, kind: [place] }) : [];
  return own.length === 1 ? own[0] : undefined;
}

const taking = ['different', 'this one', 'outfits', 'my outfits'];

/** The garment that a thing is: "my boots" are the user's own, "the white ones" are those that they have seen. */
function garmentKnown(turn: Turn, { traits, isOwn, isKnown, isSeveral }: Thing): AnyGarment | undefined {
  const { user, before } = turn;
  if (isOwn && isSeveral) return undefined; // "with my skirts" can be any of them
  // "loafers and the chocolate trousers", of their own things on show
  const onShow = taking.includes(turn.act) ? garmentsOf(user, { garmentIds: newestPictures(before)?.garmentIds }) : [];
  const [theirs] = traits.kind ? called(onShow, traits) : [];
  if (theirs) return theirs;
  const seen = isKnown ? garmentSeen(turn, traits) : undefined;
  const isNew = !seen && traits.kind && Object.keys(traits).length > 1; // "the rust blouse", which only hangs in their closet
  const isTheirs = isOwn || (isKnown && (isNew || areOwnShown(user, before)));
  if (!isTheirs || (seen && 'image_id' in seen)) return seen;
  return (
    bestFirst(user, purest(ownWith(user, traits), traits), chosenSoFar(turn))[0] ?? seen ?? ownNearly(user, traits)
  );
}

/** "The chinos" are the olive ones if the talk was about olive chinos, whatever else was shown. */
function withColorTold(turn: Turn, thing: Thing): Thing {
  const { kind: [kind] = [], ...others } = thing.traits;
  if (!thing.isKnown || !kind || !isEmpty(others)) return thing;
  const told = turn.before
    .flatMap(({ things = [] }) => things)
    .find(({ traits }) => traits.color && traits.kind?.every((name) => name === kind || kindIsIn(name, kind)));
  const isWrong = thing.isOwn && told && !ownWith(turn.user, told.traits).length; // "my trench", after red ones of the shops
  return told && !isWrong ? { ...thing, name: told.later ?? thing.name, traits: told.traits } : thing;
}

const judging = ['together', 'suits me', 'allowed', 'which'];

/** The things that the message names, other than those refused or only mentioned. */
function thingsMeant(turn: Turn): Thing[] {
  const { act, typed, now, beside } = turn;
  const things = thingsIn(typed);
  const areListed = act === 'outfits' && things.length > 2; // "so jeans, shirt, sneakers"
  // "do chinos go with it?", when the talk is about the closet
  const areWorn = turn.wish.isOwn === true && judging.includes(act);
  return things
    .map((thing) => ({ ...thing, isKnown: thing.isKnown || areListed || (areWorn && thing.traits.kind !== undefined) }))
    .filter((thing) => isNamedIn(now.wanted, thing) || isNamedIn(beside, thing))
    .map((thing) => ({ ...withColorTold(turn, thing), isBeside: isNamedIn(beside, thing) }))
    .filter((one, n, all) => all.findIndex((other) => (other.later ?? other.name) === (one.later ?? one.name)) === n);
}

export const thingsNamed = (turn: Turn): Thing[] =>
  thingsMeant(turn).map((thing) => {
    const garment = garmentKnown(turn, thing);
    return garment ? { ...thingOf(garment), isBeside: thing.isBeside } : thing;
  });

/** The garments among them that the user has or has seen. */
export const garmentsKnown = (turn: Turn) => thingsMeant(turn).flatMap((thing) => garmentKnown(turn, thing) ?? []);

const showing = ['items', 'different', 'others', 'yes'];

/** What the talk is about from now on, the main thing first. */
export function thingsAfter(turn: Turn, { things, wish }: Reply): Thing[] {
  if (things) return things;
  return showing.includes(turn.act) && wish?.wanted.kind
    ? wish.wanted.kind.map((name) => thingWith({ ...wish.wanted, kind: [name] }))
    : thingsNamed(turn);
}

/** What one message of the user and the answer to it were about. */
function thingsAt(user: User, { message_id, things = [] }: Message, before: readonly Message[]): Thing[] {
  const shown = garmentsIn(
    user,
    before.filter(({ answers }) => answers === message_id),
  );
  if (things.some(({ traits }) => traits.kind)) return things;
  const main = shown.filter((garment) => has(garment, clothes));
  return [...new Set([...main, ...shown])].map(thingOf).concat(things);
}

/** After this many messages of the user, the talk has moved on. */
const recent = 8;

/** "I love the ivory blouse. Does it go with jeans?", "does the second one?" */
function thingsSaid(turn: Turn): Thing[] {
  const said = plain(turn.said ?? '');
  const whole = { ...turn, text: `${said}${turn.text}`, now: noWish };
  const pointedAt = isCounted(whole) ? thingsPointedAt(whole) : [];
  const named = thingsNamed({ ...turn, typed: turn.said ?? '', text: said });
  const garments = pointedAt.flatMap((thing) =>
    isLook(thing) ? (mainOf(garmentsOfThing(turn.user, thing)) ?? []) : thing,
  );
  return [...garments.map(thingOf), ...named];
}

/** What each message before was about, the newest first: "I love the ivory blouse. Does it go with jeans?" begins anew. */
export function topicsOf(turn: Turn): Thing[][] {
  const { user, before } = turn;
  const messages = before.filter(({ role }) => role === roles.user).slice(0, recent);
  return [thingsSaid(turn), ...messages.map((message) => thingsAt(user, message, before))]
    .map((things) =>
      things
        .filter(({ traits }) => traits.kind ?? traits.color)
        .map((thing) => ({ ...thing, name: thing.later ?? thing.name })),
    )
    .filter(({ length }) => length);
}

/** What the user can choose from: what the message names, or else what the messages before were about. */
export function choicesOf(turn: Turn): Thing[] {
  const topics = topicsOf(turn);
  const isChoice = mentions(turn.text, ['or']);
  // "short hair, big ears. Beanie or cap?"
  const said = sentencesIn(turn.typed).find((one) => / or /i.test(one)) ?? turn.typed;
  const known = thingsNamed({ ...turn, typed: said });
  const all = known.length || !isChoice ? known : thingsIn(said); // "wool or cotton?"
  const wanted = all.filter(({ isBeside }) => !isBeside);
  // "should I go with the skirt or trousers?"
  const named = wanted.length < 2 && all.length === 2 && isChoice ? all : wanted;
  if (named.length < 2) {
    const [last = []] = topics;
    // "would the camel coat be better?", after the trench
    const [one] = named;
    if (one && last[0] && one.name !== last[0].name && mentions(turn.text, ['better']) && areInOnePlace(one, last[0]))
      return [one, last[0]];
    const isOfTalk = !named.length && garmentsShown(turn).length < 2;
    const areColors = last.every(({ traits }) => !traits.kind);
    return isOfTalk && last.length > 1 && (areColors || areInOnePlace(last[0], last[1])) ? last : [];
  }
  // "black or brown boots?", and "the blue or the gray?" after trousers
  const kind = named.find(({ traits }) => traits.kind)?.traits.kind ?? topics[0]?.at(-1)?.traits.kind;
  return kind ? named.map((thing) => ({ ...thing, traits: { kind, ...thing.traits } })) : named;
}
