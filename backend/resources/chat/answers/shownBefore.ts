import { catalogItem, materialOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { type Look, looksOf } from '../../looks/look';
import { sumOf } from '../clothes/outfitPrices';
import { inDialogue, listed, nameOf, toMeaning } from '../script';
import { garmentSeen, garmentsShown, lastOffer, newestPictures, outfitsShown, placeIn } from '../shown';
import { phrasesIn } from '../text/phrases';
import { mentions, plain } from '../text/plainText';
import { type Reply, type Responder, saidBefore, type Turn } from '../turn';
import { describe, has, isEmpty, isTrait, noWish } from '../wish/wish';
import { compare, idsOf } from './comparisons';
import { changeShown, showItems, showOthers, showOutfits } from './wanted';

/** What the user has just seen or been offered. */

function garmentChosen(turn: Turn) {
  const place = placeIn(turn.text);
  const { wanted } = turn.now;
  if (place !== undefined) return garmentsShown(turn, 2).at(place);
  return isEmpty(wanted) ? undefined : garmentSeen(turn, wanted);
}

/** "The first", or the newest one with such a thing: "I'll go with the chinos". */
function lookChosen({ user, text, now, before }: Turn) {
  const place = placeIn(text);
  const shown = outfitsShown(user, before);
  if (place !== undefined || !now.wanted.kind) return shown.at(place ?? 0);
  const seen = before.flatMap(({ lookIds = [] }) => lookIds);
  const isMeant = ({ look_id, items }: Look) => seen.includes(look_id) && items.some((item) => has(item, now.wanted));
  const isAgain = mentions(text, ['again', 'outfit', 'look']);
  return isAgain || shown.length ? (shown.find(isMeant) ?? looksOf(user).find(isMeant)) : undefined;
}

/** "The second one", or "the blue one". */
export const takeOne: Responder = (turn) => {
  if (!turn.now.unwanted.length && mentions(turn.text, ['dont like', 'not like', 'hate'])) return showOthers(turn);
  const look = lookChosen(turn);
  const { wanted, unwanted } = turn.now;
  // "the first one, but with flat shoes"
  if (look && (unwanted.length || (placeIn(turn.text) !== undefined && wanted.kind))) return changeShown(turn);
  if (look) return { lines: [{ text: chat.wishes.chosen_outfit }], lookIds: [look.look_id] };
  const item = garmentChosen(turn);
  if (!item) return isEmpty(turn.now.wanted) ? { lines: toMeaning('praise') } : changeShown(turn);
  return {
    lines: chat.chosen,
    facts: { item: [nameOf(item)] },
    ...idsOf(item),
  };
};

/** "What shoes are those?", about outfits that they see. */
function thingAskedFor(turn: Turn): Reply | undefined {
  const { wanted } = turn.now;
  const piece = wanted.kind && lookChosen(turn)?.items.find((item) => has(item, wanted));
  if (!piece) return undefined;
  const item = catalogItem(piece.clothingItemId ?? 0);
  const wish = { ...turn.kept, wanted: { kind: wanted.kind }, most: undefined }; // "do they come in black?"
  return item
    ? { wish, lines: chat.price.named, facts: { item: [nameOf(item)], price: [`${item.price}`] }, itemIds: [item.id] }
    : { wish, lines: chat.chosen, facts: { item: [nameOf(piece)] }, garmentIds: [piece.imageId!] };
}

/** "How much is the first?" */
export const tellPrice: Responder = (turn) => {
  const compared = compare(turn);
  if (compared) return compared;
  const thing = thingAskedFor(turn);
  if (thing) return thing.garmentIds ? { ...thing, lines: chat.price.own } : thing;
  const sums = outfitsShown(turn.user, turn.before).map(({ items }) => `$${sumOf(items)}`);
  if (sums.length > 1 && placeIn(turn.text) === undefined && !turn.now.wanted.kind)
    return { lines: chat.price.outfits, facts: { prices: [listed(sums)] } };
  const sum = sumOf(lookChosen(turn)?.items ?? []);
  if (sum) return { lines: chat.price.outfit, facts: { price: [`${sum}`] } };
  const pointedAt = garmentChosen(turn);
  const items = (pointedAt ? [pointedAt] : garmentsShown(turn)).filter((item) => 'price' in item);
  if (!items.length) return { lines: toMeaning('price') };
  const prices = items.map(({ price }) => price);
  return {
    garment: pointedAt,
    lines: chat.price[items.length > 1 ? 'several' : 'one'],
    facts: {
      item: [nameOf(items[0])],
      price: [`${prices[0]}`],
      least: [`${Math.min(...prices)}`],
      most: [`${Math.max(...prices)}`],
    },
  };
};

/** "Is it real leather?" */
export const tellMaterial: Responder = (turn) => {
  const thing = mentions(turn.text, ['what', 'which']) && thingAskedFor(turn);
  if (thing) return thing;
  const item = garmentsShown(turn).at(placeIn(turn.text) ?? 0);
  const material = item && materialOf(item);
  const isAsked = turn.now.wanted.material || mentions(turn.text, ['made of', 'material', 'fabric']);
  if (!material || !isAsked) return { lines: toMeaning('details') };
  return { lines: chat.details, facts: { item: [nameOf(item)], material: [material] }, garment: item };
};

/** "What did I say about heels?" quotes it, "where were we?" shows the last things again. */
export const recall: Responder = (turn) => {
  const { text, now, kept, before } = turn;
  const isAgain = now.wanted.kind !== undefined && mentions(text, ['again', 'back']);
  const look = isAgain && lookChosen(turn);
  if (look) return { lines: chat.memory.again, facts: { wish: [describe(now, 'outfits')] }, lookIds: [look.look_id] };
  const isSuch = (id: number) => has(catalogItem(id)!, now.wanted);
  const shown = isAgain && before.find(({ itemIds }) => itemIds?.some(isSuch));
  if (shown) {
    const facts = { wish: [describe({ ...noWish, wanted: now.wanted })] };
    return { lines: chat.memory.again, facts, itemIds: shown.itemIds, wish: { ...kept, wanted: now.wanted } };
  }
  const named = phrasesIn(text).flatMap(({ phrase, signs }) =>
    signs.some(([field]) => isTrait(field) || field === 'occasion') ? phrase : [],
  );
  const said = saidBefore(before);
  const isFirst = !named.length && mentions(text, ['first']);
  const quoted = isFirst ? said.at(-1) : said.find((text) => mentions(plain(text), named));
  if (quoted) return { lines: chat.memory.quote, facts: { quote: [quoted] } };
  const { itemIds, lookIds, garmentIds } = newestPictures(before) ?? {};
  if (!itemIds && !lookIds && !garmentIds) return { lines: toMeaning('memory') };
  const wish = describe({ ...kept, unwanted: [] }, lookIds ? 'outfits' : 'clothes');
  return { lines: chat.memory.again, facts: { wish: [wish] }, itemIds, lookIds, garmentIds };
};

/** "Yes" takes up the last offer. */
export const takeUpOffer: Responder = (turn) => {
  const { text, kept, before } = turn;
  const isOpen = before[0] && !before[0].itemIds && !before[0].lookIds;
  const offer = isOpen ? lastOffer(before) : undefined;
  const lines = offer && inDialogue(offer.dialogue_sequence, offer.option_code);
  if (lines) return { lines };
  if (!mentions(text, ['show', 'see'])) return { lines: toMeaning('yes') };
  return isEmpty(kept.wanted) ? showOutfits(turn) : showItems(turn);
};
