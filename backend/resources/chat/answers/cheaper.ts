import { type CatalogItem, catalogItem } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { fulfills, offeredTo } from '../clothes/offers';
import { itemLines, withText } from '../script';
import { inSight, newestPictures } from '../shown';
import type { Reply, Turn } from '../turn';
import { has, type Wish } from '../wish/wish';

const step = (price: number) => (price > 60 ? 10 : 5);
/** A round sum that is less than each of the prices. */
function below(items: readonly CatalogItem[]) {
  const least = Math.min(...items.map(({ price }) => price));
  return step(least) * (Math.ceil(least / step(least)) - 1);
}

/**
 * "Anything cheaper?", of several things on show: for less than all in view. The look gives way to the price, unless there
 * are cheap things with that look. Undefined if the line isn't about these.
 */
export function showCheaper({ user, now, before }: Turn, wish: Wish): Reply | undefined {
  const { kind } = now.wanted;
  const onShow = newestPictures(before)?.itemIds?.flatMap((id) => catalogItem(id) ?? []) ?? [];
  if (!now.isCheap || now.most || !onShow.some((item) => has(item, { kind: kind ?? [item.cut] }))) return undefined;
  const limit = below(onShow.slice(0, inSight));
  const atAnyPrice = { ...wish, least: undefined, most: undefined };
  const ofKind = offeredTo(user).filter((item) =>
    fulfills(item, { ...atAnyPrice, wanted: { kind: wish.wanted.kind } }),
  );
  const alike = ofKind.filter((item) => fulfills(item, atAnyPrice));
  const isCheap = alike.some(({ priceTier }) => priceTier === 0);
  const isFound = (isCheap ? alike : ofKind).some(({ price }) => price <= limit);
  if (isFound) return { lines: itemLines, wish, most: limit };
  return { lines: isCheap ? withText(itemLines, chat.wishes.cheapest) : itemLines, wish };
}
