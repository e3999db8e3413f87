import type { Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { wardrobeOf } from '../../../items/closet';
import { compare, idsOf } from '../answers/comparisons';
import { preferably } from '../clothes/offers';
import { garmentNamed, ownWith } from '../clothes/picks';
import { bestFirst, isSamePlace } from '../clothes/suitability';
import { thingNamed } from '../clothes/things';
import { isInTone } from '../clothes/tones';
import { nameOf, namesOfAll, toMeaning } from '../script';
import { garmentForOutfit, garmentMeant, garmentSeen, garmentsShown, isPointing, lastShown, nameMeant } from '../shown';
import { mentions, plain, startsWith } from '../text/plainText';
import { readWish } from '../text/readWish';
import { type Reply, type Responder, saidBefore, type Turn } from '../turn';
import { clothes, describe, has, isEmpty, isWelcome, nameTraits, noWish, saysNothing, type Traits } from '../wish/wish';
import { tellWhatStays } from './declutter';
import { companyOf, suggestOwn } from './ownMatches';

/** The user's own clothes. */

const styling = / how (?:do|can|could|should|would) i (?:wear|style) /;

/** "I never wear my blazer. How can I style it?" */
export function ownToStyle({ user, text, aside }: Turn) {
  const [, mine = ''] = / my ([^,]*)/.exec(`${plain(aside)}${text}`) ?? [];
  const { kind } = styling.test(text) ? readWish(mine).wanted : {};
  return kind && ownWith(user, { kind })[0];
}

/** Outfits from the user's own closet with this garment. */
export const showOwnAround = (turn: Turn, garment: NonNullable<Reply['garment']>): Reply => {
  const { most, isCheap, ...lasting } = turn.wish;
  return {
    lines: toMeaning('my outfits').map((line) => ({ ...line, shows: { looks: 3, pick: 'wardrobe_with_item' } })),
    facts: { own: [`three outfits around the ${nameMeant(turn, garment)}`] },
    wish: { ...lasting, wanted: {} },
    garment,
  };
};

/** Outfits from the user's own closet, for the wish or around a garment: "what can I wear with it?" */
export const showOwnOutfits: Responder = (turn) => {
  const { user, text, now, wish } = turn;
  const { most, isCheap, ...lasting } = wish;
  const garment = !now.wanted.kind && mentions(text, closetWords.with_it) ? garmentForOutfit(turn) : undefined;
  const described = describe({ ...lasting, unwanted: now.unwanted }, 'outfits');
  const asked = described === 'outfits' ? 'three outfits' : described;
  const own = wardrobeOf(user).length ? asked : undefined;
  if (garment && own) return showOwnAround(turn, garment);
  return { lines: toMeaning('my outfits'), facts: { wish: [described], own: own ? [own] : undefined }, wish: lasting };
};

/** "Which of my clothes are colorful?" */
export const findOwnInTone: Responder = ({ user, now, kept }) => {
  const isBright = now.tone === 'bright';
  // few people own neon: whatever isn't muted is colorful
  const isMeant = (garment: Garment) =>
    isBright ? !isInTone(garment, { ...now, tone: 'muted' }) : isInTone(garment, now);
  const own = bestFirst(
    user,
    ownWith(user, {}).filter((garment) => has(garment, clothes) && isMeant(garment)),
  );
  return {
    lines: chat.own[own.length ? 'found' : 'none'],
    facts: { wish: [`${isBright ? 'colorful' : now.tone} things`] },
    garmentIds: own.length ? own.map(({ image_id }) => image_id) : undefined,
    wish: kept,
  };
};

/** Words of a user who asks for anything in the closet, whatever the talk was about. */
const anything = [...closetWords.whole_closet, ...closetWords.with_it, ...closetWords.beside];

const joint = / (?:with|over|under|to) /;

const lastSaid = ({ before }: Turn) => plain(saidBefore(before)[0] ?? '');

/** "A scarf is clever. Do I own one?", or "what top with it? From my own clothes, I mean". */
function withLastQuestion(turn: Turn): Turn {
  const last = lastSaid(turn);
  const { wanted } = readWish(last);
  if (!saysNothing(turn.now) || !wanted.kind || mentions(turn.text, ['else'])) return turn;
  // "I'd like to wear my black jeans, what top?"
  const [, question = ''] = / ((?:what|which) [^,]+)/.exec(last) ?? [];
  const asked = readWish(question).wanted;
  const { kind, color } = readWish(last.replace(question, '')).wanted;
  if (asked.kind && kind)
    return {
      ...turn,
      text: ` ${question} with ${nameTraits({ kind, color }, '')} `,
      now: { ...noWish, wanted: asked },
    };
  return { ...turn, text: `${turn.text}, ${last.trimStart()}`, now: { ...noWish, wanted } };
}

/** What the user asks for, and what it is to go with. */
function askedFor({ now, wish, ...turn }: Turn, text: string): { wanted: Traits; beside: Traits; isRefused: boolean } {
  const [asked, named = {}] = text.split(joint).map((part) => readWish(part).wanted);
  const isBeside = named.kind !== undefined && (asked.kind !== undefined || mentions(text, closetWords.matching));
  const isSame = saysNothing(now) && !mentions(text, anything);
  const isOne = !now.wanted.kind && !isPointing(text) && mentions(text, ['one', 'ones', 'any that', 'any in']); // "in brown"
  const [shown] = garmentsShown({ now, wish, ...turn });
  const kind = isSame || isOne ? (wish.wanted.kind ?? (shown && [shown.cut.split('/')[0]])) : undefined;
  const isRefused = mentions(text, ['do i not', 'dont i', 'didnt i', 'have i not']); // "do I not own boots?"
  const refused = isRefused ? now.unwanted[0] : undefined;
  const wanted = { ...refused, ...(kind && { kind }), ...(isBeside ? asked : now.wanted) };
  return { wanted, beside: isBeside ? named : {}, isRefused };
}

/** "Do I have a white shirt?", or "anything I own that would go with it?" */
export const findOwn: Responder = (asked) => {
  const isWhole = mentions(asked.text, anything);
  const turn = isWhole ? asked : withLastQuestion(asked);
  const { user, now, wish, before } = turn;
  // "I've got a blue blazer, what goes with it?" asks what goes with a blue blazer
  const text = turn.text.replace(/ (?:ive got|i have|i own|i bought) ([^,]+) , (.* with )(?:it|them|that) /, ' $2$1 ');
  const areOutfitsShown = lastShown(before) === 'looks';
  if (saysNothing(now) && areOutfitsShown && !isWhole) return showOwnOutfits(turn);

  const { wanted, beside, isRefused } = askedFor(turn, text);
  const welcome = ownWith(user, wanted).filter((garment) => isRefused || isWelcome(garment, now));
  const own = preferably(welcome, (garment) => isInTone(garment, now), 1); // "something darker"
  const isOfRain = now.isRainy && own.length > 0 && !own.some((garment) => has(garment, { material: ['rainproof'] }));
  if (isOfRain && isEmpty(wanted))
    return {
      lines: chat.own.none,
      facts: { wish: ['rain gear'] },
      wish: { ...wish, wanted: { kind: ['trench'] } },
    };
  const company = companyOf(turn, beside, isEmpty(wanted) ? [] : own);
  const isNicer = / (?:nicer|nicest|prettier|prettiest) /.test(text); // "do I have a nicer top?"
  const compared = own.length ? compare(isNicer ? { ...turn, text: ' dressiest ' } : turn, own) : undefined;
  if (compared) return { ...compared, wish };
  if (isEmpty(wanted)) {
    const isForOutfit = now.occasion ?? now.formality ?? (wish.occasion && !mentions(text, closetWords.listing));
    if (!company && isForOutfit) return showOwnOutfits({ ...turn, wish: { ...wish, wanted: {} } });
    if (company?.garments.length === 1 && mentions(text, ['wear'])) return showOwnOutfits(turn);
  }

  const things = nameTraits(wanted, 'things');
  if (!own.length) return { lines: chat.own.none, facts: { wish: [things] }, wish };
  if (company ?? now.occasion ?? now.season ?? (mentions(text, closetWords.matching) && wish.occasion)) {
    const isElsewhere = (one: Garment) => !company?.garments.some((other) => isSamePlace(one, other));
    // on a trip they wear what they always do
    const occasion = wish.occasion === 'a vacation' ? undefined : wish.occasion;
    const purpose = { wish: { ...wish, occasion, wanted }, beside: company?.garments ?? [] };
    return suggestOwn(turn, preferably(own, isElsewhere, 1), purpose, company);
  }
  const isCounted = mentions(text, ['how many']);
  const isAnyKind = !wanted.kind && !isEmpty(wanted) && own.length > 8 && !isCounted; // "anything in my colors"
  if (isAnyKind) return { ...tellWhatStays(turn), lines: chat.own.plenty };
  if (mentions(text, ['which of my', 'which of mine'])) {
    const [best] = bestFirst(user, own);
    return { lines: [{ text: chat.wishes.chosen }], facts: { item: [nameOf(best)] }, ...idsOf(best), wish };
  }
  const many = isEmpty(wanted) ? 'whole' : isCounted ? 'counted' : 'found';
  const way = own.length > 3 ? many : undefined;
  return {
    lines: chat.own[way ?? (startsWith(text, closetWords.whether) ? 'yes' : 'few')],
    facts: { wish: [things], count: [`${own.length}`], all: [namesOfAll(own)] },
    wish,
    garment: own.length === 1 ? own[0] : undefined,
    garmentIds: own.map(({ image_id }) => image_id),
  };
};

/** "What top goes with it?", or "what do I wear with it?", and then "from my own clothes, I mean". */
export function findOwnInstead(turn: Turn): Reply | undefined {
  const text = lastSaid(turn);
  const asked = withLastQuestion(turn);
  // "I bought a blazer, what do I wear with it?" asks for no blazer
  const [, wanted] = / (?:what|how) (.*) with (?:it|them|that) /.exec(text) ?? [];
  if (asked !== turn && (wanted === undefined || readWish(wanted).wanted.kind)) return findOwn(asked);
  return mentions(text, closetWords.with_it) ? showOwnOutfits({ ...turn, text }) : undefined;
}

/** "That scarf, is it mine?" */
export const tellOwner: Responder = (turn) => {
  const { wanted } = turn.now;
  const garment = isEmpty(wanted) ? garmentMeant(turn) : garmentSeen(turn, wanted);
  const way = garment && 'image_id' in garment ? 'mine' : 'not_mine';
  return garment ? { lines: chat.own[way], facts: { item: [nameOf(garment)] }, ...idsOf(garment) } : findOwn(turn);
};

/** "I have a green skirt." */
export const takeNote: Responder = ({ user, now, wish }) => {
  const said = isEmpty(now.wanted) ? now.unwanted[0] : now.wanted; // "I already have a suit" refuses another one
  const named = { ...said, kind: said?.kind ?? wish.wanted.kind }; // "I have black ones"
  const garment = garmentNamed(user, named);
  if (!garment) return { lines: toMeaning('remark') };
  return {
    lines: chat.own.told,
    facts: { tip: [thingNamed(named).tip ?? ''] },
    garment,
    wish: { ...wish, wanted: { kind: named.kind } },
  };
};
