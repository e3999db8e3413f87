import chat from '../../../content/chat.json';
import { advise } from '../acts/advice';
import { garmentsPointedOut } from '../chosen';
import { type AnyGarment, ownWith } from '../clothes/picks';
import { thingsIn } from '../clothes/things';
import { roles } from '../messages';
import { isCounted, looksPointedAt, placeIn, thingsInMind, thingsPointedAt } from '../pointedAt';
import { inDialogue, type Line, nameOf, withOffer, withText } from '../script';
import {
  garmentsOfThing,
  inView,
  isLook,
  isPicture,
  type LookOrGarment,
  lastOffer,
  newestPictures,
  outfitsShown,
} from '../shown';
import { mentions } from '../text/plainText';
import { garmentsKnown } from '../topic';
import { type Reply, type Responder, type Turn } from '../turn';
import { has, isEmpty, nameTraits, saysNothing } from '../wish/wish';
import { idsOf } from './comparisons';
import { showFormer } from './formerPictures';
import { tellPrice } from './prices';
import { showOutfits } from './showOutfits';
import { changeShown, putInOutfit, showItems, withKindOfOnes } from './wanted';

/** What the user has just seen or been offered. */

/** Shows one thing again, and the talk goes on about it. */
function showThing(turn: Turn, thing: LookOrGarment, lines: Line[] = chat.chosen): Reply {
  if (isLook(thing)) {
    const wish = { ...turn.kept, wanted: {} };
    const text = turn.act === 'memory' ? chat.wishes.again : chat.wishes.chosen_outfit;
    return { lines: [{ text }], lookIds: [thing.look_id], wish };
  }
  const facts = { item: [nameOf(thing)], price: 'price' in thing ? [`${thing.price}`] : undefined };
  const { wanted, tone, formality, ...others } = turn.kept;
  // "back to the green trousers", after skirts
  const isOther = wanted.kind && !has(thing, { kind: wanted.kind });
  const wish = isOther ? { ...others, wanted: { kind: [thing.cut.split('/')[0]] } } : turn.kept;
  return { lines, facts, garment: thing, wish, ...idsOf(thing) };
}

/** "The first one but with the white shirt", "go back to the jacket": what the outfits on show don't have yet. */
function isOfChange(turn: Turn) {
  const { user, typed, text, before } = turn;
  const seen = outfitsShown(user, before);
  const looks = placeIn(text) === undefined ? seen : looksPointedAt(user, seen, text);
  const areTheirs = thingsIn(typed).some(({ isOwn }) => isOwn); // "my white sneakers"
  const isNews = (areTheirs || mentions(text, ['but', 'back to', 'ones'])) && !mentions(text, ['showed']);
  const isWorn = (garment: AnyGarment) => looks.some((look) => garmentsOfThing(user, look).includes(garment));
  return looks.length > 0 && isNews && garmentsKnown(turn).some((garment) => !isWorn(garment));
}

/** "Do I own a coat that goes with that?", of outfits on show, then "the camel one". */
function isForOutfit({ before }: Turn): boolean {
  const last = before.find(({ role }) => role === roles.user);
  return ['what with', 'my closet'].includes(last?.act ?? '') && before.slice(0, inView).some(({ lookIds }) => lookIds);
}

