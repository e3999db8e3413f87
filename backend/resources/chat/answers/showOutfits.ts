import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { advise, adviseUnless } from '../acts/advice';
import { garmentsForOutfit } from '../chosen';
import { showOwnAround, showOwnOutfits } from '../closet/ownClothes';
import { areOwnWanted } from '../closet/ownOnly';
import { offeredTo } from '../clothes/offers';
import { areWhole, inOrder, sumOf } from '../clothes/outfitPrices';
import { type AnyGarment, garmentNamed } from '../clothes/picks';
import { isSamePlace, onePerPlace } from '../clothes/suitability';
import { roles } from '../messages';
import { isAskedAgain } from '../outfitFor';
import { garmentMeant, garmentSeen, nameMeant } from '../pointedAt';
import { inDialogue, listed, outfitLines, withText } from '../script';
import { chosenSoFar, garmentsInView, newestPictures, outfitsShown } from '../shown';
import { mentions } from '../text/plainText';
import { thingsNamed } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { atOtherPrice, entriesOf, has, isEmpty, nameTraits, saysNothing, type Traits, type Wish } from '../wish/wish';
import { showFormer } from './formerPictures';

/** Shows outfits, around what the user has chosen. */

/** A price limit for an outfit doesn't hold for a single garment, and the other way round. */
export function atPriceOf({ now, wish, before }: Turn, things: 'lookIds' | 'itemIds'): Wish {
  const shown = newestPictures(before);
  return !shown || shown[things] || (now.most ?? now.isCheap) ? wish : atOtherPrice(wish);
}

/** Outfits for a wish, each of them with all the garments, or just what the garments make if that's a whole outfit. */
export function outfitsWith(turn: Turn, garments: readonly AnyGarment[], wish: Wish): Reply {
  if (!garments.length) return { lines: outfitLines, wish };
  const isOpen =
    !garments.some((garment) => has(garment, wish.wanted)) &&
    (wish.wanted.kind ?? !areWhole(garments)) &&
    offeredTo(turn.user).some((item) => has(item, wish.wanted));
  const wanted = isOpen ? wish.wanted : {};
  const isTheirs = (garment: AnyGarment) =>
    'image_id' in garment || turn.before.some(({ act, aboutItem }) => act === 'i have' && aboutItem === garment.id);
  const names = inOrder(garments).map((one) => `${isTheirs(one) ? 'your' : 'the'} ${nameMeant(turn, one)}`);
  const way = areWhole(garments) && isEmpty(wanted) ? 'whole' : 'around';
  return {
    lines: withText(inDialogue('item_advice', 'outfits')!, chat.wishes[way]),
    facts: { things: [listed([...names, ...(isEmpty(wanted) ? [] : [nameTraits(wanted, 'things')])])] },
    garment: garments[0],
    garments,
    wish: { ...wish, wanted },
  };
}

/** What the line wants with these garments: "a coat" in "my jeans with a coat". */
export function wantedWith(turn: Turn, garments: readonly AnyGarment[]): Traits {
  const others = thingsNamed(turn).filter(({ traits }) => !garments.some((garment) => has(garment, traits)));
  const wanted: Traits = {};
  for (const [trait, names] of others.flatMap(({ traits }) => entriesOf(traits)))
    wanted[trait] = [...(wanted[trait] ?? []), ...(names ?? [])];
  return garments.length ? wanted : turn.now.wanted;
}

const others = ['another', 'other', 'new', 'different', 'more outfit', 'more look'];

/** "Which jeans with the blouse?", then "show me the whole thing": with jeans. */
const askedFor = ({ kept, before }: Turn): Traits =>
  before.find(({ role }) => role === roles.user)?.act === 'what with' ? kept.wanted : {};

/** "White tee, my jeans, and loafers, does that work?", then "show me": all of these. */
function judgedBefore(turn: Turn): AnyGarment[] {
  const last = turn.before.find(({ role }) => role === roles.user);
  const things = last?.act === 'together' ? (last.things ?? []) : [];
  return things.flatMap(({ traits }) => garmentSeen(turn, traits) ?? garmentNamed(turn.user, traits) ?? []);
}

/** "Show me the whole thing together": with what the user has chosen, unless it's for another occasion. */
export const showOutfits: Responder = (turn) => {
  const former = isAskedAgain(turn) ? showFormer(turn) : undefined;
  if (former) return former;
  const { user, text, now, kept, before } = turn;
  const named = garmentsForOutfit(turn);
  const isOtherOccasion = now.occasion !== undefined && now.occasion !== kept.occasion;
  const isAnew = mentions(text, others) || areWhole(named) || isOtherOccasion;
  const chosen = isAnew ? [] : chosenSoFar(turn);
  const isOpen = !named.length && saysNothing(now);
  const isGoingOn = isOpen && !isAnew;
  const wanted = isGoingOn ? askedFor(turn) : wantedWith(turn, [...named, ...chosen]);

  const areSeen = outfitsShown(user, before).length > 0;
  const isOfTalk = !areSeen && !isAnew && !chosen.length && (isOpen || named.length === 1);
  const known = [...(isGoingOn ? judgedBefore(turn) : []), ...chosen, ...(isOfTalk ? garmentsInView(turn) : [])];
  const inItsPlace = wanted.kind && garmentNamed(user, wanted);
  const left = known.filter((one) => !inItsPlace || !isSamePlace(one, inItsPlace));
  const garments = onePerPlace([...named, ...left]);
  const wish = isOpen && areSeen ? kept : { ...atPriceOf(turn, 'lookIds'), wanted };
  if (areOwnWanted(turn) && !areWhole(garments))
    return garments.length ? showOwnAround(turn, garments, wanted) : showOwnOutfits({ ...turn, wish });
  return { ...outfitsWith(turn, garments, wish), wantsOthers: areSeen };
};

/** "How can I style them?": outfits around a thing tell more than a rule that fits all things. */
export const showHowToWear: Responder = (turn) => {
  const { user, text, now, wish } = turn;
  const it = mentions(text, closetWords.pronouns) ? garmentMeant(turn) : undefined;
  const garment = garmentNamed(user, now.wanted) ?? it;
  const written = adviseUnless(turn, ['outfits with it']);
  if (written || !garment) return written ?? advise(turn);
  return 'image_id' in garment ? showOwnAround(turn, [garment]) : outfitsWith(turn, [garment], { ...wish, wanted: {} });
};

/** "More", of outfits. Who asked for cheaper ones doesn't want dearer ones now. */
export function showOtherOutfits(turn: Turn): Reply {
  const { user, kept, before } = turn;
  if (areOwnWanted(turn)) return { ...showOwnOutfits(turn), wantsOthers: true };
  const chosen = chosenSoFar(turn);
  const reply = outfitsWith(turn, areWhole(chosen) ? [] : chosen, kept);
  const sums = outfitsShown(user, before).map(({ items }) => sumOf(items));
  return {
    ...reply,
    lines: reply.garment ? reply.lines : withText(outfitLines, chat.wishes.others),
    wantsOthers: true,
    most: kept.isCheap && sums.length ? Math.max(...sums) : undefined,
  };
}
