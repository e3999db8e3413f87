import chat from '../../content/chat.json';
import closetWords from '../../content/closetWords.json';
import { allowing } from './allowing';
import { choosing } from './choosing';
import { comparing, inOtherColors } from './comparing';
import { suiting, together } from './judging';
import { lacking, lackingForOutfit } from './lacking';
import { coloring, matching } from './matching';
import type { Meaning } from './meaning';
import { roles } from './messages';
import { ownWithColor } from './ownFor';
import { goingOnWithOwn, ownership, owning, seeingOwnOutfits } from './owning';
import { packing } from './packing';
import { ownWith } from './picks';
import { mentions, plain, startsWith } from './plainText';
import { readWish } from './readWish';
import { pointing } from './recalling';
import { toMeaning } from './script';
import { judgingKept, keeping, needing, parting } from './sorting';
import { areOwnShown, garmentsShown, isPointing, type Reply, type Turn } from './turn';
import { kindIsIn, noWish } from './wish';
import { changing } from './wishing';

/** Questions whose words say more than their likeliest meaning: what to keep, what to throw out, which is cheaper. */

interface Asked extends Turn {
  meaning: Meaning;
  /** They speak of their own things. */
  isOwn: boolean;
  /** They own the kind of thing that they name. */
  isOwned: boolean;
}
type Test = (asked: Asked) => boolean;

const all =
  (...tests: Test[]): Test =>
  (asked) =>
    tests.every((test) => test(asked));
const not =
  (test: Test): Test =>
  (asked) =>
    !test(asked);
const says =
  (...words: readonly string[]): Test =>
  ({ text }) =>
    mentions(text, words);
const begins =
  (...words: readonly string[]): Test =>
  ({ text }) =>
    startsWith(text, words);
const means =
  (...meanings: readonly Meaning[]): Test =>
  ({ meaning }) =>
    meanings.includes(meaning);

const isOwn: Test = (asked) => asked.isOwn;
const isOwned: Test = (asked) => asked.isOwned;
const isAsked: Test = (asked) => asked.isAsked;
const points: Test = ({ text }) => isPointing(text);
const isAboutShown: Test = (asked) => garmentsShown(asked).length > 0;
const areTheirsShown: Test = ({ user, before }) => areOwnShown(user, before);
const isShort: Test = ({ text }) => text.replaceAll(' ,', '').trim().split(' ').length < 5;
const namesKind: Test = ({ now }) => now.wanted.kind !== undefined;
const namesColor: Test = ({ now }) => now.wanted.color !== undefined;
const isGeneral: Test = ({ now }) => !now.wanted.kind && !now.occasion && !now.season;
const asksForColor: Test = ({ text }) => / (?:what|which) color /.test(text);

/** "Is pink good on me?" */
const isAfterColor: Test = ({ before }) => {
  const { wanted } = readWish(before.find(({ role }) => role === roles.user)?.text ?? '');
  return wanted.color !== undefined && !wanted.kind;
};

/** "Sneakers for a wedding: I'd rather not." */
const isAfterRefusal: Test = ({ before: [newest], kept }) =>
  kept.occasion !== undefined &&
  [...chat.judged.bad, ...chat.own.unfit].some(({ text }) => text.includes(newest?.line ?? ''));

const outfitsWith = (asked: Asked, wanted = asked.now.wanted) =>
  seeingOwnOutfits({ ...asked, wish: { ...asked.wish, wanted } });
const partingWith = (asked: Asked, wanted: Turn['now']['wanted']) =>
  parting({ ...asked, now: { ...asked.now, wanted } });

const takenOut = / take (?:the|that|those) ([^,]*?) (?:out|off|away) /;

const isOfCompany = says('go with', 'go under', 'go over', 'go to', 'go together', 'goes with');
/** "Are my boots ok?", for what the talk is about. */
const forThat = (asked: Asked) => owning({ ...asked, text: `${asked.text}for that ` });

