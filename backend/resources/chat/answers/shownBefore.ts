import { catalogItems } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { advise } from '../acts/advice';
import { garmentsPointedOut } from '../chosen';
import { sumOf } from '../clothes/outfitPrices';
import { thingsInMind, thingsPointedAt } from '../pointedAt';
import { inDialogue, type Line, listed, nameOf, withOffer, withText } from '../script';
import { isForSale, isLook, type LookOrGarment, lastOffer, newestPictures } from '../shown';
import { mentions } from '../text/plainText';
import { type Reply, type Responder, type Turn } from '../turn';
import { has, isEmpty, nameTraits } from '../wish/wish';
import { compare, idsOf } from './comparisons';
import { showOutfits } from './showOutfits';
import { changeShown, showItems } from './wanted';

/** What the user has just seen or been offered. */

/** Shows one thing again, and the talk goes on about it. */
function showThing(turn: Turn, thing: LookOrGarment, lines: Line[] = chat.chosen): Reply {
  if (isLook(thing)) {
    const wish = { ...turn.kept, wanted: {} };
    return { lines: [{ text: chat.wishes.chosen_outfit }], lookIds: [thing.look_id], wish };
  }
  const facts = { item: [nameOf(thing)], price: 'price' in thing ? [`${thing.price}`] : undefined };
  return { lines, facts, garment: thing, wish: turn.kept, ...idsOf(thing) };
}

/** "The second one", "the blue one", or "I'll take it". */
export const takeOne: Responder = (turn) => {
  const { now } = turn;
  // "the first one, but with flat shoes"
  if (now.unwanted.length) return changeShown(turn);
  const isNamed = !isEmpty(now.wanted);
  const onShow = mentions(turn.text, ['my']) ? [] : thingsPointedAt(turn);
  const things = onShow.length ? onShow : garmentsPointedOut(turn);
  if (!things.length && isNamed) return changeShown(turn);
  const seen = thingsInMind(turn);
  const [thing, ...others] = things.length ? things : seen;
  const areAll = things.length === seen.length && !seen.some(isLook);
  const isClear = !others.length || (isNamed && others.length < 5 && !areAll);
  if (!thing || !isClear) return { lines: chat.taken, wish: turn.kept };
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

/** "How much is the first?", "what do the boots cost?" */
export const tellPrice: Responder = (turn) => {
  const compared = compare(turn);
  if (compared) return compared;
  const { user, now, kept, wish } = turn;
  const pointedAt = thingsPointedAt(turn);
  const isNew = !pointedAt.length && !isEmpty(now.wanted);
  const sold = catalogItems.filter((item) => item.gender === user.profile.gender && has(item, wish.wanted));
  const inMind = thingsInMind(turn);
  const things: LookOrGarment[] = isNew && sold.length ? sold : pointedAt.length ? pointedAt : inMind.filter(isForSale);
  const [first, ...others] = things;
  if (!first) return inMind.length ? { lines: chat.compared.paid, wish: kept } : advise(turn);
  if (isLook(first)) {
    const sums = things.map((thing) => `$${isLook(thing) ? sumOf(thing.items) : 0}`);
    return { lines: chat.price[others.length ? 'outfits' : 'outfit'], facts: { prices: [listed(sums)] }, wish: kept };
  }
  const prices = things.flatMap((thing) => ('price' in thing ? thing.price : []));
  const facts = {
    item: [nameOf(first)],
    price: [`${prices[0]}`],
    things: [nameTraits(wish.wanted, 'ones')],
    least: [`${Math.min(...prices)}`],
    most: [`${Math.max(...prices)}`],
  };
  if (isNew && !sold.length) return { lines: chat.price.none, facts, wish: kept };
  if (!others.length) return { lines: chat.price.one, facts, garment: first, wish: kept };
  return { lines: chat.price[things === sold ? 'sold' : 'several'], facts, wish: things === sold ? wish : kept };
};

/** "What was the first one?" shows it again. */
export const recall: Responder = (turn) => {
  const { text, now, kept, before } = turn;
  if (mentions(text, ['how much', 'cost', 'price'])) return tellPrice({ ...turn, act: 'price' });
  const [thing] = thingsPointedAt(turn);
  if (thing) return showThing(turn, thing, isLook(thing) || !('price' in thing) ? chat.chosen : chat.memory.shown);
  // "the belt from before", though none was shown
  if (now.wanted.kind && !mentions(text, ['say', 'said', 'tell', 'told'])) return showItems(turn);
  const { itemIds, lookIds, garmentIds } = newestPictures(before) ?? {};
  if (!mentions(text, ['see', 'show', 'back', 'again', 'where'])) return advise(turn);
  return { lines: chat.memory.again, itemIds, lookIds, garmentIds, wish: kept };
};

/** What can be answered with yes. */
const proposal = /(?:shall I|want me to|would you like) [^.!?]*\?$/i;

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
  if (act !== 'yes' || mentions(text, ['show', 'see']))
    return isEmpty(wish.wanted) ? showOutfits(turn) : showItems(turn);
  if (!now.wanted.kind) return advise(turn, 'yes');
  const facts = { things: [nameTraits(now.wanted, '')] };
  return { lines: withOffer({ text: chat.agreed, offer: 'clothes' }), facts, wish: kept, offer: wish };
};
