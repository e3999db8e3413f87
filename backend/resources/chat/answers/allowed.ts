import type { Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { advise } from '../acts/advice';
import { bestOf } from '../clothes/offers';
import { thingOf, thingsIn, thingWith } from '../clothes/things';
import { garmentMeant, garmentSeen } from '../pointedAt';
import { topicOf } from '../reading/read';
import { withOffer } from '../script';
import { mentions } from '../text/plainText';
import { readWish } from '../text/readWish';
import { choicesOf, garmentsKnown, thingsNamed } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { isEmpty, isWelcome, kindNear, noWish, type Wish } from '../wish/wish';
import { isOtherQuestion, judge } from './verdicts';
import { chooseOne } from './whichOne';

/** Whether something is all right for an occasion or the weather. */

/** What the shops lack is either like this, or right everywhere. */
const unsold = ['pajamas', 'flip-flops', 'swimwear', 'underwear', 'crop tops', 'cargo pants', 'costumes', 'aprons'];
const standInFor = (kind: string): Garment => ({ cut: unsold.includes(kind) ? 'trousers/joggers' : kind, color: '' });

/** "Is that too much?", but not "is it rude to come with wet hair?" */
const pointing =
  / (?:it(?! (?:\S+ ){1,4}to )|its|this|that|these|those|them|they|theyre|too \S+|overdressed|underdressed) |^ (?:and |so |no |i mean |, )*(?:for|to|at|on|in) /;
function isPointing({ now, text }: Turn) {
  const { shape, detail, ...others } = now.wanted; // "a bit short, is that ok?"
  return isEmpty(others) ? pointing.test(text) : !others.kind && mentions(text, ['one', 'ones']); // "the denim one"
}

/** "Everyone's in hoodies there" tells of what others wear. */
const ofOthers = / (?:everyone|everybody|they all|the others|people) [^,]*/;

/** "Isn't the coat too much?", "is it okay with sneakers?" ask about what seems to be refused or only mentioned. */
function withThingNamed(turn: Turn): Turn {
  const { now, beside, text } = turn;
  const others = ofOthers.exec(text)?.[0] ?? '';
  if (thingsIn(others).length) {
    const typed = text.replace(others, ' , ');
    return { ...turn, typed, text: typed, now: { ...now, wanted: readWish(typed).wanted, unwanted: [] } };
  }
  // "will I freeze in that?" isn't about the color that was named before
  const isOfColor = thingsIn(text).length > 0 || mentions(text, ['color', 'shade']);
  if (!now.wanted.kind && !isOfColor && !now.unwanted.length && isEmpty(beside))
    return { ...turn, now: { ...now, wanted: {} } };
  if (!isEmpty(now.wanted)) return turn;
  return { ...turn, now: { ...now, wanted: now.unwanted[0] ?? beside, unwanted: [] }, beside: {} };
}

/** "Would that do for my accountant?" isn't about the wedding of before. */
const elsewhere = / (?:for|at|to|on) (?:an?|my|his|her|our|their) (?!bit |age )\S| for \S+ing /;

/** What the question is about: a garment that the user has or has seen, or else one like it. */
function thingAsked(turn: Turn) {
  const { user, now } = turn;
  const { kind } = now.wanted;
  const named = thingsNamed(turn).filter(({ traits }) => traits.kind);
  // "the slip dress. Isn't mushroom dull?"
  const seen = named.length ? undefined : garmentSeen(turn, now.wanted);
  const known = kind ? (garmentsKnown(turn)[0] ?? seen) : isPointing(turn) ? garmentMeant(turn) : undefined;
  const garment = known ?? (kind && (bestOf(user, { kind: kind.map(kindNear) }) ?? standInFor(kind[0])));
  const thing = named.find(({ isBeside }) => !isBeside) ?? (known ? thingOf(known) : thingWith(now.wanted));
  return { known, garment, thing };
}

/** "Is black all right for a wedding?" */
function judgeColor(color: string[], occasion: NonNullable<Wish['occasion']>, wish: Wish, kept: Wish): Reply {
  const isRight = isWelcome({ cut: 'dress/wrap', color: color[0] }, { ...noWish, occasion });
  const lines = isRight ? withOffer({ text: chat.color_welcome, offer: 'looks' }) : chat.judged.clash;
  return { lines, facts: { color, occasion: [occasion] }, wish: isRight ? wish : kept };
}

/** "Can I wear sneakers to a wedding?", "is that warm enough?" */
export const judgeForOccasion: Responder = (asked) => {
  const turn = withThingNamed(asked);
  const { now, kept, typed, text, act } = turn;
  // "is a blazer enough, or do I need a suit?"
  if (mentions(text, ['or']) && choicesOf(turn).length > 1) return chooseOne(turn);
  const { kind, color } = now.wanted;
  const wish = { ...turn.wish, wanted: kept.wanted, unwanted: kept.unwanted }; // who asks about jeans doesn't want them yet
  const next = { wish, offer: { ...wish, wanted: now.wanted }, things: thingsNamed(turn) };
  const occasion = now.occasion ?? (elsewhere.test(text) ? undefined : wish.occasion);
  if (color && !kind && occasion && !isPointing(turn)) return { ...next, ...judgeColor(color, occasion, wish, kept) };

  const { known, garment, thing } = thingAsked(turn);
  const topic = topicOf(typed, act) ?? '';
  const isOther = isOtherQuestion(topic, text);
  // "are sneakers all right?", wherever that is
  const ofThing = occasion || isOther || now.formality ? undefined : kind ? topicOf(thing.name, act) : topic;
  if (ofThing && !isOtherQuestion(ofThing)) return { ...next, garment: known, lines: advise(turn, act, ofThing).lines };
  const [shade = ''] = thing.traits.color ?? [];
  const judgment = garment && judge({ ...turn, wish: { ...wish, occasion } }, topic, garment, shade);
  if (judgment) {
    const facts = {
      things: [thing.name],
      color: [shade],
      occasion: [occasion ?? ''],
      formality: [now.formality ?? ''],
    };
    return { ...next, lines: chat.judged[judgment], facts, garment: known, ...(known && { offer: wish }) };
  }
  return {
    garment: known,
    ...advise({ ...turn, kept: wish, typed: isOther || !occasion ? typed : `for ${occasion}` }),
  };
};
