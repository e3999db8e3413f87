import { tellDetails } from '../answers/details';
import { tellCare } from '../answers/garmentFacts';
import { tellPrice } from '../answers/prices';
import { heedPraise, isOfPair, recall, takeOne, takeUpOffer } from '../answers/shownBefore';
import { showHowToWear, showOutfits } from '../answers/showOutfits';
import { changeShown, showItems, showOthers } from '../answers/wanted';
import { suggestWith } from '../answers/whatWith';
import { lastOffer, newestPictures } from '../shown';
import { mentions } from '../text/plainText';
import type { Responder } from '../turn';
import { isEmpty, nameTraits, saysNothing } from '../wish/wish';

/** What the user wants to see, and says of what is shown. */

const items: Responder = (turn) => {
  const { now, beside, isBesideIt, before } = turn;
  const isOfColor = mentions(turn.text, ['same color']); // "shoes in the same color as the jacket"
  if (now.wanted.kind) return (beside.kind || isBesideIt) && !isOfColor ? suggestWith(turn) : showItems(turn);
  if (saysNothing(now) && isOfPair(turn)) return showOutfits(turn);
  return saysNothing(now) && lastOffer(before) ? takeUpOffer(turn) : showItems(turn); // "show me"
};

const something = /\b(?:some|any)thing\b/i;

/** "Something for under my navy blazer", of tops: which of them go with it. */
const different: Responder = (turn) => {
  const { typed, now, kept, beside, before } = turn;
  const { kind } = kept.wanted;
  const isBesideThat = beside.kind && isEmpty(now.wanted) && something.test(typed) && newestPictures(before)?.itemIds;
  if (!isBesideThat || !kind) return changeShown(turn);
  const named = typed.replace(something, nameTraits({ kind }, ''));
  return suggestWith({ ...turn, typed: named, now: { ...now, wanted: { kind } } });
};

export const shopping = {
  items,
  outfits: showOutfits,
  'how to wear': showHowToWear,
  different,
  others: showOthers,
  'this one': takeOne,
  praise: heedPraise,
  price: tellPrice,
  details: tellDetails,
  care: tellCare,
  fabrics: tellCare,
  memory: recall,
  yes: takeUpOffer,
} satisfies Record<string, Responder>;
