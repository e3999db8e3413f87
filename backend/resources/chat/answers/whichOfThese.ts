import { type Garment, materialOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { fulfills, isAffordable, offeredTo } from '../clothes/offers';
import type { AnyGarment } from '../clothes/picks';
import { listed, namesOfAll, withOffer } from '../script';
import { pricesIn } from '../text/money';
import type { Reply, Turn } from '../turn';
import { describe, has, isEmpty, noWish, type Traits, type Wish } from '../wish/wish';
import { questionIn } from './askedAbout';
import { idsOf } from './comparisons';

/** Which of the things on show are what the user asks about: of wool, under 100, with long sleeves. */

/** What can be asked for like a material, but is a matter of more or less. */
const qualities = ['easy-care', 'rainproof', 'vegan'];

const materialsOf = (garments: readonly Garment[]) => [
  ...new Set(garments.flatMap((garment) => materialOf(garment) ?? [])),
];

/** "Leather or suede?", "what are they made of?" */
export function tellMaterials(garments: readonly AnyGarment[]): Reply | undefined {
  const materials = materialsOf(garments);
  const ofEach = materials.map((material) => ({
    material,
    garments: garments.filter((garment) => materialOf(garment) === material),
  }));
  if (!materials.length) return undefined;
  if (materials.length === 1)
    return { lines: chat.details[garments.length > 1 ? 'all_made_of' : 'made_of'], facts: { material: materials } };
  const areFew = garments.length < 5;
  const parts = ofEach.map(({ material, garments: made }) =>
    areFew ? `${material} for ${namesOfAll(made)}` : `${made.length} in ${material}`,
  );
  return { lines: chat.details.materials, facts: { parts: [listed(parts)] } };
}

/** Tells which of the things are what the user asks about: "which of these are wool?", "any under 100?" */
function tellWhich(garments: readonly AnyGarment[], right: readonly AnyGarment[]): Reply {
  if (right.length === garments.length) return { lines: chat.details.all };
  const facts = { count: [`${right.length}`], all: [`${garments.length}`], names: [namesOfAll(right)] };
  return { lines: chat.details[right.length > 3 ? 'many' : 'some'], facts, ...idsOf(...right) };
}

/** None of the things on show is right. Others may be. */
function offerOthers({ user, kept }: Turn, garments: readonly AnyGarment[], now: Partial<Wish>): Reply {
  const offer = { ...kept, ...now };
  const isSold = offeredTo(user).some((item) => fulfills(item, offer));
  const facts = { things: [describe({ ...noWish, ...now })], material: [listed(materialsOf(garments), 'or')] };
  const text = chat.details[now.wanted?.material ? 'made_otherwise' : 'none'];
  return isSold
    ? { lines: withOffer({ text, offer: 'clothes' }), facts, offer }
    : { lines: chat.details.none_sold, facts };
}

/** "Is that wool?", "which ones are knitted?", "are any of them under 100?" */
export function tellTraits(turn: Turn, garments: readonly AnyGarment[], asked: Traits): Reply | undefined {
  const { least, most } = pricesIn(questionIn(turn.typed));
  const prices = { least, most };
  const isOfQuality = asked.material?.some((material) => qualities.includes(material));
  if (isOfQuality || (isEmpty(asked) && !prices.most)) return undefined;
  const areSeveral = garments.length > 1;
  const right = garments.filter(
    (garment) => has(garment, asked) && (!prices.most || ('price' in garment && isAffordable(garment, prices))),
  );
  if (areSeveral && right.length) return tellWhich(garments, right);
  // what nobody tells of a thing can be there all the same
  if (!(asked.material ?? prices.most)) return undefined;
  if (areSeveral) return offerOthers(turn, garments, { ...prices, wanted: { ...turn.kept.wanted, ...asked } });
  const way = right.length ? 'yes' : 'no';
  return { lines: chat.details[way], facts: { material: materialsOf(garments) } };
}

/** Nobody has told the material of what was only seen in a photo. */
export const guessMaterial = (garments: readonly AnyGarment[]): Reply => ({
  lines: chat.details.guessed,
  facts: { material: [listed(materialsOf(garments), 'or')] },
});
