import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { type OwnGarment, wardrobeOf } from '../../../items/closet';
import { compare } from '../answers/comparisons';
import { wantedWith } from '../answers/showOutfits';
import { garmentsPointedOut } from '../chosen';
import { numbers } from '../clothes/capsule';
import { preferably } from '../clothes/offers';
import { type AnyGarment, ownWith, purest } from '../clothes/picks';
import { bestFirst, fromHeadToToe, isSamePlace, objectionTo } from '../clothes/suitability';
import { eachIn } from '../clothes/things';
import { isInTone } from '../clothes/tones';
import { roles } from '../messages';
import { garmentMeant, nameMeant } from '../pointedAt';
import { listed, namesOfAll, toMeaning } from '../script';
import { chosenSoFar, garmentsOf, garmentsOfThing, garmentsShown, outfitsShown } from '../shown';
import { mentions, startsWith } from '../text/plainText';
import { topicsOf } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import {
  describe,
  has,
  isEmpty,
  isLike,
  isWelcome,
  nameTraits,
  noWish,
  saysNothing,
  shadesOf,
  type Traits,
} from '../wish/wish';
import { isUnknown, tellOwnedOf, wantedNow } from './ownAsked';
import { besideBefore, besideMeant, showOwnWith, suggestOwn } from './ownMatches';
import { tellOverview, tellUnused } from './ownOverview';
import { amountIn, planDays } from './packingList';
import { ownLeft } from './partedWith';

/** The user's own clothes, one by one or as outfits. */

/** The closet has nothing like that, or only something near: boots, but no black ones. */
function tellNone(turn: Turn, wanted: Traits, things: string): Reply {
  const near = wanted.kind ? bestFirst(turn.user, ownLeft(turn, { kind: wanted.kind })) : [];
  return {
    lines: chat.own[near.length ? 'near' : 'none'],
    facts: { wish: [things], all: [namesOfAll(near.slice(0, 3))] },
    garmentIds: near.length ? near.map(({ image_id }) => image_id) : undefined,
    wish: { ...turn.wish, wanted },
  };
}

/** "From my own clothes, I mean", after "what top with it?" or outfits */
function answerAgain(turn: Turn): Reply | undefined {
  if (turn.before[0]?.lookIds && saysNothing(turn.now) && mentions(turn.text, ['from my'])) return showOwnOutfits(turn);
  const last = turn.before.find(({ act }) => act);
  const [garment = garmentMeant(turn)] = last ? garmentsOf(turn.user, last) : [];
  if (last?.act !== 'what with' || !saysNothing(turn.now) || !garment) return undefined;
  const [[, asked] = []] = topicsOf(turn);
  return asked ? showOwnWith(turn, garment, asked.traits) : showOwnAround(turn, [garment]);
}

/** "Do I have …?", "nice! Do I actually own loafers?" */
const asksWhether = (text: string) =>
  startsWith(text, closetWords.whether) ||
  (/ do i (?:\w+ )?(?:own|have) (?!to )/.test(text) && !mentions(text, ['what', 'which', 'how many']));

/** "You have the white sneakers and the black boots." */
function nameOwn({ user, text, wish }: Turn, own: OwnGarment[], wanted: Traits, things: string): Reply {
  const isCount = mentions(text, ['how many']);
  const few = isCount ? 'counted' : asksWhether(text) ? 'yes' : 'few';
  // "how many shoes and bags do I have?"
  const each = wanted.kind?.map((kind) => {
    const count = own.filter((one) => has(one, { kind: [kind] })).length;
    return `${numbers[count] ?? count} ${nameTraits({ ...wanted, kind: [kind] }, '')}`;
  });
  const areSeveral = isCount && each !== undefined && each.length > 1;
  return {
    lines: chat.own[areSeveral ? 'counted_each' : own.length > 6 ? 'many' : few],
    facts: {
      wish: [things],
      count: [numbers[own.length] ?? `${own.length}`],
      each: [listed(each ?? [])],
      all: [namesOfAll(own)],
    },
    wish: { ...wish, wanted: wanted.kind ? wanted : {} }, // "what do I have in green?" wants nothing green from the shops
    garmentIds: fromHeadToToe(bestFirst(user, own)).map(({ image_id }) => image_id),
  };
}

