import type { Garment } from '../../content/catalog';
import chat from '../../content/chat.json';
import closetWords from '../../content/closetWords.json';
import { wardrobeOf } from '../../items/closet';
import { comparing } from './comparing';
import { preferably } from './offers';
import { companyOf, judgingOwn } from './ownFor';
import { thingNamed } from './pairing';
import { garmentNamed, ownWith } from './picks';
import { mentions, startsWith } from './plainText';
import { readWish } from './readWish';
import { nameOf, namesOfAll, toMeaning } from './script';
import { keeping } from './sorting';
import { garmentForOutfit, garmentsShown, lastShown, type Way } from './turn';
import { isSamePlace } from './wearable';
import { describe, isEmpty, isWelcome, noWish, saysNothing, type Traits, type Wish } from './wish';

/** The user's own clothes. */

/** Outfits from their own closet, for what they want, or around what the talk is about: "what can I wear with it?" */
export const seeingOwnOutfits: Way = (turn) => {
  const { user, text, now, wish } = turn;
  const { most, isCheap, ...lasting } = wish;
  const garment = !now.wanted.kind && mentions(text, closetWords.with_it) ? garmentForOutfit(turn) : undefined;
  const described = describe({ ...lasting, unwanted: now.unwanted }, 'outfits');
  const asked = described === 'outfits' ? 'three outfits' : described;
  const own = wardrobeOf(user).length ? asked : undefined;
  const lines = toMeaning('my outfits');
  if (!garment || !own) return { lines, facts: { wish: [described], own: own ? [own] : undefined }, wish: lasting };
  return {
    lines: lines.map((line) => ({ ...line, shows: { looks: 3, pick: 'wardrobe_with_item' } })),
    facts: { own: [`three outfits around the ${nameOf(garment)}`] },
    wish: { ...lasting, wanted: {} },
    garment,
  };
};

const joint = / (?:with|over|under|to) /;

/** "Do I have a white shirt?", or "anything I own that would go with it?" */
export const owning: Way = (turn) => {
  const { user, now, wish, before } = turn;
  // "I've got a blue blazer, what goes with it?" asks what goes with a blue blazer
  const text = turn.text.replace(/ (?:ive got|i have|i own|i bought) ([^,]+) , (.* with )(?:it|them|that) /, ' $2$1 ');
  const [asked, named = {}] = text.split(joint).map((part) => readWish(part).wanted);
  const isBeside = named.kind !== undefined && (asked.kind !== undefined || mentions(text, closetWords.matching));
  const [shown] = garmentsShown(turn);
  const isSame =
    saysNothing(now) && !mentions(text, ['closet', 'wardrobe', 'clothes', 'stuff', 'things', 'everything']);
  if (isSame && lastShown(before) === 'looks') return seeingOwnOutfits(turn);
  const isOne = !now.wanted.kind && mentions(text, ['one', 'ones']); // "in brown"
  const kind = isSame || isOne ? (wish.wanted.kind ?? (shown && [shown.cut.split('/')[0]])) : undefined;
  const isNegated = mentions(text, ['do i not', 'dont i', 'didnt i', 'have i not']); // "do I not own boots?"
  const refused = isNegated ? now.unwanted[0] : undefined;
  const wanted: Traits = { ...refused, ...(kind && { kind }), ...(isBeside ? asked : now.wanted) };
  const own = ownWith(user, wanted).filter((garment) => refused ?? isWelcome(garment, now));
  const company = companyOf(turn, isBeside ? named : {}, isEmpty(wanted) ? [] : own);
  if (isEmpty(wanted) && !company && (now.occasion ?? now.formality))
    return seeingOwnOutfits({ ...turn, wish: { ...wish, wanted: {} } });

  if (isEmpty(wanted) && company?.garments.length === 1 && mentions(text, ['wear'])) return seeingOwnOutfits(turn);

  const things = describe({ ...noWish, wanted });
  if (!own.length) return { lines: chat.own.none, facts: { wish: [things] }, wish };
  const compared = comparing(turn, own);
  if (compared) return { ...compared, wish };
  const isForIt = mentions(text, closetWords.matching) && wish.occasion;
  if (company ?? now.occasion ?? now.season ?? isForIt) {
    const purpose: Wish = { ...wish, wanted };
    const isElsewhere = (one: Garment) => !company?.garments.some((other) => isSamePlace(one, other));
    return judgingOwn(
      turn,
      preferably(own, isElsewhere, 1),
      { wish: purpose, beside: company?.garments ?? [] },
      company,
    );
  }
  if (mentions(text, ['which of my'])) return keeping(turn);
  const isCounted = mentions(text, ['how many']);
  const isAsked = startsWith(text, closetWords.whether);
  return {
    lines: chat.own[own.length > 3 ? (isCounted ? 'counted' : 'found') : isAsked ? 'yes' : 'few'],
    facts: { wish: [things], count: [`${own.length}`], all: [namesOfAll(own)] },
    wish,
    garmentIds: own.map(({ image_id }) => image_id),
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
