import chat from '../../content/chat.json';
import { isInSeason } from '../../content/seasons';
import { wardrobeOf } from '../../items/closet';
import { goTogether } from '../../items/matching';
import { thingNamed } from './pairing';
import { garmentNamed, ownWith } from './picks';
import { mentions } from './plainText';
import { readWish } from './readWish';
import { toMeaning } from './script';
import { garmentsShown, lastShown, type Way } from './turn';
import { describe, isWelcome, noWish, saysNothing, type Traits } from './wish';

/** The user's own clothes. */

/** Outfits from their own closet, for what they want. */
export const seeingOwnOutfits: Way = ({ user, now, wish: { most, isCheap, ...wish } }) => {
  const asked = describe({ ...wish, unwanted: now.unwanted }, 'outfits');
  return {
    lines: toMeaning('my outfits'),
    facts: {
      wish: [asked],
      own: wardrobeOf(user).length ? [asked === 'outfits' ? 'three outfits' : asked] : undefined,
    },
    wish,
  };
};

/** "Do I have a white shirt?", or "anything I own that would go with it?" */
export const owning: Way = (turn) => {
  const { user, text, now, wish, before } = turn;
  const [asked, beside] = text.split(/ (?:with|over|under|to) /).map((part) => readWish(part).wanted);
  // "which of my jackets would go with a dress?"
  const other = asked.kind && beside?.kind ? garmentNamed(user, beside) : undefined;
  const shown = other ?? garmentsShown(turn)[0];
  const isSame = saysNothing(now) && !mentions(text, ['closet', 'wardrobe', 'clothes', 'stuff', 'everything']);
  if (isSame && lastShown(before) === 'looks') return seeingOwnOutfits(turn);
  const isOne = !now.wanted.kind && mentions(text, ['one', 'ones']); // "in brown"
  const kind = isSame || isOne ? (wish.wanted.kind ?? (shown && [shown.cut.split('/')[0]])) : undefined;
  const isNegated = mentions(text, ['do i not', 'dont i', 'didnt i', 'have i not']); // "do I not own boots?"
  const refused = isNegated ? now.unwanted[0] : undefined;
  const wanted: Traits = { ...refused, ...(kind && { kind }), ...(other ? asked : now.wanted) };
  const isAll = Object.keys(wanted).length === 0;
  if (isAll && (now.occasion ?? now.formality)) return seeingOwnOutfits({ ...turn, wish: { ...wish, wanted: {} } });
  const company = !kind && mentions(text, ['go', 'match', 'work', 'fit', 'with it', 'with that']) ? shown : undefined;
  const garments = ownWith(user, wanted).filter(
    (own) =>
      (refused || isWelcome(own, now)) &&
      (!now.season || isInSeason(own, now.season)) &&
      (!company || goTogether(own, company)),
  );
  const found = mentions(text, ['how many']) ? 'counted' : 'found';
  return {
    lines: chat.own[garments.length ? found : company ? 'unmatched' : 'none'],
    facts: { wish: [describe({ ...noWish, wanted })], count: [`${garments.length}`] },
    wish,
    garmentIds: garments.map(({ image_id }) => image_id),
  };
};

/** "I have a green skirt." */
export const telling: Way = ({ user, now, wish }) => {
  const named = { ...now.wanted, kind: now.wanted.kind ?? wish.wanted.kind }; // "I have black ones"
  const garment = garmentNamed(user, named);
  if (!garment) return { lines: toMeaning('remark') };
  return {
    lines: chat.own.told,
    facts: { tip: [thingNamed(named).tip ?? ''] },
    garment,
    wish: { ...wish, wanted: { kind: named.kind } },
  };
};
