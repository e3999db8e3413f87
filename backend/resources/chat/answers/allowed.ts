import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import closetWords from '../../../content/closetWords.json';
import { seasonality } from '../../../content/seasons';
import type { User } from '../../../users';
import { bestOf, isFitting } from '../clothes/offers';
import { ownWith } from '../clothes/picks';
import { objectionTo } from '../clothes/suitability';
import { thingNamed } from '../clothes/things';
import { nameOf, toMeaning } from '../script';
import { garmentMeant, isPointing, outfitsShown } from '../shown';
import { mentions } from '../text/plainText';
import { readWish } from '../text/readWish';
import type { Reply, Responder, Turn } from '../turn';
import { clothes, describe, has, kindIsIn, noWish, type Traits, type Wish } from '../wish/wish';

/** Whether something is all right for an occasion or the weather. */

/** Whether the stylist's own advice for that occasion names such a garment: jeans for a date. */
function isAdvised({ profile }: User, kind: readonly string[], { occasion, season }: Partial<Wish>) {
  const [{ text }] = toMeaning('what to wear', '', { occasion, season });
  const advice = Array.isArray(text) ? text : text[profile.gender];
  return advice.some((one) => readWish(one).wanted.kind?.some((name) => kind.includes(name)));
}

/** "Is that warm enough?", about the outfit or the garment that the user sees. */
function judgeWarmth({ user, text, now, before }: Turn, shown?: Reply['garment']): Reply | undefined {
  if (now.wanted.kind || !(now.season ?? now.isRainy)) return undefined;
  if (shown && (now.isRainy || mentions(text, ['wet']))) {
    const way = has(shown, { material: ['rainproof'] }) ? 'dry' : 'wet';
    return { lines: chat.judged[way], facts: { item: [nameOf(shown)] }, garment: shown };
  }
  const [look] = outfitsShown(user, before);
  if (look && now.season === 'winter') {
    const coat = look.items.find((piece) => has(piece, { kind: ['outerwear'] }) && seasonality(piece, 'winter') > 0);
    return { lines: chat.judged[coat ? 'warm' : 'too_cold'], facts: { item: [coat ? nameOf(coat) : ''] } };
  }
  if (!shown || !has(shown, clothes)) return undefined; // a bag is never too warm
  const way = seasonality(shown, 'winter') > 0 ? 'warm' : 'cool';
  return { lines: chat.judged[way], facts: { item: [nameOf(shown)] }, garment: shown };
}

/** "Is that dressy enough?", about the outfits that the user sees. */
function judgeElegance({ user, text, now, before }: Turn): Reply | undefined {
  const [look] = outfitsShown(user, before);
  if (!look || now.wanted.kind || now.formality !== 'elegant' || !mentions(text, ['enough'])) return undefined;
  const elegant = closetWords.measures.dressier.order.slice(0, 4);
  const piece = elegant.flatMap((traits: Traits) => look.items.find((item) => has(item, traits)) ?? [])[0];
  return { lines: chat.judged[piece ? 'dressy' : 'too_plain'], facts: { item: [piece ? nameOf(piece) : ''] } };
}

/** "Will I be too warm in that?", "are boots too warm in June?" */
export function judgeHeat(turn: Turn): Reply | undefined {
  const { user, now } = turn;
  const { kind } = now.wanted;
  const garment = kind ? (ownWith(user, { kind })[0] ?? bestOf(user, { kind })) : garmentMeant(turn);
  if (!garment) return undefined;
  const way = seasonality(garment, 'summer') < 0 ? 'hot' : 'airy';
  return { lines: chat.judged[way], facts: { item: [nameOf(garment)] }, garment };
}

/** "Is the first one all right for work?" */
function judgeShown(turn: Turn, occasion: Wish['occasion']): Reply | undefined {
  const { text, now, wish } = turn;
  const isOfIt = mentions(text, [...chatWords.it, 'one']) || isPointing(text);
  const garment = now.wanted.kind || !isOfIt ? undefined : garmentMeant(turn);
  if (!garment || !occasion) return undefined;
  const isRight = !objectionTo(garment, { wish: { ...wish, occasion, wanted: {} }, beside: [] });
  const wanted = { kind: [garment.cut], color: [garment.color] };
  const facts = { things: [describe({ ...noWish, wanted, occasion })] };
  return { lines: chat.judged[isRight ? 'good' : 'bad'], facts, garment, wish };
}

/** "Can I wear sneakers to a wedding?", "is that warm enough?" */
export const judgeForOccasion: Responder = (turn) => {
  const { user, text, now, kept, wish } = turn;
  // "too much for a dinner" asks about a dinner
  const named = now.occasion ?? readWish(/ for [^,]*/.exec(text)?.[0] ?? '').occasion;
  const { wanted, season } = now;
  const occasion = named ?? (season ? undefined : kept.occasion);
  const judged = judgeWarmth(turn, garmentMeant(turn)) ?? judgeElegance(turn) ?? judgeShown(turn, named);
  if (judged) return judged;
  if (wanted.kind?.[0] === 'tie') return { lines: toMeaning('tie', text, { occasion }) };
  const isSold = wanted.kind && bestOf(user, { kind: wanted.kind });
  const { tip } = thingNamed(wanted);
  if (!isSold || (tip && !occasion && !season)) {
    const lines = chat.judged[tip ? 'tip' : 'open'];
    return { lines, facts: { tip: [tip ?? ''] }, wish: wanted.kind ? { ...wish, wanted } : kept };
  }
  const fits =
    isFitting(user, { ...now, occasion }) ||
    isAdvised(user, wanted.kind!, { occasion, season }) ||
    wanted.kind!.every((name) => kindIsIn(name, 'accessories'));
  const isNeeded = mentions(text, ['do i need', 'need a', 'need to wear', 'have to wear']);
  const way = isNeeded ? (fits ? 'needed' : 'not_needed') : fits ? 'good' : 'bad';
  return {
    lines: chat.judged[way],
    facts: { things: [describe({ ...noWish, wanted, occasion, season })] },
    wish: { ...wish, wanted: fits ? wanted : {} },
    garment: ownWith(user, wanted)[0],
  };
};
