import { capital, type Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { seasonality } from '../../../content/seasons';
import type { OwnGarment } from '../../../items/closet';
import { harmonyOf, isNeutral } from '../../../items/matching';
import { preferably } from '../clothes/offers';
import { garmentNamed, ownWith } from '../clothes/picks';
import {
  bestFirst,
  fromHeadToToe,
  isSamePlace,
  mixed,
  type Objection,
  objectionTo,
  type Purpose,
} from '../clothes/suitability';
import { isInTone } from '../clothes/tones';
import { roles } from '../messages';
import { garmentMeant, garmentSeen, nameMeant, thingsPointedAt } from '../pointedAt';
import { namesOfAll } from '../script';
import { garmentsIn, garmentsOfThing, garmentsShown, isLook } from '../shown';
import { mentions, startsWith } from '../text/plainText';
import { garmentsKnown } from '../topic';
import type { Reply, Turn } from '../turn';
import { has, inNeed, isWelcome, nameTraits, noWish, type Traits, type Wish } from '../wish/wish';

/** Which of the user's own things go with another thing, or are right for an occasion. */

/** What the user's own things are to go with: "that outfit". From now on, the talk is about the garment. */
interface Company {
  name: string;
  garment: Reply['garment'];
}

/** What the thing that is asked for has to go with: as the line names it, or else what was shown. */
export function besideMeant(turn: Turn): Reply['garment'] {
  const { user, wish, beside, isBesideIt } = turn;
  if (beside.kind) {
    const known = garmentsKnown(turn).find((garment) => has(garment, { kind: beside.kind }));
    return known ?? garmentSeen(turn, beside) ?? garmentNamed(user, beside);
  }
  const it = isBesideIt ? garmentMeant(turn) : undefined;
  return it && !wish.gone?.some((gone) => has(it, gone)) ? it : undefined; // "away with them. Which tops do I have?"
}

/** "And which of my shoes?", "with a nice top from my closet": they have to go with the trousers before. */
export function besideBefore(turn: Turn): Reply['garment'] {
  const { user, text, now, before } = turn;
  const last = before.find(({ role }) => role === roles.user);
  if (!last || !now.wanted.kind || mentions(text, ['have', 'own', 'got'])) return undefined;
  const [garment] = garmentsIn(user, [last]);
  if (!startsWith(text, ['with'])) return last.things?.[1] && garment;
  const [shown, ...others] = garmentsShown(turn);
  return garment ?? (others.length ? undefined : shown);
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
export function ownBeside(turn: Turn, wanted: Traits, garment: Garment): OwnGarment[] {
  const own = bestFirst(turn.user, ownWith(turn.user, wanted), [garment]).filter(
    (one) =>
      !isSamePlace(one, garment) && !objectionTo(turn.user, one, { wish: { ...turn.wish, wanted }, beside: [garment] }),
  );
  return preferably(own, (one) => isInTone(one, turn.wish), 1); // "and something fun on top"
}

/** "That's made for warm days" */
const tellObjection = (objection: Objection, { season, occasion }: Wish) =>
  chat.own.objections[objection]
    .replace('{season}', season === 'winter' ? 'warm' : 'cold')
    .replace('{occasion}', occasion ?? 'that');

/** Names the best of the user's own garments for a purpose, or says what speaks against them. */
export function suggestOwn({ user, wish }: Turn, own: OwnGarment[], purpose: Purpose, company?: Company): Reply {
  const { wanted, season, occasion } = purpose.wish;
  const inOrder = bestFirst(user, own, purpose.beside);
  const ranked = wanted.kind ? mixed(inOrder) : fromHeadToToe(inOrder);
  const right = ranked.filter((garment) => !objectionTo(user, garment, purpose));
  const modest = inNeed(purpose.wish); // dark brown boots for a funeral, if there are no black ones
  const goingWell =
    right.length || !modest ? right : ranked.filter((one) => isWelcome(one, modest) && isInTone(one, modest));
  // what goes with a dress for a wedding should be right there, too
  const day = { ...purpose, wish: { ...wish, wanted } };
  const rightThere = preferably(goingWell, (garment) => !objectionTo(user, garment, day), 1);
  // a sweater, rather than any T-shirt that can be worn under one
  const fitting = preferably(rightThere, (garment) => !season || seasonality(garment, season) > 0, 1);
  const best = fitting.length ? fitting.slice(0, most) : ranked.slice(0, 1);
  const objection = goingWell.length ? undefined : objectionTo(user, best[0], purpose);
  const days = season === 'winter' ? 'cold days' : 'warm days';
  return {
    lines: chat.own[objection ? 'unfit' : 'chosen'],
    facts: {
      best: [namesOfAll(best.slice(0, named), 'or')],
      purpose: [company ? `with ${company.name}` : `for ${occasion ?? days}`],
      reason: [reasonFor(best[0], purpose.beside)],
      objection: objection && [tellObjection(objection, purpose.wish)],
    },
    wish: { ...wish, wanted },
    garment: company?.garment,
    garmentIds: best.map(({ image_id }) => image_id),
  };
}

/** The user's own things that go with a garment, or with the outfit that the user points at: "with the first one". */
export function showOwnWith(turn: Turn, garment: Garment, wanted: Traits): Reply {
  const own = ownWith(turn.user, wanted).filter((one) => !isSamePlace(one, garment));
  if (!own.length)
    return { lines: chat.own.none, facts: { wish: [nameTraits(wanted, 'things')] }, wish: { ...turn.wish, wanted } };
  const look = thingsPointedAt({ ...turn, now: noWish }).find(isLook);
  const company = look ? garmentsOfThing(turn.user, look) : [garment];
  const purpose = {
    wish: { ...turn.wish, occasion: undefined, wanted },
    beside: company.filter((one) => !has(one, wanted)),
  };
  const name = look ? 'that outfit' : `the ${nameMeant(turn, garment)}`;
  return suggestOwn(turn, own, purpose, { name, garment: garment as Reply['garment'] });
}
