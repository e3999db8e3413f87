import chat from '../../../content/chat.json';
import { wardrobeOf } from '../../../items/closet';
import { judgeForOccasion } from '../answers/allowed';
import { showOutfits } from '../answers/showOutfits';
import { judgeForUser, judgeTogether, tellColors } from '../answers/together';
import { changeShown, showOthers } from '../answers/wanted';
import { suggestWith } from '../answers/whatWith';
import { chooseOne } from '../answers/whichOne';
import { showOwnOutfits } from '../closet/ownClothes';
import { bestOf } from '../clothes/offers';
import { outfitLines, toMeaning } from '../script';
import { garmentsShown, lastShown, outfitsShown } from '../shown';
import { plain } from '../text/plainText';
import type { Responder } from '../turn';
import { atOtherPrice, has, isEmpty, kindNear, nameTraits, saysNothing } from '../wish/wish';
import { adviseForOthers } from './otherPeople';

/** What goes with what, and what is right for the user or an occasion. */

/** "What do you suggest?" */
const asksOnly = / you (?:suggest|recommend) (?:, )?$/;

const tellWhatToWear: Responder = (turn) => {
  const { user, text, now, wish } = turn;
  if (asksOnly.test(text) && isEmpty(wish.wanted)) {
    if (wish.occasion) return showOutfits(turn);
    if (wardrobeOf(user).length) return showOwnOutfits(turn);
  }
  const [{ text: advice }] = toMeaning('what to wear', text, wish);
  return { lines: [{ text: advice }, ...outfitLines], wish: { ...atOtherPrice(wish), wanted: now.wanted } };
};

export const heedDislike: Responder = (turn) => {
  const { now, wish, kept, before } = turn;
  if (!isEmpty(now.wanted)) return changeShown(turn);
  if (!now.unwanted.length) return saysNothing(now) ? showOthers(turn) : changeShown(turn);
  const seen = [...garmentsShown(turn), ...outfitsShown(turn.user, before).flatMap(({ items }) => items)];
  const isSeen = seen.some((garment) => now.unwanted.some((traits) => has(garment, traits)));
  if (isSeen || (lastShown(before) && kept.occasion)) return changeShown(turn);
  const refused = now.unwanted.map((traits) => nameTraits(traits, 'ones')).join(' or ');
  return { lines: chat.wishes.noted, facts: { refused: [refused] }, wish: { ...kept, unwanted: wish.unwanted } };
};

const heedCircumstances: Responder = (turn) => {
  const { user, now, kept, before } = turn;
  const { kind } = now.wanted;
  // "I sweat in tights" asks for no tights
  const isOfOthers = kind && !bestOf(user, { kind: kind.map(kindNear) });
  if (saysNothing(now) || isOfOthers)
    return { lines: chat.wishes[lastShown(before) ? 'heard' : 'heard_first'], wish: kept };
  if (now.unwanted.length && isEmpty(now.wanted)) return heedDislike(turn);
  if (lastShown(before) || kept.occasion) return changeShown(turn);
  return tellWhatToWear(turn);
};

/** "I'll take the trench. Sneakers or loafers?" is about shoes: leaves out what is said before the question. */
const asQuestion =
  (answer: Responder): Responder =>
  (turn) => {
    const sentences = turn.typed.split(/(?<=[.!?])\s+/);
    const start = sentences.findLastIndex((one) => one.includes('?') && one.split(' ').length > 2);
    const typed = sentences.slice(Math.max(0, start)).join(' ');
    const said = sentences.slice(0, Math.max(0, start)).join(' ');
    return answer({ ...turn, typed, text: plain(typed), said });
  };

export const opinions = {
  'what with': suggestWith,
  together: asQuestion(judgeTogether),
  'suits me': asQuestion(judgeForUser),
  'my colors': tellColors,
  allowed: asQuestion(judgeForOccasion),
  which: asQuestion(chooseOne),
  'what to wear': tellWhatToWear,
  "others' clothes": adviseForOthers,
  circumstances: heedCircumstances,
  dislike: heedDislike,
} satisfies Record<string, Responder>;
