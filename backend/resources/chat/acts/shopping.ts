import { tellDetails } from '../answers/details';
import { heedPraise, recall, takeOne, takeUpOffer, tellPrice } from '../answers/shownBefore';
import { showHowToWear, showOutfits } from '../answers/showOutfits';
import { changeShown, showItems, showOthers } from '../answers/wanted';
import { suggestWith } from '../answers/whatWith';
import { lastOffer } from '../shown';
import { mentions } from '../text/plainText';
import type { Responder } from '../turn';
import { saysNothing } from '../wish/wish';

/** What the user wants to see, and says of what is shown. */

const items: Responder = (turn) => {
  const { now, beside, isBesideIt, before } = turn;
  const isOfColor = mentions(turn.text, ['same color']); // "shoes in the same color as the jacket"
  if (now.wanted.kind) return (beside.kind || isBesideIt) && !isOfColor ? suggestWith(turn) : showItems(turn);
  return saysNothing(now) && lastOffer(before) ? takeUpOffer(turn) : showItems(turn); // "show me"
};

export const shopping = {
  items,
  outfits: showOutfits,
  'how to wear': showHowToWear,
  different: changeShown,
  others: showOthers,
  'this one': takeOne,
  praise: heedPraise,
  price: tellPrice,
  details: tellDetails,
  memory: recall,
  yes: takeUpOffer,
} satisfies Record<string, Responder>;