const others = ['other', 'another', 'instead', 'anything else', 'something else', 'what else'];

/** The own things that are asked for. "Do I have another pair?" leaves out what the talk was about. */
function choose(turn: Turn, wanted: Traits): OwnGarment[] {
  const { user, text, now, wish, before } = turn;
  const isOther = mentions(text, others);
  const { unwanted } = isOther ? wish : now;
  const isAsked = (one: OwnGarment) => !now.each || now.each.some((traits) => has(one, traits));
  const own = ownLeft(turn, wanted).filter(
    (one) => isAsked(one) && isWelcome(one, { ...noWish, unwanted }) && isInTone(one, now),
  );
  if (!isOther) return own;
  const named = before.find(({ role }) => role === roles.user)?.things?.filter(({ traits }) => traits.color) ?? [];
  const seen = [...garmentsShown(turn), ...named.flatMap(({ traits }) => purest(ownWith(user, traits), traits))];
  return preferably(own, (one) => !seen.includes(one), 1);
}

/** The best of them to go with something, or for an occasion, if that's asked for. */
function suggestFor(turn: Turn, own: OwnGarment[], wanted: Traits): Reply | undefined {
  const { user, text, now, wish, beside, before } = turn;
  const garment = besideMeant(turn) ?? besideBefore(turn);
  const free = garment ? own.filter((one) => !isSamePlace(one, garment)) : [];
  if (garment && free.length) {
    const purpose = { wish: { ...noWish, wanted }, beside: [garment] };
    return suggestOwn(turn, free, purpose, { name: `the ${nameMeant(turn, garment)}`, garment });
  }
  const [color] = beside.kind ? [] : (beside.color?.flatMap(shadesOf) ?? []);
  if (color) {
    const purpose = { wish: { ...noWish, wanted }, beside: [{ cut: 'scarf/silk', color }] };
    return suggestOwn(turn, own, purpose, { name: beside.color![0], garment: undefined });
  }
  // "and shoes from my closet?", after outfits for a funeral
  const isToOutfits =
    wanted.kind && !asksWhether(text) && !mentions(text, ['how many']) && outfitsShown(user, before).length > 0;
  const occasion = now.occasion ?? (isToOutfits ? wish.occasion : undefined);
  const purpose = { wish: { ...now, occasion, wanted }, beside: [] };
  const areWrong = !now.occasion && own.every((one) => objectionTo(user, one, purpose));
  const isForOccasion = occasion && !areWrong && !isLike(occasion, 'a trip'); // there they wear what they always do
  return isForOccasion || now.season ? suggestOwn(turn, own, purpose) : undefined;
}

/** "Do I have a white shirt?", "what jackets do I own?", "anything in my closet that goes with it?" */
export const findOwn: Responder = (turn) => {
  const { user, text, now, wish } = turn;
  if (!wardrobeOf(user).length) return showOwnOutfits(turn); // tells how to fill it
  const again = tellOverview(turn) ?? answerAgain(turn) ?? tellOwnedOf(turn);
  if (again) return again;
  const wanted = wantedNow(turn);
  if (isEmpty(wanted) && amountIn(text)) return planDays(turn); // "pick 20 things from my closet"
  if (isUnknown(turn, wanted)) return { lines: chat.own.unknown, wish: turn.kept };
  const things = describe({ ...noWish, wanted, tone: now.tone }).replace(/\bclothes\b/, 'things');
  const own = choose(turn, wanted);
  if (!own.length) return tellNone(turn, wanted, things);
  const compared = compare(turn, own);
  if (compared) return compared;
  if (isEmpty(wanted) && isEmpty(turn.beside) && wish.occasion && mentions(text, ['anything', 'something']))
    return showOwnOutfits({ ...turn, wish: { ...wish, wanted } });
  return suggestFor(turn, own, wanted) ?? nameOwn(turn, own, wanted, things);
};

