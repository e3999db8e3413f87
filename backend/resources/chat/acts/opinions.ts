import chat from '../../../content/chat.json';
import { wardrobeOf } from '../../../items/closet';
import { judgeForOccasion } from '../answers/allowed';
import { nameColors, tellColors } from '../answers/colors';
import { tellShape } from '../answers/ownShape';
import { showOutfits } from '../answers/showOutfits';
import { judgeForUser } from '../answers/suitsUser';
import { questionOf } from '../answers/thingAsked';
import { judgeTogether } from '../answers/together';
import { changeShown, noteRefusal, showItems, showOthers } from '../answers/wanted';
import { suggestWith } from '../answers/whatWith';
import { chooseOne } from '../answers/whichOne';
import { findOwn, showOwnOutfits } from '../closet/ownClothes';
import { bestOf } from '../clothes/offers';
import { topicOf } from '../reading/read';
import { outfitLines, toMeaning } from '../script';
import { isPicture, lastOffer, lastShown } from '../shown';
import { mentions, plain } from '../text/plainText';
import { thingsNamed } from '../topic';
import type { Responder } from '../turn';
import { atOtherPrice, isEmpty, kindNear, saysNothing } from '../wish/wish';
import { advise } from './advice';
import { adviseForOthers } from './otherPeople';

/** What goes with what, and what is right for the user or an occasion. */

/** "What do you suggest?" */
const asksOnly = / you (?:suggest|recommend) (?:, )?$/;

/** "What shoes for a garden wedding?" asks for no more than shoes. */
const ofKind = / (?:what|which) (?:kind of |sort of |color )?(?!do |does |should |can |to |would |is |are |about )\S+ /;

const tellWhatToWear: Responder = (turn) => {
  const { user, text, now, wish } = turn;
  if (asksOnly.test(text) && isEmpty(wish.wanted)) {
    if (wish.occasion) return showOutfits(turn);
    if (wardrobeOf(user).length) return showOwnOutfits(turn);
  }
  if (ofKind.test(text) && now.wanted.kind) return wish.isOwn ? findOwn(turn) : showItems(turn);
  const [{ text: advice }] = toMeaning('what to wear', text, wish);
  if (wish.isOwn) {
    const own = showOwnOutfits(turn);
    return { ...own, lines: [{ text: advice }, ...own.lines] };
  }
  return { lines: [{ text: advice }, ...outfitLines], wish: { ...atOtherPrice(wish), wanted: now.wanted } };
};

export const heedDislike: Responder = (turn) => {
  const { now, kept, before } = turn;
  if (!isEmpty(now.wanted)) return changeShown(turn);
  if (!now.unwanted.length) return saysNothing(now) ? showOthers(turn) : changeShown(turn);
  const isOffered = lastOffer(before) && !isPicture(before[0]) && kept.occasion;
  return (isOffered ? undefined : noteRefusal(turn)) ?? changeShown(turn);
};

const heedCircumstances: Responder = (turn) => {
  const { user, now, kept, before } = turn;
  const { kind } = now.wanted;
  // "I sweat in tights" asks for no tights
  const isOfOthers = kind && !bestOf(user, { kind: kind.map(kindNear) });
  if (saysNothing(now) || isOfOthers)
    return { lines: chat.wishes[lastShown(before) ? 'heard' : 'heard_first'], wish: kept };
  if (now.unwanted.length && isEmpty(now.wanted)) return heedDislike(turn);
  if (lastShown(before) || kept.occasion || kept.wanted.kind) return changeShown(turn);
  return tellWhatToWear(turn);
};

const asQuestion =
  (answer: Responder): Responder =>
  (turn) =>
    answer(questionOf(turn));

/** "What's smart casual?", "what's mauve?" */
const tellMeaning: Responder = (turn) =>
  (topicOf(turn.typed, turn.act) === 'names of colors' ? nameColors(turn) : undefined) ?? advise(turn);

/** "I want to hide my belly", "will it make my hips look big?" */
const adviseOnBody: Responder = (turn) => {
  const isOfGarment = thingsNamed(turn).some(({ traits }) => traits.kind) || lastShown(turn.before);
  return isOfGarment && topicOf(turn.typed, turn.act) === 'does it make me bigger' ? judgeForUser(turn) : advise(turn);
};

const withOrWithout = / (\S+) or (?:no|without) \1 | with or without (?:an? |the )?(\S+) /;

/** "Tights or no tights?" asks whether they are needed. */
const choose: Responder = (turn) => {
  const [, named, thing = named] = withOrWithout.exec(turn.text) ?? [];
  if (!thing) return chooseOne(turn);
  const typed = `do I need ${thing}?`;
  return judgeForOccasion({ ...turn, act: 'allowed', typed, text: plain(typed) });
};

const ofPair = ['together', 'go', 'match', 'matching', 'clash', 'with', 'mix'];

/** "White tee and jeans, nice for a parents' evening?" asks about the evening. */
const judgeThose: Responder = (turn) =>
  turn.now.occasion && !mentions(turn.text, ofPair)
    ? judgeForOccasion({ ...turn, act: 'allowed' })
    : judgeTogether(turn);

export const opinions = {
  'what with': suggestWith,
  together: asQuestion(judgeThose),
  'suits me': asQuestion(judgeForUser),
  'my colors': tellColors,
  'my shape': tellShape,
  body: adviseOnBody,
  'dress code': tellMeaning,
  allowed: asQuestion(judgeForOccasion),
  which: asQuestion(choose),
  'what to wear': tellWhatToWear,
  "others' clothes": adviseForOthers,
  circumstances: heedCircumstances,
  dislike: heedDislike,
} satisfies Record<string, Responder>;
