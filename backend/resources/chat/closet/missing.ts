import type { CatalogItem } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import type { Look } from '../../looks/look';
import { offeredTo } from '../clothes/offers';
import { ownWith } from '../clothes/picks';
import { itemLines, listed, nameOf, withText } from '../script';
import { garmentsIn, outfitsShown } from '../shown';
import type { Reply, Turn } from '../turn';
import { has, isWelcome, type Traits } from '../wish/wish';

/** What goes with everything, the most useful first. */
const basics: Record<string, { name: string; wanted: Traits }[]> = closetWords.basics;
const named = 3;

/** What an outfit can't do without. */
const needed: Traits = { kind: ['top', 'bottoms', 'dress', 'outerwear', 'shoes'] };

export function toBuy(items: readonly CatalogItem[]): Reply {
  const sum = items.reduce((total, { price }) => total + price, 0);
  const facts = { bought: [listed(items.map(nameOf))], sum: [`${sum}`] };
  return { lines: chat.wishes[sum ? 'to_buy' : 'nothing_to_buy'], facts };
}

/** "What's the minimum I need for that?": what the cheapest of the outfits shown needs from the shops. */
export function tellWhatToBuy({ user, before, kept }: Turn): Reply | undefined {
  const boughtFor = ({ look_id }: Look) =>
    garmentsIn(user, [{ lookIds: [look_id] }]).flatMap((garment) =>
      'id' in garment && has(garment, needed) ? garment : [],
    );
  const sumOf = (items: readonly CatalogItem[]) => items.reduce((sum, { price }) => sum + price, 0);
  const looks = kept.occasion ? outfitsShown(user, before) : [];
  const [look] = [...looks].sort((a, b) => sumOf(boughtFor(a)) - sumOf(boughtFor(b)));
  if (!look) return undefined;
  return { ...toBuy(boughtFor(look)), lookIds: [look.look_id] };
}

/** "What am I missing?": the first basics that aren't in the user's closet. Undefined if it's empty or has them all. */
export function suggestBasics({ user, kept, wish }: Turn, most = named): Reply | undefined {
  if (!ownWith(user, {}).length) return undefined;
  const isSold = ({ wanted }: (typeof basics)[string][number]) =>
    offeredTo(user).some((item) => has(item, wanted) && isWelcome(item, { ...kept, occasion: undefined, wanted }));
  const missing = basics[user.profile.gender]
    .filter((basic) => !ownWith(user, basic.wanted).length && isSold(basic))
    .slice(0, most);
  if (!missing.length) return undefined;
  const kind = missing.flatMap(({ wanted }) => wanted.kind ?? []);
  return {
    lines: withText(itemLines, chat.own.lacks),
    facts: { missing: [listed(missing.map(({ name }) => name))] },
    wish: { unwanted: kept.unwanted, most: wish.most, isCheap: wish.isCheap, wanted: { kind } },
  };
}