/** Each with an example. The first one that fits and has an answer is taken. */
const ways: [example: string, fits: Test, way: (asked: Asked) => Reply | undefined][] = [
  [
    'the second one is nice',
    all(points, means('praise', 'good news', 'love', 'yes'), isAboutShown, not(isAsked)),
    pointing,
  ],
  [
    'take the watch out',
    ({ text }) => takenOut.test(text),
    (asked) => changing({ ...asked, now: { ...noWish, unwanted: [readWish(takenOut.exec(asked.text)![1]).wanted] } }),
  ],
  [
    'which ones should stay?',
    all(isAsked, not(namesKind), says('should stay', 'should i keep', 'can stay')),
    (asked) => keeping({ ...asked, now: { ...asked.now, wanted: { kind: asked.kept.wanted.kind } } }),
  ],
  ['can I keep my sneakers?', says(...closetWords.keeping), judgingKept],
  ['what of it could I still wear?', all(isOwn, says(...closetWords.staying)), keeping],
  ['how many jumpers do I have?', all(isOwn, namesKind, says('how many')), owning],
  ['what color is my coat again?', all(isOwned, ({ text }) => / color (?:is|are|was|were) my /.test(text)), owning],
  [
    'what do I need to buy for that?',
    all(isGeneral, says('minimum i need', 'need to buy', 'have to buy', 'need to get')),
    lackingForOutfit,
  ],
  ['what am I missing?', all(isAsked, isGeneral, says(...closetWords.missing)), lacking],
  ['is that enough?', all(isGeneral, says('enough'), areTheirsShown), lacking],
  ['nothing goes together', says(...closetWords.unmatched), (asked) => outfitsWith(asked, {})],
  ['from my own clothes, I mean', begins('from my', 'out of my', 'of my own'), goingOnWithOwn],
  ['how many jeans are too many?', all(isOwned, says('too many')), parting],
  ['do I have too many?', all(isOwn, says('too many')), (asked) => partingWith(asked, asked.kept.wanted)],
  [
    'which would you give away?',
    all(begins('which'), isGeneral, areTheirsShown, says('give away', 'let go', 'throw out', 'get rid of')),
    (asked) => partingWith(asked, asked.kept.wanted),
  ],
  [
    'that’s it?',
    all(isShort, isAsked, areTheirsShown, says('thats it', 'thats all', 'is that all', 'is that it')),
    lacking,
  ],
  [
    'why not?',
    all(({ text }) => text.includes(' why not '), isShort, isAfterRefusal),
    ({ text, kept }) => ({
      lines: [...chat.judged.why, ...toMeaning('what to wear', text, kept).slice(0, 1)],
      facts: { occasion: [kept.occasion ?? ''] },
    }),
  ],
  ['what can go?', all(means('declutter'), begins('which', 'what'), not(says('do with')), not(isOfCompany)), parting],
  // but not "where do I donate it?"
  [
    'shall I throw out the boots?',
    all(says(...closetWords.parting), not(begins('how', 'where', 'when', 'why')), not(isOfCompany)),
    parting,
  ],
  ['what in there doesn’t suit me?', all(isOwn, says(...closetWords.unsuiting)), parting],
  [
    'my sister wants one of my scarves, which could I give her?',
    all(isAsked, says(...closetWords.give)),
    (asked) => partingWith(asked, readWish(asked.text + plain(asked.aside)).wanted),
  ],
  ['what’s in my closet for spring?', all(isOwn, says('whats in', 'what is in', 'what in my')), owning],
  ['which blazer? I have two', all(isOwn, isOwned, means('which', 'basics', 'items')), owning],
  [
    'I’ve got a navy tee and black jeans. What can I do with that?',
    all(isOwned, says(...closetWords.make_of)),
    outfitsWith,
  ],
  [
    'what would I wear the trench with?',
    all(isOwned, means('what with'), ({ text }) =>
      / wear (?:the|my) [^,]* with (?:,|today|tomorrow|then|$)/.test(text),
    ),
    outfitsWith,
  ],
  [
    'could I do the green skirt with something?',
    all(isOwned, means('together'), says('with something', 'with anything')),
    outfitsWith,
  ],
  [
    'what do I never wear?',
    all(isOwn, isAsked, says(...closetWords.unworn)),
    (asked) => {
      const going = parting(asked);
      return going.garmentIds && { ...going, lines: chat.own.unworn };
    },
  ],
  [
    'it’s outdoors, do I need a jacket?',
    all(isOwned, says('do i need a', 'will i need a', 'should i take a'), ({ now }) =>
      kindIsIn(now.wanted.kind![0], 'outerwear'),
    ),
    (asked) => ({ ...forThat(asked), lines: chat.own.along }),
  ],
  ['are my boots all right?', all(isOwned, isAboutShown, says('my'), means('opinion', 'allowed')), forThat],
  ['the scarf that I have?', all(isShort, says('the one i have', 'the one i own', 'the one i got')), forThat],
  ['earrings?', all(isShort, isOwned, areTheirsShown, means('items', 'what with')), forThat],
  [
    'would purple go with my stuff?',
    all(isOwn, means('together', 'suits me'), namesColor, not(namesKind)),
    ownWithColor,
  ],
  [
    'the jeans are ok, no?',
    all(isAsked, namesKind, ({ text }) =>
      / (?:is|are) (?:okay|fine) (?:, )?(?:no |right |then |yes )?[ ,]*$/.test(text),
    ),
    allowing,
  ],
  [
    'does the first one go with my stuff?',
    all(isOwn, means('together', 'suits me', 'this one'), isOfCompany, not(namesKind)),
    owning,
  ],
  [
    'I have navy trousers, does that work?',
    all(isAsked, namesKind, isAboutShown, says(...closetWords.works)),
    together,
  ],
  [
    'the rust one, I have one like that, right?',
    all(isAsked, says('i have one like', 'i have something like', 'i own one like', 'i already have one')),
    owning,
  ],
  [
    'and the navy tee under it?',
    all(isOwned, isAboutShown, ({ text }) =>
      / (?:the|my) [^,]* (?:over|under|underneath) (?:it|that|this) ,? ?$/.test(text),
    ),
    forThat,
  ],
  [
    'is that scarf mine?',
    ({ text }) => / (?:is|are) (?:the|that|this|those|these|it|they) (?:[^,]* )?mine /.test(text),
    ownership,
  ],
  ['I was given gold sandals, do they suit me?', all(namesKind, says(...closetWords.does_it_suit)), suiting],
  [
    'what would be better, then?',
    all(isAsked, isGeneral, not(namesColor), says('would be better', 'suits me better'), isAfterColor),
    () => ({ lines: toMeaning('my colors') }),
  ],
  ['my wardrobe is a mess', all(means('declutter'), says(...closetWords.mess)), parting],
  ['and over it?', ({ text }) => / (?:over|under|underneath) (?:it|that|this) ,? ?$/.test(text), matching],
  [
    'would a camel coat be too much?',
    all(means('allowed'), namesKind, isAboutShown, ({ now, kept }) => !now.season && !now.occasion && !kept.occasion),
    together,
  ],
  [
    'are they any good in the rain?',
    all(
      isAsked,
      isAboutShown,
      not(namesKind),
      not(begins('which', 'what')),
      says('in rain', 'in the rain', 'for rain'),
    ),
    allowing,
  ],
  [
    'we’re going hiking, what do I need?',
    all(means('basics'), ({ now }) => now.occasion !== undefined),
    ({ text, now, wish }) => ({ lines: toMeaning('what to wear', text, now), wish: { ...wish, wanted: {} } }),
  ],
  ['do I need another coat?', says(...closetWords.enough), needing],
  // but not "do I have to wear heels?"
  ['do I have shoes for a wedding?', all(namesKind, begins(...closetWords.do_i_have), not(says('have to'))), owning],
  ['what do I own for an interview?', all(isOwn, means('what to wear', 'outfits')), (asked) => outfitsWith(asked)],
  [
    'is there something in my wardrobe for an interview?',
    all(isOwn, means('my closet', 'my outfits'), not(namesKind), ({ now }) => now.occasion !== undefined),
    (asked) => outfitsWith(asked),
  ],
  ['what shoes of mine go with it?', all(isOwn, means('what with')), owning],
  [
    'which color would be better on me?',
    all(asksForColor, not(namesColor), (asked) => means('which')(asked) || all(namesKind, means('my colors'))(asked)),
    (asked) => coloring(asked, { kind: asked.now.wanted.kind ?? asked.wish.wanted.kind }, {}, undefined),
  ],
  ['does it come in another color?', says(...closetWords.other_colors), inOtherColors],
  ['the third, what do I have for it?', all(isOwn, means('this one'), says(...closetWords.with_it)), owning],
  [
    'which of these would go with black jeans?',
    all(not(isOwn), says(...closetWords.of_these), (asked) => garmentsShown(asked).length > 1),
    choosing,
  ],
  ['and the warmest?', all(isShort, says(...closetWords.superlatives)), comparing],
  ['which is cheaper?', all(not(isOwn), begins('which', 'what', 'whats')), comparing],
  // but not "is there something cheaper than that?"
  [
    'is the wool one warmer than the other?',
    all(not(isOwn), says('than'), not(says('something', 'anything'))),
    comparing,
  ],
];

export function aboutCloset(turn: Turn, meaning: Meaning): Reply | undefined {
  const asked: Asked = {
    ...turn,
    meaning,
    // "what could I wear with a skirt, from what I have?"
    isOwn: meaning === 'my closet' || mentions(`${turn.text} ${plain(turn.aside)}`, closetWords.owned),
    isOwned: turn.now.wanted.kind !== undefined && ownWith(turn.user, turn.now.wanted).length > 0,
  };
  if (mentions(turn.text, closetWords.keep_or_not)) return judgingKept(asked);
  const packed = packing(asked, meaning);
  if (packed) return packed;
  if (meaning === 'remark') return undefined;
  for (const [, fits, way] of ways) {
    const reply = fits(asked) ? way(asked) : undefined;
    if (reply) return reply;
  }
  return undefined;
}
