import chat from '../../../content/chat.json';
import type { Look } from '../../looks/look';
import { garmentsForOutfit } from '../chosen';
import { showOwnOutfits } from '../closet/ownClothes';
import { areInOnePlace } from '../clothes/harmony';
import { sumOf } from '../clothes/outfitPrices';
import type { AnyGarment } from '../clothes/picks';
import { thingWith } from '../clothes/things';
import { nameMeant, placeIn } from '../pointedAt';
import { listed, outfitLines, withText } from '../script';
import { areOwnShown, chosenSoFar, garmentsOfThing, outfitsShown } from '../shown';
import type { Reply, Turn } from '../turn';
import { goOn } from '../wish/keeping';
import { has, isEmpty, nameTraits, type Traits, type Wish, withoutRefused } from '../wish/wish';
import { outfitsWith, wantedWith } from './showOutfits';

/** Changes the outfits that the user sees. */

const areIn = (look: Look, traits: Traits) => look.items.some((item) => has(item, traits));

/** Other outfits for the changed wish, cheaper than those before if that's asked for. */
function showAnew(turn: Turn, wish: Wish): Reply {
  const { user, now, before } = turn;
  const sums = outfitsShown(user, before).map(({ items }) => sumOf(items));
  const isCheaper = now.isCheap && !now.most && sums.length > 0;
  const chosen = chosenSoFar(turn);
  const cost = chosen.reduce((sum, garment) => sum + ('price' in garment ? garment.price : 0), 0);
  const garments = cost > (now.most ?? Infinity) ? [] : chosen; // what is too expensive is chosen anew
  return {
    ...outfitsWith(turn, garments, wish),
    wantsOthers: true,
    most: isCheaper ? 10 * Math.ceil(Math.min(...sums) / 12) : undefined,
  };
}

/** What everybody has to wear: who refuses these shoes gets others. */
const needed = ['top', 'bottoms', 'shoes'];

/** "Other shoes" or "not that top", of outfits that all have one. But "the brown loafers" are those. */
function toExchange({ now }: Turn, looks: readonly Look[], isKnown: boolean): Traits | undefined {
  const refused = now.unwanted.find(({ kind, ...traits }) => isEmpty(traits) && needed.includes(`${kind}`));
  const isInAll = looks.length > 0 && looks.every((look) => areIn(look, now.wanted));
  return refused ?? (now.wanted.kind && isInAll && !isKnown ? now.wanted : undefined);
}

/** Boots go with the skirt wanted before, but trousers take its place. */
function wantedTogether({ kind: before = [], ...others }: Traits, now: Traits): Traits {
  if (!now.kind || !isEmpty(others)) return now;
  const kept = before.filter((name) => !areInOnePlace(thingWith({ kind: [name] }), thingWith({ kind: now.kind })));
  return { ...now, kind: [...kept, ...now.kind] };
}

/** "With other shoes and without jackets" */
function nameChange(turn: Turn, garments: readonly AnyGarment[], { wanted, unwanted }: Wish, another?: Traits) {
  const refused = new Set(unwanted.map((traits) => nameTraits(traits, 'things')));
  const changes = [
    another && `with other ${nameTraits(another, 'things')}`,
    garments.length && `with ${listed(garments.map((garment) => `the ${nameMeant(turn, garment)}`))}`,
    !isEmpty(wanted) && `with ${nameTraits(wanted, 'things')}`,
    refused.size && `without ${[...refused].join(' or ')}`,
  ];
  return changes.filter(Boolean).join(' and ');
}

/** Changes the outfits that the user sees, or the one that the user points at. */
export function changeOutfits(turn: Turn): Reply {
  const { user, text, now, kept, before } = turn;
  const seen = outfitsShown(user, before);
  const pointedAt = seen.at(placeIn(text) ?? seen.length);
  const looks = pointedAt ? [pointedAt] : seen;

  // "with the coat", which they have seen; but "the bag, in gold" is another one
  const named = garmentsForOutfit(turn).filter((garment) => has(garment, now.wanted));
  const garments = named.filter((garment) => !looks.every((look) => garmentsOfThing(user, look).includes(garment)));
  const another = toExchange(turn, looks, named.length > 0);
  const wanted = now.wanted === another ? {} : wantedWith(turn, named);
  const refused = now.unwanted.filter((traits) => traits !== another);
  const news = { ...now, wanted, unwanted: refused };
  const wish = {
    ...goOn({ ...kept, wanted: {} }, news),
    wanted: isEmpty(wanted) ? refused.reduce(withoutRefused, kept.wanted) : wantedTogether(kept.wanted, wanted),
  };
  const own = areOwnShown(user, before) ? showOwnOutfits({ ...turn, now: news, wish }) : undefined;

  const isRefusedWorn = looks.some((look) => refused.some((traits) => areIn(look, traits)));
  const isOfThings = pointedAt ?? another ?? wanted.kind ?? (garments.length > 0 || (!now.isCheap && isRefusedWorn));
  if (!looks.length || !isOfThings) return own ? { ...own, wantsOthers: true, garments } : showAnew(turn, wish);
  return {
    wish,
    ...own,
    lines: withText(own?.lines ?? outfitLines, chat.wishes.changed),
    facts: { ...own?.facts, change: [nameChange(turn, garments, news, another)] },
    change: { lookIds: looks.map(({ look_id }) => look_id), another, refused },
    garments,
  };
}
