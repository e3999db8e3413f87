import type { Garment } from '../../../content/catalog';
import { bestOf } from '../clothes/offers';
import type { AnyGarment } from '../clothes/picks';
import { type Thing, thingOf, thingsIn, thingWith } from '../clothes/things';
import { garmentMeant, garmentSeen, isCounted } from '../pointedAt';
import { isQuestion } from '../reading/asking';
import { mentions, plain } from '../text/plainText';
import { readWish } from '../text/readWish';
import { garmentsKnown, thingsNamed } from '../topic';
import type { Turn } from '../turn';
import { entriesOf, isEmpty, kindNear, lookStyleOf, type Wish } from '../wish/wish';
import { company } from './verdicts';

/** What a question like "is that all right there?" is about. */

/** What only the question names: "très chic! And is white allowed?" asks for nothing chic, though that was said. */
function askedIn(now: Wish, question: string): Wish {
  const { wanted, formality } = readWish(question);
  const asked = entriesOf(now.wanted)
    .map(([trait, names]) => [trait, names.filter((name) => wanted[trait]?.includes(name))] as const)
    .filter(([, names]) => names.length);
  return { ...now, formality, wanted: asked.length ? Object.fromEntries(asked) : now.wanted };
}

/** "I'll take the trench. Sneakers or loafers?" is about shoes: leaves out what is said before the question. */
export function questionOf(turn: Turn): Turn {
  const sentences = turn.typed.split(/(?<=[.!?]|\p{Extended_Pictographic}\uFE0F?)\s+/u);
  const start = sentences.findLastIndex((one) => (one.includes('?') || isQuestion(one)) && one.split(' ').length > 2);
  const typed = sentences.slice(Math.max(0, start)).join(' ');
  const said = sentences.slice(0, Math.max(0, start)).join(' ');
  const now = said ? askedIn(turn.now, typed) : turn.now;
  return { ...turn, now, typed, text: plain(typed), said };
}

/** What the shops lack is either like this, or right everywhere. */
const unsold = ['pajamas', 'flip-flops', 'swimwear', 'underwear', 'crop tops', 'cargo pants', 'costumes', 'aprons'];
const standInFor = (kind: string): Garment => ({ cut: unsold.includes(kind) ? 'trousers/joggers' : kind, color: '' });

/** "Is that too much?", but not "is it rude to come with wet hair?" */
const pointing = [
  / (?:it(?! (?:\S+ ){1,4}to )|its|this|that|these|those|them|they|theyre|too \S+|overdressed|underdressed) /,
  /^ (?:okay |so |but |, )*and | (?:what|how) about /,
  /^ (?:\S+ ){1,3}(?:enough|worthy) /,
  / the (?:color|shade|length|cut|fabric|print|pattern|outfit|look) /,
  /^ (?:and |so |no |i mean |, )*(?:for|to|at|on|in) /,
];
export function isPointing(turn: Turn) {
  const { now, text, said = '' } = turn;
  const { shape, detail, ...others } = now.wanted; // "a bit short, is that ok?"
  if (isEmpty(others)) return isCounted(turn) || pointing.some((way) => way.test(text));
  // "the denim one", or "the ivory one. Would that be rude?"
  const isNamed = thingsIn(text).length > 0;
  return !others.kind && mentions(isNamed ? text : `${plain(said)}${text}`, ['one', 'ones']);
}

/** "Isn't the coat too much?", "is it okay with sneakers?" ask about what seems to be refused or only mentioned. */
export function withThingNamed(turn: Turn): Turn {
  const { now, beside, text, said = '' } = turn;
  const others = company.exec(text)?.[0] ?? '';
  if (thingsIn(others).length) {
    const typed = text.replace(others, ' , ');
    return { ...turn, typed, text: typed, now: { ...now, wanted: readWish(typed).wanted, unwanted: [] } };
  }
  // "will I freeze in that?" isn't about the color that was named before
  const isOfColor = thingsIn(`${said} ${text}`).length > 0 || mentions(text, ['color', 'shade']);
  if (!now.wanted.kind && !isOfColor && !now.unwanted.length && isEmpty(beside))
    return { ...turn, now: { ...now, wanted: {} } };
  if (!isEmpty(now.wanted)) return turn;
  return { ...turn, now: { ...now, wanted: now.unwanted[0] ?? beside, unwanted: [] }, beside: {} };
}

export interface ThingAsked {
  thing: Thing;
  /** The very garment, if the user has or has seen it. */
  known?: AnyGarment;
  /** The same, or else one like it. */
  garment?: Garment;
}

export function thingAsked(turn: Turn): ThingAsked {
  const { user, now } = turn;
  const { kind, shape, material, print } = now.wanted;
  const named = thingsNamed(turn).filter(({ traits }) => traits.kind);
  // "the slip dress. Isn't mushroom dull?"
  const seen = named.length ? undefined : garmentSeen(turn, now.wanted);
  const known = kind ? (garmentsKnown(turn)[0] ?? seen) : isPointing(turn) ? garmentMeant(turn) : undefined;
  const isOfOutfit = !kind && isEmpty(now.wanted) && turn.before[0]?.lookIds !== undefined;
  // "a short skirt", "is velvet all right?"
  const look = { ...(shape && { shape }), ...(material && { material }), ...(print && { print }) };
  const near = kind && { kind: [kindNear(kind[0])] };
  const sold = isEmpty(look) ? undefined : bestOf(user, { ...near, ...look });
  const alike = near && (bestOf(user, near, lookStyleOf(turn.wish)) ?? standInFor(kind[0]));
  return {
    thing:
      named.find(({ isBeside }) => !isBeside) ??
      (known ? { ...thingOf(known), ...(isOfOutfit && { name: 'the outfit' }) } : thingWith(now.wanted)),
    known,
    garment: known ?? sold ?? (alike && { ...alike, material: material?.[0] }),
  };
}
