import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { type OwnGarment, wardrobeOf } from '../../../items/closet';
import { compare } from '../answers/comparisons';
import { layerIn } from '../answers/whatWith';
import { garmentsPointedOut } from '../chosen';
import { numbers } from '../clothes/capsule';
import { preferably } from '../clothes/offers';
import { bestFirst, fromHeadToToe, isSamePlace } from '../clothes/suitability';
import { isInTone } from '../clothes/tones';
import { garmentMeant, nameMeant } from '../pointedAt';
import { listed, namesOfAll, toMeaning } from '../script';
import { garmentsShown } from '../shown';
import { mentions, startsWith } from '../text/plainText';
import { topicsOf } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { describe, isEmpty, isWelcome, noWish, saysNothing, type Traits } from '../wish/wish';
import { besideBefore, besideMeant, showOwnWith, suggestOwn } from './ownMatches';
import { ownLeft } from './partedWith';

/** The user's own clothes, one by one or as outfits. */

/** "Do I have one?" asks for what the talk is about, and "something to wear over it" for a jacket. */
function wantedNow(turn: Turn): Traits {
  const { now, wish, text } = turn;
  if (now.wanted.kind) return now.wanted;
  const layer = layerIn(turn, topicsOf(turn)[0]);
  return layer?.traits ?? (mentions(text, closetWords.same_kind) ? wish.wanted : now.wanted);
}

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
  const garment = garmentMeant(turn);
  const lastAct = turn.before.find(({ act }) => act)?.act;
  if (lastAct !== 'what with' || !saysNothing(turn.now) || !garment) return undefined;
  const [[, asked] = []] = topicsOf(turn);
  return asked ? showOwnWith(turn, garment, asked.traits) : showOwnAround(turn, garment);
}

/** "You have the white sneakers and the black boots." */
function nameOwn({ user, text, wish }: Turn, own: OwnGarment[], wanted: Traits, things: string): Reply {
  const few = mentions(text, ['how many']) ? 'counted' : startsWith(text, closetWords.whether) ? 'yes' : 'few';
  return {
    lines: chat.own[own.length > 6 ? 'many' : few],
    facts: { wish: [things], count: [numbers[own.length] ?? `${own.length}`], all: [namesOfAll(own)] },
    wish: { ...wish, wanted: wanted.kind ? wanted : {} }, // "what do I have in green?" wants nothing green from the shops
    garmentIds: fromHeadToToe(bestFirst(user, own)).map(({ image_id }) => image_id),
  };
}

/** "Do I have a white shirt?", "what jackets do I own?", "anything in my closet that goes with it?" */
export const findOwn: Responder = (turn) => {
  const { user, text, now, wish } = turn;
  if (!wardrobeOf(user).length) return showOwnOutfits(turn); // tells how to fill it
  const again = answerAgain(turn);
  if (again) return again;
  const wanted = wantedNow(turn);
  const things = describe({ ...noWish, wanted, tone: now.tone }).replace(/\bclothes\b/, 'things');
  const meant = ownLeft(turn, wanted).filter(
    (one) => isWelcome(one, { ...noWish, unwanted: now.unwanted }) && isInTone(one, now),
  );
  const seen = mentions(text, ['other', 'another']) ? garmentsShown(turn) : []; // "do I have another pair?"
  const own = preferably(meant, (one) => !seen.includes(one), 1);
  if (!own.length) return tellNone(turn, wanted, things);

  const garment = besideMeant(turn) ?? besideBefore(turn);
  const beside = garment ? own.filter((one) => !isSamePlace(one, garment)) : [];
  if (garment && beside.length) {
    const purpose = { wish: { ...noWish, wanted }, beside: [garment] };
    return suggestOwn(turn, beside, purpose, { name: `the ${nameMeant(turn, garment)}`, garment });
  }
  const compared = compare(turn, own);
  if (compared) return compared;
  if (isEmpty(wanted) && wish.occasion && mentions(text, ['anything', 'something']))
    return showOwnOutfits({ ...turn, wish: { ...wish, wanted } });
  const isForOccasion = now.occasion && now.occasion !== 'a vacation'; // there they wear what they always do
  return isForOccasion || now.season
    ? suggestOwn(turn, own, { wish: { ...now, wanted }, beside: [] })
    : nameOwn(turn, own, wanted, things);
};

/** Outfits from the user's own closet with these garments. */
export const showOwnAround = (turn: Turn, ...garments: NonNullable<Reply['garments']>): Reply => ({
  lines: toMeaning('my outfits').map((line) => ({ ...line, shows: { looks: 3, pick: 'wardrobe_with_item' } })),
  facts: { own: [`outfits around ${listed(garments.map((garment) => `the ${nameMeant(turn, garment)}`))}`] },
  wish: { ...turn.wish, wanted: {} },
  wantsOthers: true,
  garments,
});

/** Outfits from the user's own closet for what they want: "something for the office". */
export const showOwnOutfits: Responder = ({ user, now, wish }) => {
  const lasting = { ...wish, most: undefined, isCheap: undefined };
  const described = describe({ ...lasting, unwanted: now.unwanted }, 'outfits');
  const own = described === 'outfits' ? 'three outfits' : described;
  return {
    lines: toMeaning('my outfits'),
    facts: { own: wardrobeOf(user).length ? [own] : undefined },
    wish: lasting,
    wantsOthers: true,
  };
};

/** "Make me something from my closet", "… with the green skirt", "… with it". */
export const makeOwnOutfits: Responder = (turn) => {
  const wanted = { ...turn.now.wanted, ...turn.beside };
  const usual = () => showOwnOutfits({ ...turn, wish: { ...turn.wish, wanted } });
  const named = garmentsPointedOut(turn); // "with the second one"
  if (named.length) return showOwnAround(turn, ...named);
  if (wanted.kind) return usual();
  const garment = besideMeant(turn);
  return garment ? showOwnAround(turn, garment) : (answerAgain(turn) ?? usual());
};
