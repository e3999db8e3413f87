import chat from '../../content/chat.json';
import closetWords from '../../content/closetWords.json';
import { comparing, inOtherColors } from './comparing';
import { choosing } from './judging';
import { lacking } from './lacking';
import { coloring } from './matching';
import type { Meaning } from './meaning';
import { goingOnWithOwn, owning, seeingOwnOutfits } from './owning';
import { packing } from './packing';
import { ownWith } from './picks';
import { mentions, plain, startsWith } from './plainText';
import { readWish } from './readWish';
import { pointing } from './recalling';
import { judgingKept, keeping, needing, parting } from './sorting';
import { areOwnShown, garmentsShown, placeIn, type Reply, type Turn } from './turn';

/** Questions whose words say more than their likeliest meaning: what to keep, what to throw out, which is cheaper. */

interface Asked extends Turn {
  meaning: Meaning;
  /** They speak of their own things. */
  isOwn: boolean;
  /** They own the kind of thing that they name. */
  isOwned: boolean;
}

const says =
  (words: readonly string[]) =>
  ({ text }: Asked) =>
    mentions(text, words);
const isGeneral = ({ now }: Asked) => !now.wanted.kind && !now.occasion && !now.season;
const isOnPlaces = ({ text }: Asked) => startsWith(text, ['how', 'where', 'when', 'why']);

/** The first one that fits and has an answer is taken. */
const ways: [fits: (asked: Asked) => boolean, way: (asked: Asked) => Reply | undefined][] = [
  // "the second one is nice" is a choice
  [
    ({ meaning, text, isAsked }) =>
      !isAsked && ['praise', 'good news', 'love'].includes(meaning) && placeIn(text) !== undefined,
    pointing,
  ],
  [says(closetWords.keeping), judgingKept],
  [(asked) => asked.isOwn && says(closetWords.staying)(asked), keeping],
  // "how many jumpers do I have?"
  [(asked) => asked.isOwn && asked.now.wanted.kind !== undefined && says(['how many'])(asked), owning],
  // "what color is my coat again?"
  [({ text, isOwned }) => isOwned && / color (?:is|are|was|were) my /.test(text), owning],
  [(asked) => asked.isAsked && isGeneral(asked) && says(closetWords.missing)(asked), lacking],
  [(asked) => isGeneral(asked) && areOwnShown(asked.user, asked.before) && says(['enough'])(asked), lacking],
  [says(closetWords.unmatched), (asked) => seeingOwnOutfits({ ...asked, wish: { ...asked.wish, wanted: {} } })],
  // "what top goes with it?", then "from my own clothes, I mean"
  [({ text }) => startsWith(text, ['from my', 'out of my', 'of my own']), goingOnWithOwn],
  // "I have so many jeans, how many are too many?", or "how many tops do I own?" and then "do I have too many?"
  [(asked) => asked.isOwned && says(['too many'])(asked), parting],
  [
    (asked) => asked.isOwn && says(['too many'])(asked),
    (asked) => parting({ ...asked, now: { ...asked.now, wanted: asked.kept.wanted } }),
  ],
  // "what can go?", but not "what do I do with old jeans?" or "where do I donate them?"
  [
    ({ text, meaning }) =>
      meaning === 'declutter' && startsWith(text, ['which', 'what']) && !mentions(text, ['do with']),
    parting,
  ],
  [(asked) => !isOnPlaces(asked) && says(closetWords.parting)(asked), parting],
  [(asked) => asked.isOwn && says(closetWords.unsuiting)(asked), parting],
  // "my sister wants one of my scarves, which could I give her?"
  [
    (asked) => asked.isAsked && says(closetWords.give)(asked),
    (asked) => parting({ ...asked, now: { ...asked.now, wanted: readWish(asked.text + plain(asked.aside)).wanted } }),
  ],
  // "what's in my closet for spring?"
  [(asked) => asked.isOwn && says(['whats in', 'what is in', 'what in my'])(asked), owning],
  // "which blazer? I have two"
  [({ isOwned, isOwn, meaning }) => isOwned && isOwn && ['which', 'basics', 'items'].includes(meaning), owning],
  // "could I do the green skirt with something?"
  [
    (asked) => asked.isOwned && asked.meaning === 'together' && says(['with something', 'with anything'])(asked),
    (asked) => seeingOwnOutfits({ ...asked, wish: { ...asked.wish, wanted: asked.now.wanted } }),
  ],
  [
    (asked) => asked.isOwn && asked.isAsked && says(closetWords.unworn)(asked),
    (asked) => ({ ...parting(asked), lines: chat.own.unworn }),
  ],
  [says(closetWords.enough), needing],
  // "do I have shoes for a wedding?", but not "do I have to wear heels?"
  [
    ({ text, now }) =>
      now.wanted.kind !== undefined && startsWith(text, closetWords.do_i_have) && !mentions(text, ['have to']),
    owning,
  ],
  // "what do I own that would do for an interview?"
  [
    ({ isOwn, meaning }) => isOwn && ['what to wear', 'outfits'].includes(meaning),
    (asked) => seeingOwnOutfits({ ...asked, wish: { ...asked.wish, wanted: asked.now.wanted } }),
  ],
  [({ isOwn, meaning }) => isOwn && meaning === 'what with', owning],
  // "the shirt, which color?"
  [
    ({ text, now, meaning }) =>
      (meaning === 'which' || (meaning === 'my colors' && now.wanted.kind !== undefined)) &&
      / (?:what|which) color /.test(text) &&
      !now.wanted.color,
    (asked) => coloring(asked, { kind: asked.now.wanted.kind ?? asked.wish.wanted.kind }, {}, undefined),
  ],
  [says(closetWords.other_colors), inOtherColors],
  // "the third one is nice, what do I already have that goes with it?"
  [(asked) => asked.isOwn && asked.meaning === 'this one' && says(closetWords.with_it)(asked), owning],
  // "which of these would go with black jeans?"
  [(asked) => !asked.isOwn && says(closetWords.of_these)(asked) && garmentsShown(asked).length > 1, choosing],
  // "and the warmest?"
  [(asked) => asked.text.trim().split(' ').length < 5 && says(closetWords.superlatives)(asked), comparing],
  [({ text, isOwn }) => !isOwn && (startsWith(text, ['which', 'what', 'whats']) || / than /.test(text)), comparing],
];

export function aboutCloset(turn: Turn, meaning: Meaning): Reply | undefined {
  // "what could I wear with a skirt, from what I have?"
  const isOwn = meaning === 'my closet' || mentions(`${turn.text} ${plain(turn.aside)}`, closetWords.owned);
  const isOwned = turn.now.wanted.kind !== undefined && ownWith(turn.user, turn.now.wanted).length > 0;
  const asked: Asked = { ...turn, meaning, isOwn, isOwned };
  if (mentions(turn.text, closetWords.keep_or_not)) return judgingKept(asked);
  const packed = packing(asked, meaning);
  if (packed) return packed;
  if (meaning === 'remark') return undefined;
  for (const [fits, way] of ways) {
    const reply = fits(asked) ? way(asked) : undefined;
    if (reply) return reply;
  }
  return undefined;
}
