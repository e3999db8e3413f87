import { capital, type Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import type { OwnGarment } from '../../../items/closet';
import { harmonyOf, isNeutral } from '../../../items/matching';
import { garmentNamed, ownWith } from '../clothes/picks';
import { bestFirst, fromHeadToToe, isSamePlace, mixed, objectionTo, type Purpose } from '../clothes/suitability';
import { nameOf, namesOfAll } from '../script';
import {
  garmentAskedAbout,
  garmentSeen,
  garmentsShown,
  nameMeant,
  outfitPointedAt,
  outfitsShown,
  placeIn,
} from '../shown';
import { mentions, startsWith } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { clothes, has, nameTraits, shadesOf, type Traits } from '../wish/wish';

/** Which of the user's own things go with another thing, or are right for an occasion. */

/** What the garments that the user asks for are to go with. */
export interface Company {
  name: string;
  garments: readonly Garment[];
  /** Set if the talk is about this garment from now on. */
  garment?: Reply['garment'];
}

/** "… with jeans", "… that match", or "… with it", about the outfit or the garment that the user sees. */
export function companyOf(turn: Turn, named: Traits, asked: readonly Garment[]): Company | undefined {
  const { user, text, now, before } = turn;
  const garment = garmentNamed(user, named);
  if (garment) {
    const isOne = 'image_id' in garment && / (?:my|the) /.test(text); // "with the coat", but "with jeans"
    const name = isOne ? `the ${nameOf(garment)}` : nameTraits({ kind: named.kind, color: named.color }, '');
    return { name, garments: [garment], garment: isOne ? garment : undefined };
  }
  const place = placeIn(text); // "the second one, do I have shoes for it?"
  const pointedAt = outfitPointedAt(turn);
  const about = pointedAt
    ? undefined
    : place === undefined
      ? garmentAskedAbout(turn)
      : garmentsShown(turn, 2).at(place);
  // "what goes with it?", then "and which of my bags?"
  const isGoingOn = about && startsWith(text, ['and', 'which', 'what']);
  if (!mentions(text, now.occasion ? closetWords.with_it : closetWords.matching) && !isGoingOn) return undefined;
  const isBeside = (one: Garment) => !asked.some((own) => isSamePlace(own, one));
  const look = pointedAt ?? (about ? undefined : outfitsShown(user, before)[0]);
  if (look) return { name: 'that outfit', garments: look.items.filter(isBeside) };
  const shown = about ?? garmentsShown(turn)[0];
  const meant = shown && has(shown, clothes) ? shown : (garmentSeen(turn, clothes) ?? shown);
  if (!meant || !isBeside(meant)) return undefined;
  const isSingle = meant === about || garmentsShown(turn).length === 1;
  return isSingle
    ? { name: `the ${nameMeant(turn, meant)}`, garments: [meant], garment: meant }
    : { name: 'it', garments: [meant] };
}

/** Why two colors go together. */
function reasonFor(own: Garment, [other, ...others]: readonly Garment[]) {
  if (!other || others.length) return '';
  const neutral = [own, other].find(({ color }) => isNeutral(color));
  return chat.own.reasons[harmonyOf(own.color, other.color)].replace('{Neutral}', capital(neutral?.color ?? ''));
}

const most = 5;
const named = 3;

/** The user's own garments of a kind that go with another garment, the best first. */
export const ownBeside = (turn: Turn, wanted: Traits, garment: Garment) =>
  bestFirst(turn.user, ownWith(turn.user, wanted), [garment]).filter(
    (own) => !isSamePlace(own, garment) && !objectionTo(own, { wish: { ...turn.wish, wanted }, beside: [garment] }),
  );

/** Names the best of the user's own garments for a purpose, or says what speaks against them. */
export function suggestOwn({ user, text, wish }: Turn, own: OwnGarment[], purpose: Purpose, company?: Company): Reply {
  const inOrder = bestFirst(user, own, purpose.beside);
  const ranked = purpose.wish.wanted.kind ? mixed(inOrder) : fromHeadToToe(inOrder);
  const fitting = ranked.filter((garment) => !objectionTo(garment, purpose));
  const best = fitting.length ? fitting.slice(0, most) : ranked.slice(0, 1);
  const objection = objectionTo(best[0], purpose);
  const { season, occasion = 'that' } = purpose.wish;
  const otherSeason = season === 'winter' ? 'warm' : 'cold';
  const isAsked = startsWith(text, closetWords.whether);
  return {
    lines: chat.own[objection ? 'unfit' : isAsked ? 'matched' : 'chosen'],
    facts: {
      best: [namesOfAll(best.slice(0, named), isAsked ? 'and' : 'or')],
      purpose: [company ? `with ${company.name}` : `for ${occasion}`],
      reason: [reasonFor(best[0], purpose.beside)],
      objection: [
        objection
          ? chat.own.objections[objection].replace('{season}', otherSeason).replace('{occasion}', occasion)
          : '',
      ],
    },
    wish,
    garment: company?.garment,
    garmentIds: best.map(({ image_id }) => image_id),
  };
}

/** "Would purple go with my clothes?" */
export function suggestOwnToColor(turn: Turn): Reply | undefined {
  const [color] = turn.now.wanted.color ?? [];
  const garment = color && { cut: 't-shirt/crew', color: shadesOf(color)[0] };
  if (!garment) return undefined;
  const wish = { ...turn.wish, wanted: {} };
  const own = ownWith(turn.user, {}).filter((one) => !isSamePlace(one, garment));
  if (!own.length) return undefined;
  return suggestOwn({ ...turn, wish }, own, { wish, beside: [garment] }, { name: color, garments: [garment] });
}

/** What completes an outfit: a bag, a scarf, or at least a coat. */
export function completeOutfit(turn: Turn): Reply | undefined {
  const { user, text, before, wish } = turn;
  const look = outfitsShown(user, before).at(placeIn(text) ?? 0);
  if (!look) return undefined;
  const purpose = { wish: { ...wish, wanted: {} }, beside: look.items };
  const free = ownWith(user, {}).filter((own) => !look.items.some((item) => isSamePlace(own, item)));
  const fitting = free.filter((own) => !objectionTo(own, purpose));
  if (fitting.length) return suggestOwn(turn, fitting, purpose, { name: 'that outfit', garments: look.items });
  const [coat] = bestFirst(user, ownWith(user, { kind: ['coat'] }), look.items);
  if (!coat) return undefined;
  return { lines: chat.own.complete, facts: { coat: [`the ${nameOf(coat)}`] }, garmentIds: [coat.image_id], wish };
}