/** "The second one", "the blue one", or "I'll take it". */
export const takeOne: Responder = (asked) => {
  const turn = withKindOfOnes(asked);
  const { now } = turn;
  // "the first one, but with flat shoes"
  if (now.unwanted.length || isOfChange(turn)) return changeShown(turn);
  const former = showFormer(turn);
  if (former) return former;
  const isNamed = !isEmpty(now.wanted);
  const onShow = mentions(turn.text, ['my']) ? [] : thingsPointedAt(turn);
  const pointedOut = onShow.length ? onShow : garmentsPointedOut(turn);
  // "white shirt, I think", after some of their tops
  const theirs = newestPictures(turn.before)?.garmentIds ? ownWith(turn.user, now.wanted).slice(0, 1) : [];
  const things = pointedOut.length || !now.wanted.kind ? pointedOut : theirs;
  if (!things.length && isNamed) return changeShown(turn);
  const seen = thingsInMind(turn);
  const [thing, ...others] = things.length ? things : seen;
  const areAll = things.length === seen.length && !seen.some(isLook);
  const isClear = !others.length || ((isNamed || isCounted(turn)) && others.length < 5 && !areAll);
  const isOffered = lastOffer(turn.before)?.option_code === 'show_items' && !isPicture(turn.before[0]);
  if (!thing || !isClear) return isOffered && isNamed ? showItems(turn) : { lines: chat.taken, wish: turn.kept };
  if (!others.length && !isLook(thing) && isForOutfit(turn)) return putInOutfit(turn, [thing]);
  if (!others.length || isLook(thing) || !('id' in thing)) return showThing(turn, thing);
  const itemIds = things.flatMap((one) => ('id' in one ? one.id : []));
  return { lines: chat.which_of, facts: { things: [nameTraits(now.wanted, 'ones')] }, itemIds, wish: turn.kept };
};

/** "The boots are lovely" */
export const heedPraise: Responder = (turn) => {
  const onShow = thingsPointedAt(turn);
  const [thing, ...others] = onShow.length ? onShow : garmentsPointedOut(turn);
  return thing && !others.length ? showThing(turn, thing, withText(chat.chosen, chat.liked)) : advise(turn);
};

/** "What was the first one?" shows it again. */
export const recall: Responder = (turn) => {
  const { text, now, kept, before } = turn;
  if (mentions(text, ['how much', 'cost', 'price'])) return tellPrice({ ...turn, act: 'price' });
  const former = showFormer(turn);
  if (former) return former;
  const [thing] = thingsPointedAt(turn);
  if (thing) return showThing(turn, thing, isLook(thing) || !('price' in thing) ? chat.chosen : chat.memory.shown);
  // "the belt from before", though none was shown
  if (now.wanted.kind && !mentions(text, ['say', 'said', 'tell', 'told'])) return showItems(turn);
  const pictures = newestPictures(before);
  if (!pictures || !mentions(text, ['see', 'show', 'back', 'again', 'where'])) return advise(turn);
  const { itemIds, lookIds, garmentIds } = pictures;
  return { lines: chat.memory.again, itemIds, lookIds, garmentIds, wish: kept };
};

/** What can be answered with yes. */
const proposal = /(?:shall I|want me to|would you like) [^.!?]*\?$/i;

/** "Does it go with my coat?", then "show me": both together. But "show me some" are single things. */
export const isOfPair = ({ text, before }: Turn) =>
  ['together', 'what with'].includes(before.find(({ role }) => role === roles.user)?.act ?? '') &&
  !mentions(text, ['some', 'them', 'those', 'these', 'more', 'other', 'all']);

/** "Yes", "ok, show me": takes up what the stylist has just offered or asked. */
export const takeUpOffer: Responder = (turn) => {
  const { act, text, now, kept, wish, before } = turn;
  const [newest] = before;
  const isShown = newest && newest === newestPictures(before) && !proposal.test(newest.text ?? '');
  if (isShown && !isEmpty(now.wanted)) return takeOne(turn);
  // "yes" likes what is on show, "yes please" asks for more of it
  const offer = isShown && !mentions(text, ['please']) ? undefined : lastOffer(before);
  const lines = offer && inDialogue(offer.dialogue_sequence, offer.option_code);
  if (lines) return { lines, wish, ...(isShown && { wantsOthers: true }) };
  if (saysNothing(now) && mentions(text, ['show', 'see']) && isOfPair(turn)) return showOutfits(turn);
  if (act !== 'yes' || mentions(text, ['show', 'see']))
    return isEmpty(wish.wanted) ? showOutfits(turn) : showItems(turn);
  if (!now.wanted.kind) return saysNothing(now) ? advise(turn, 'yes') : changeShown(turn); // "ok, under 150 then"
  const facts = { things: [nameTraits(now.wanted, '')] };
  return { lines: withOffer({ text: chat.agreed, offer: 'clothes' }), facts, wish: kept, offer: wish };
};
