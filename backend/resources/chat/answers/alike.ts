import type { CatalogItem } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { garmentsPointedOut } from '../chosen';
import { preferably } from '../clothes/offers';
import { itemsLike } from '../clothes/picks';
import { roles } from '../messages';
import { nameOf } from '../script';
import { garmentsOf, inSight, newestPictures, recent } from '../shown';
import type { Reply, Turn } from '../turn';
import { has, isWelcome } from '../wish/wish';

/** "The cognac one is pretty, but too much. Anything like it?" */

const sums = /\d{2,}/g;

/** The one thing that costs too much: "279 for a sweater", "the cognac one", or what was asked about last. */
function garmentTooDear(turn: Turn): CatalogItem | undefined {
  const { user, text, now, before } = turn;
  const sold = before.slice(0, recent).flatMap((message) => garmentsOf(user, message).filter((one) => 'price' in one));
  const named = [...text.matchAll(sums)].map(([sum]) => Number(sum));
  const last = before.find(({ role }) => role === roles.user);
  const pointedOut = garmentsPointedOut(turn).filter((one) => 'price' in one);
  const asked = garmentsOf(user, { aboutItem: last?.aboutItem }).filter((one) => 'price' in one);
  const [garment, ...others] =
    [sold.filter(({ price }) => named.includes(price)).slice(0, 1), pointedOut, asked].find(({ length }) => length) ??
    [];
  const { kind } = now.wanted;
  return others.length || (garment && kind && !has(garment, { kind })) ? undefined : garment;
}

/** Things much like one that costs too much, for less. Undefined if it's about no single thing, or nothing costs less. */
export function showAlike(turn: Turn): Reply | undefined {
  const { user, now, kept, wish } = turn;
  const garment = now.most !== undefined || now.isCheap ? garmentTooDear(turn) : undefined;
  if (!garment) return undefined;
  // "355 for a bag?" names its price, no limit
  const most = Math.min(now.most ?? Infinity, garment.price - 1);
  const seen = newestPictures(turn.before)?.itemIds?.slice(0, inSight) ?? [];
  const [family] = garment.cut.split('/'); // a cap is no cheaper scarf
  const alike = itemsLike(user, garment, 'similar', { seen: new Set() }).filter(
    (item) =>
      item.price <= most && item.cut.startsWith(`${family}/`) && isWelcome(item, kept) && !seen.includes(item.id),
  );
  if (!alike.length) return undefined;
  const items = preferably(alike, (item) => has(item, wish.wanted), 1); // "in my colors"
  const wanted = kept.wanted.kind && has(garment, kept.wanted) ? kept.wanted : { kind: [family] };
  return {
    lines: [{ text: chat.wishes.alike }],
    facts: { item: [nameOf(garment)] },
    itemIds: items.slice(0, 12).map(({ id }) => id),
    wish: { ...kept, wanted, most: now.most ?? kept.most, isCheap: now.isCheap },
  };
}
