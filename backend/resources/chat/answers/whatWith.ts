import { type Garment, roleOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { findOwn, ownToStyle, showOwnAround } from '../closet/ownClothes';
import { completeOutfit, ownBeside } from '../closet/ownMatches';
import { colorsWith } from '../clothes/harmony';
import { bestOf } from '../clothes/offers';
import { garmentNamed, ownWith } from '../clothes/picks';
import { fromHeadToToe } from '../clothes/suitability';
import { thingNamed, thingOf } from '../clothes/things';
import { inDialogue, namesOfAll, withText } from '../script';
import { areOwnShown, garmentMeant, garmentSeen, isPointing, nameMeant } from '../shown';
import { mentions } from '../text/plainText';
import { readWish } from '../text/readWish';
import type { Reply, Responder, Turn } from '../turn';
import { clothes, has, nameTraits, type Traits } from '../wish/wish';
import { showItems } from './wanted';

/** What is worn with a garment, and in which colors. */

/** "What color shirt with it?" gets colors, and shirts in them. */
export function suggestColors(
  turn: Turn,
  { kind }: Traits,
  named: Traits,
  garment: Reply['garment'],
): Reply | undefined {
  const other = named.kind || named.color ? thingNamed(named) : garment && thingOf(garment);
  const isSold = kind && bestOf(turn.user, { kind });
  if (kind && !isSold) return undefined;
  const colors = colorsWith(turn.user, other?.color ?? garment?.color, { ...turn.wish, wanted: kind ? { kind } : {} });
  if (!colors.length) return undefined;
  const text = chat.choice[other ? 'colors' : 'own_colors'];
  const facts = { colors: [colors.join(', ').replace(/, (?=[^,]*$)/, ' or ')], other: [other?.name ?? ''] };
  const wish = { ...turn.wish, wanted: { kind, color: colors } };
  if (!isSold || !garment) return { lines: [{ text }], facts, wish: kind ? wish : turn.kept };
  return { lines: withText(inDialogue('item_advice', 'goes_with')!, text), facts, garment, company: wish.wanted, wish };
}

/** "What shoes" of "what shoes go with that?", and "a shirt" of "a shirt to go with them". */
const wanting =
  / (?:what|which)((?: (?!with |to |for |under |over )[^\s,]+){1,3})|(?:^| ,| me| an?| some| any| two| three)((?: [^\s,]+){1,3}?) (?:(?:to|that|which) (?:go|wear|match)|for (?:the|my|this|that) )/;

/** "What do I wear on top?": over trousers it's a top, over a dress or a blouse something warmer. */
function layerIn(text: string, worn?: Garment): string[] | undefined {
  if (/ (?:under|underneath|below) /.test(text)) return worn && roleOf(worn) === 'bottom' ? undefined : ['top'];
  if (!/ (?:on top|over (?:it|that|this|an?|my|the)|up top) /.test(text)) return undefined;
  if (!worn || roleOf(worn) !== 'bottom') return ['outerwear'];
  return mentions(text, closetWords.cold) ? ['sweater', 'blazer'] : ['top'];
}

const layers = / (?:on top|up top|underneath) /;

/** "What shoes with that?", or "how do I style a pleated skirt?" */
export const suggestCompany: Responder = (turn) => {
  const { user, text, now, wish } = turn;
  const styled = ownToStyle(turn);
  if (styled) return showOwnAround(turn, styled);
  const [, questioned, wished = ''] = wanting.exec(text) ?? [];
  const words = questioned ?? wished;
  // "and a scarf? Which color?", "and on my feet?"
  const isAskedLast = / , (?:and )?(?:what|which) color ,? ?$|^ (?:and )?(?:on|for) my /.test(text);
  const named = isAskedLast ? now.wanted : readWish(words).wanted;
  const rest = text.replace(layers, ' ').replace(named.kind ? words : '', '');
  const other = isAskedLast ? {} : readWish(rest).wanted;
  const isGarment = other.kind || !other.color || mentions(text, ['one', 'ones', 'pair']); // "with the blue one"
  const it = !isGarment ? undefined : (garmentNamed(user, other) ?? garmentMeant(turn));
  const layer = layerIn(text, it);
  // nobody wears a coat over shoes
  const meant = layer && it && !has(it, clothes) ? garmentSeen(turn, clothes) : it;
  const asked = named.kind ? named : layer ? { kind: layer } : {};
  // "what color suit?" after blazers isn't what goes with them
  const garment = meant && asked.kind && has(meant, asked) ? undefined : meant;
  // "what could I wear with the first one?", of outfits: what it lacks
  const lacking = !named.kind && !layer && isPointing(text) ? completeOutfit(turn) : undefined;
  if (lacking) return lacking;
  // who sees their own things gets their own to them
  if (named.kind && areOwnShown(user, turn.before) && ownWith(user, named).length)
    return findOwn({ ...turn, text: `${text}with it ` });
  const colors = / (?:what|which) (?:\S+ )?color /.test(text) && suggestColors(turn, asked, other, garment);
  if (colors) return colors;
  // most tips for a garment are about the shoes to it
  const { tip } = thingNamed(!asked.kind || asked.kind.includes('shoes') ? other : asked);
  const isSold = !asked.kind || bestOf(user, { kind: asked.kind });
  if (!garment && asked.kind && isSold) return showItems({ ...turn, wish: { ...wish, wanted: asked } });
  if (!garment || !isSold) return { lines: [{ text: tip ? [tip] : chat.pairs.unknown }] };
  const company = asked.kind && { kind: asked.kind };
  const isOfMine = !company && other.kind !== undefined && mentions(text, ['my']);
  const beside = company || isOfMine ? ownBeside(turn, asked, garment) : [];
  const own = (isOfMine ? fromHeadToToe(beside) : beside).slice(0, 3);
  const said = own.length ? chat.choice.own_first : tip ? [tip] : company && chat.choice.company;
  const besideIt = inDialogue('item_advice', 'goes_with')!;
  const facts = {
    things: [nameTraits(company ?? {}, '')],
    other: [`the ${nameMeant(turn, garment)}`],
    own: [namesOfAll(own)],
    tip: [tip ?? ''],
  };
  const garmentIds = own.length ? own.map(({ image_id }) => image_id) : undefined;
  return {
    lines: said ? withText(besideIt, said) : besideIt,
    facts,
    garment,
    company,
    garmentIds,
    wish: { ...wish, wanted: company ?? {} },
  };
};
