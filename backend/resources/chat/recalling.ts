import { catalogItem, materialOf } from '../../content/catalog';
import chat from '../../content/chat.json';
import { looksOf } from '../looks/look';
import { roles } from './messages';
import { mentions, plain } from './plainText';
import { phrasesIn } from './readWish';
import { inDialogue, nameOf, toMeaning } from './script';
import { garmentSeen, garmentsShown, lastOffer, newestPictures, placeIn, type Turn, type Way } from './turn';
import { describe, isEmpty } from './wish';
import { changing, seeingItems, seeingOutfits } from './wishing';

/** What the user has just seen or been offered. */

function garmentPointedAt(turn: Turn) {
  const place = placeIn(turn.text);
  const { wanted } = turn.now;
  if (place !== undefined) return garmentsShown(turn, 2).at(place);
  return isEmpty(wanted) ? undefined : garmentSeen(turn, wanted);
}

const lookPointedAt = ({ text, before }: Turn) => newestPictures(before)?.lookIds?.at(placeIn(text) ?? 0);

/** "The second one", or "the blue one". */
export const pointing: Way = (turn) => {
  const look = lookPointedAt(turn);
  if (look) return { lines: [{ text: chat.wishes.chosen_outfit }], lookIds: [look] };
  const item = garmentPointedAt(turn);
  if (!item) return isEmpty(turn.now.wanted) ? { lines: toMeaning('praise') } : changing(turn);
  return {
    lines: chat.chosen,
    facts: { item: [nameOf(item)] },
    ...('image_id' in item ? { garmentIds: [item.image_id] } : { itemIds: [item.id] }),
  };
};

/** "How much is the first?" */
export const pricing: Way = (turn) => {
  const look = lookPointedAt(turn);
  const worn = looksOf(turn.user).find(({ look_id }) => look_id === look)?.items ?? [];
  const sum = worn.reduce((all, { clothingItemId = 0 }) => all + (catalogItem(clothingItemId)?.price ?? 0), 0);
  if (sum) return { lines: chat.price.outfit, facts: { price: [`${sum}`] } };
  const pointedAt = garmentPointedAt(turn);
  const items = (pointedAt ? [pointedAt] : garmentsShown(turn)).filter((item) => 'price' in item);
  if (!items.length) return { lines: toMeaning('price') };
  const prices = items.map(({ price }) => price);
  return {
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
export const detailing: Way = (turn) => {
  const item = garmentsShown(turn).at(placeIn(turn.text) ?? 0);
  const material = item && materialOf(item);
  const isAsked = turn.now.wanted.material || mentions(turn.text, ['made of', 'material', 'fabric']);
  if (!material || !isAsked) return { lines: toMeaning('details') };
  return { lines: chat.details, facts: { item: [nameOf(item)], material: [material] } };
};

/** "What did I say about heels?" quotes it, "where were we?" shows the last things again. */
export const remembering: Way = ({ text, kept, before }) => {
  const named = phrasesIn(text).flatMap(({ phrase, signs }) => (signs.length ? phrase : []));
  const said = before.filter(({ role }) => role === roles.user);
  const isFirst = !named.length && mentions(text, ['first']);
  const quoted = isFirst ? said.at(-1) : said.find((message) => mentions(plain(message.text ?? ''), named));
  if (quoted?.text) return { lines: chat.memory.quote, facts: { quote: [quoted.text] } };
  const { itemIds, lookIds, garmentIds } = newestPictures(before) ?? {};
  if (!itemIds && !lookIds && !garmentIds) return { lines: toMeaning('memory') };
  const wish = describe({ ...kept, unwanted: [] }, lookIds ? 'outfits' : 'clothes');
  return { lines: chat.memory.again, facts: { wish: [wish] }, itemIds, lookIds, garmentIds };
};

/** "Yes" takes up the last offer. */
export const agreeing: Way = (turn) => {
  const { text, kept, before } = turn;
  const isOpen = before[0] && !before[0].itemIds && !before[0].lookIds;
  const offer = isOpen ? lastOffer(before) : undefined;
  const lines = offer && inDialogue(offer.dialogue_sequence, offer.option_code);
  if (lines) return { lines };
  if (!mentions(text, ['show', 'see'])) return { lines: toMeaning('yes') };
  return isEmpty(kept.wanted) ? seeingOutfits(turn) : seeingItems(turn);
};