/** Outfits from the user's own closet with these garments. */
export const showOwnAround = (turn: Turn, garments: NonNullable<Reply['garments']>, wanted: Traits = {}): Reply => ({
  lines: toMeaning('my outfits').map((line) => ({ ...line, shows: { looks: 3, pick: 'wardrobe_with_item' } })),
  facts: {
    own: [
      `outfits around ${listed([
        ...garments.map((garment) => `the ${nameMeant(turn, garment)}`),
        ...(isEmpty(wanted) ? [] : [nameTraits(wanted, 'things')]),
      ])}`,
    ],
  },
  wish: { ...turn.wish, wanted, isOwn: true },
  wantsOthers: true,
  garments,
});

/** Outfits from the user's own closet for what they want: "something for the office". */
export const showOwnOutfits: Responder = ({ user, now, wish }) => {
  const lasting = { ...wish, most: undefined, isCheap: undefined, isOwn: true };
  const described = describe({ ...lasting, unwanted: now.unwanted }, 'outfits');
  const own = described === 'outfits' ? 'three outfits' : described;
  return {
    lines: toMeaning('my outfits'),
    facts: { own: wardrobeOf(user).length ? [own] : undefined },
    wish: lasting,
    wantsOthers: true,
  };
};

/** "Can I wear the trench over a sweater?", then "show me, with my own things"; or else what was chosen so far. */
function showOfTalk(turn: Turn): Reply | undefined {
  const { user, now, before } = turn;
  if (!saysNothing(now) || outfitsShown(user, before).length) return undefined;
  const last = before.find(({ role }) => role === roles.user);
  const about = last ? garmentsOf(user, last) : [];
  const garments = about.length ? about : chosenSoFar(turn).filter((one) => 'image_id' in one);
  if (!garments.length) return undefined;
  const others = last?.things?.filter(({ traits }) => !garments.some((one) => has(one, traits))) ?? [];
  const kind = others.flatMap(({ traits }) => traits.kind ?? []);
  return showOwnAround(turn, garments, kind.length ? { kind } : {});
}

/** "The rest from my closet, too": what all the outfits on show have from there already stays. */
function ownInAll({ user, now, before }: Turn): AnyGarment[] {
  const [first = [], ...others] = outfitsShown(user, before).map((look) => garmentsOfThing(user, look));
  const own = first.filter((garment) => 'image_id' in garment && others.every((worn) => worn.includes(garment)));
  const areMixed = first.some((garment) => 'price' in garment);
  return saysNothing(now) && areMixed ? own : [];
}

/** "Make me something from my closet", "… with the green skirt", "… with it". */
export const makeOwnOutfits: Responder = (turn) => {
  const { user, now, kept, beside, before } = turn;
  // "from my closet, I said": what the outfits were to have still holds
  const unused = tellUnused(turn);
  if (unused) return unused;
  const isAgain = saysNothing(now) && isEmpty(beside) && outfitsShown(user, before).length > 0;
  const wanted = isAgain ? kept.wanted : { ...now.wanted, ...beside };
  const isOfDay = now.occasion !== undefined && !mentions(turn.text, ['one', 'outfit', 'look']); // "the date first"
  const named = isOfDay && !now.wanted.kind ? [] : garmentsPointedOut(turn); // "with the second one"
  const given = named.length ? named : ownInAll(turn);
  if (given.length) return showOwnAround(turn, given, wantedWith(turn, given));
  const garment = wanted.kind ? undefined : besideMeant(turn);
  if (garment) return showOwnAround(turn, [garment]);
  const again = wanted.kind ? undefined : (answerAgain(turn) ?? showOfTalk(turn));
  return again ?? showOwnOutfits({ ...turn, wish: { ...turn.wish, wanted, ...eachIn(turn.typed, wanted) } });
};
