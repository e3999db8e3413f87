import { catalogItems, type Garment, roleOf } from '../../../content/catalog';
import catalog from '../../../content/catalog.json';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { scoreOf, verdictFor } from '../../../items/score';
import { bestOf } from '../clothes/offers';
import { judgeColor } from '../clothes/ownColors';
import { adviseOnCut, cutsFor } from '../clothes/ownCuts';
import { type Thing, thingsIn, thingWith } from '../clothes/things';
import { garmentMeant } from '../pointedAt';
import { listed, nameOf, toGarment, toMeaning, withText } from '../script';
import { mentions } from '../text/plainText';
import { garmentsKnown, thingsNamed, topicsOf } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { has, kindIsIn, nameTraits } from '../wish/wish';
import { judgeColors } from './colors';

/** Whether clothes suit the user: by their color near the face, by the cut for their shape, and else by the style type. */

const texts = chat.suited;

/** "Do stripes suit me?", "and leopard?" */
function judgePrint({ user, kept }: Turn, { name, traits }: Thing): Reply {
  const print = traits.print![0];
  const { details } = scoreOf({ cut: 't-shirt/crew', color: 'white', pattern: print }, user.profile);
  const way = !(print in catalog.prints) ? 'other_print' : details.print === false ? 'no_print' : 'print';
  const noun = texts.prints[print as keyof typeof texts.prints] ?? (print in catalog.prints ? print : name);
  const facts = { print: [noun] };
  return { lines: [{ text: texts[way] }], facts, wish: kept };
}

/** Nobody minds the color of trousers and shoes. */
export const isNearFace = (garment: Garment) => !['bottom', 'shoes', 'bag'].includes(roleOf(garment) ?? '');

function judgeSeen(turn: Turn, garment: Garment): Reply {
  const { user, text: asked } = turn;
  const verdict = verdictFor(user, garment);
  if (!verdict) return { lines: toMeaning('my colors') };
  const cut = adviseOnCut(user, garment, asked);
  const { fits, shades } = judgeColor(user, garment.color);
  const way = fits === 'well' ? 'color' : isNearFace(garment) ? 'no_color' : 'any_color';
  const facts = {
    reason: [verdict.message_4],
    cut: [cut?.isGood ? `Yes, ${cut.text}` : (cut?.text ?? '')],
    color: [garment.color],
    shades: [listed(shades, 'or')],
  };
  const text = cut ? texts.seen_cut[way] : verdict.match ? texts.seen : undefined;
  const lines = toGarment(verdict.match);
  return { lines: text ? withText(lines, text) : lines, facts };
}

/** "Are jeans ok for my shape?": some of them are. Undefined for kinds of which all are cut alike. */
function judgeCuts({ user, text, kept, wish }: Turn, { name, traits }: Thing): Reply | undefined {
  const [good, hard] = [true, false].map((areGood) => cutsFor(user, { ...traits, color: undefined }, areGood, text));
  if (!good.length || !hard.length) return undefined;
  const kind = good.slice(0, 2).map((cut) => nameTraits({ kind: [cut.name] }, ''));
  const facts = { things: [name], cuts: [listed(kind, 'or')], cut: [good[0].text] };
  return { lines: [{ text: texts.some_cuts }], facts, wish: kept, offer: { ...wish, wanted: { ...traits, kind } } };
}

/** "Would a jumpsuit look good on me?", "are skinny jeans ok for my shape?" */
function judgeKind(turn: Turn, thing: Thing): Reply {
  const { user, text, wish, kept } = turn;
  const { name, traits } = thing;
  const ofCuts = judgeCuts(turn, thing);
  if (ofCuts) return ofCuts;
  const garment = bestOf(user, traits);
  const verdict = garment && verdictFor(user, garment);
  if (!verdict) return { lines: texts.unsold, facts: { things: [name] } };
  const cut = adviseOnCut(user, garment, text);
  const facts = { things: [name], reason: [verdict.message_4], item: [nameOf(garment)], cut: [cut?.text ?? ''] };
  const ofStyle = traits.color ? [{ text: texts.far }] : texts[verdict.match ? 'match' : 'no_match'];
  const lines = cut ? [{ text: texts[cut.isGood ? 'good_cut' : 'hard_cut'] }] : ofStyle;
  return { lines, facts, garment, wish: kept, offer: { ...wish, wanted: traits } };
}

const isOfShape = ({ text }: Turn) => mentions(text, Object.values(chatWords.body).flat());

/** "It", if it's about the user's shape, is the garment, though the last word was of its color. */
function thingAsked(turn: Turn): Thing | undefined {
  const named = thingsNamed(turn).find(({ traits }) => traits.kind ?? traits.color) ?? thingsIn(turn.typed)[0];
  const topics = topicsOf(turn).flat();
  const { kind } = topics.find(({ traits }) => traits.kind)?.traits ?? {};
  // "is straight right for me?", after jeans
  const { shape } = named?.traits ?? {};
  if (shape && !named?.traits.kind && kind) {
    // no roll neck has a V-neck
    const isMade = catalogItems.some((item) => has(item, { kind, shape }));
    return thingWith({
      kind: isMade ? kind : chatWords.places.filter((name) => kindIsIn(kind[0], name)).slice(0, 1),
      shape,
    });
  }
  return named ?? (isOfShape(turn) ? topics.find(({ traits }) => traits.kind) : undefined) ?? topics[0];
}

export const judgeForUser: Responder = (turn) => {
  const { text, typed, kept } = turn;
  const thing = thingAsked(turn);
  if (!thing) return { lines: toMeaning('opinion') };
  const { kind, color, print } = thing.traits;
  if (kind && mentions(text, ['old', 'young', 'age']))
    return { lines: texts.any_age, facts: { things: [thing.name] }, wish: kept };
  const garment = thingsIn(typed).length ? garmentsKnown(turn)[0] : garmentMeant(turn);
  const alike = kind && (garment ?? bestOf(turn.user, { kind }));
  const isOfColor = color && !(kind && garment) && (!alike || isNearFace(alike));
  const ofColor = isOfColor ? judgeColors(turn) : undefined;
  if (ofColor) return ofColor;
  if (print && !kind) return judgePrint(turn, thing);
  return garment ? { ...judgeSeen(turn, garment), garment } : judgeKind(turn, thing);
};
