import chat from '../../content/chat.json';
import closetWords from '../../content/closetWords.json';
import { allowing } from './allowing';
import {
  type Asked,
  all,
  answerTo,
  areTheirsShown,
  asksForColor,
  begins,
  isAboutShown,
  isAsked,
  isGeneral,
  isOfCompany,
  isOfShownKind,
  isOwn,
  isOwned,
  isShort,
  means,
  namesColor,
  namesKind,
  not,
  points,
  type Question,
  says,
  type Test,
} from './asked';
import { choosing } from './choosing';
import { comparing, comparingNamed, inOtherColors } from './comparing';
import { suiting, together } from './judging';
import { coloring, matching } from './matching';
import type { Meaning } from './meaning';
import { roles } from './messages';
import { ownWithColor } from './ownFor';
import { goingOnWithOwn, ownership, owning, seeingOwnOutfits, telling } from './owning';
import { packing } from './packing';
import { ownWith } from './picks';
import { mentions, plain } from './plainText';
import { readWish } from './readWish';
import { pointing } from './recalling';
import { toMeaning } from './script';
import { judgingKept } from './sorting';
import { sortingQuestions } from './sortingWays';
import { garmentAskedAbout, garmentsShown, type Reply, type Turn } from './turn';
import { has, isEmpty, kindIsIn, noWish } from './wish';
import { changing, seeingOutfits } from './wishing';

/** Questions whose words say more than their likeliest meaning: what to keep, what to throw out, which is cheaper. */

/** "Is pink good on me?" */
const isAfterColor: Test = ({ before }) => {
  const { wanted } = readWish(before.find(({ role }) => role === roles.user)?.text ?? '');
  return wanted.color !== undefined && !wanted.kind;
};

/** "Sneakers for a wedding: I'd rather not." */
const isAfterRefusal: Test = ({ before: [newest], kept }) =>
  kept.occasion !== undefined &&
  [...chat.judged.bad, ...chat.own.unfit].some(({ text }) => text.includes(newest?.line ?? ''));

/** The talk is about a garment, and they name none that is worn in its place. */
const isBesideIt: Test = (asked) => {
  const garment = garmentAskedAbout(asked);
  return garment !== undefined && (isEmpty(asked.now.wanted) || !has(garment, asked.now.wanted));
};
const isGeneralButWeather: Test = ({ now }) => now.season === 'winter' && !now.occasion && !now.wanted.kind;

const outfitsWith = (asked: Asked, wanted = asked.now.wanted) =>
  seeingOwnOutfits({ ...asked, wish: { ...asked.wish, wanted } });

const takenOut = / take (?:the|that|those) ([^,]*?) (?:out|off|away) /;

const layered = / an? ([^,]*) (?:over|under|underneath) (?:it|that|this) /;

/** "Are my boots ok?", for what the talk is about. */
const forThat = (asked: Asked) => owning({ ...asked, text: `${asked.text}for that ` });

const questions: Question[] = [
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
  ['how many jumpers do I have?', all(isOwn, namesKind, says('how many')), owning],
  ['what color is my coat again?', all(isOwned, ({ text }) => / color (?:is|are|was|were) my /.test(text)), owning],
  ['what’s my best outfit?', says(...closetWords.best_outfit), (asked) => outfitsWith(asked, {})],
  ['nothing goes together', says(...closetWords.unmatched), (asked) => outfitsWith(asked, {})],
  ['from my own clothes, I mean', begins('from my', 'out of my', 'of my own'), goingOnWithOwn],
  [
    'why not?',
    all(({ text }) => text.includes(' why not '), isShort, isAfterRefusal),
    ({ text, kept }) => ({
      lines: [...chat.judged.why, ...toMeaning('what to wear', text, kept).slice(0, 1)],
      facts: { occasion: [kept.occasion ?? ''] },
    }),
  ],
  ['what’s in my closet for spring?', all(isOwn, says('whats in', 'what is in', 'what in my')), owning],
  ['which blazer? I have two', all(isOwn, isOwned, means('which', 'basics', 'items')), owning],
  [
    'I’ve got a navy tee and black jeans. What can I do with that?',
    all(isOwned, says(...closetWords.make_of)),
    outfitsWith,
  ],
  [
    'what could I do with my camel trousers?',
    all(isOwned, not(means('declutter')), says('do with my', 'do with the'), not(says('old'))),
    outfitsWith,
  ],
  ['which shoes are in there?', all(namesKind, says('in there'), isAboutShown, not(areTheirsShown)), pointing],
  [
    'and for the evenings?',
    all(isShort, says('evening', 'evenings'), not(namesKind), ({ now }) => now.occasion === undefined),
    (asked) => seeingOutfits({ ...asked, wish: { ...asked.wish, occasion: 'dinner', wanted: {} } }),
  ],
  ['does it suit my coat?', all(isOwned, says('suit my', 'suits my', 'fit my', 'match my', 'matches my')), together],
  [
    'so what do I change into?',
    all(
      isAsked,
      isGeneral,
      says('do i change', 'should i change', 'change into'),
      ({ kept }) => kept.occasion !== undefined,
    ),
    seeingOutfits,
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
  [
    'and a cardigan over it?',
    all(namesKind, ({ text }) => layered.test(text)),
    (asked) => matching({ ...asked, text: asked.text.replace(layered, ' what $1 with it ') }),
  ],
  [
    'compare the camel coat and the trench',
    all(namesKind, says('compare', 'difference between'), says('my', 'the')),
    comparingNamed,
  ],
  [
    'cute! Which top?',
    all(isShort, namesKind, ({ text }) => / (?:which|what) [^,]*$/.test(text), isBesideIt),
    (asked) => matching({ ...asked, text: `${asked.text}with it ` }),
  ],
  [
    'and if it’s cold?',
    all(isShort, isGeneralButWeather, begins('if', 'what if', 'when'), isBesideIt),
    (asked) => matching({ ...asked, text: ' what over it ' }),
  ],
  [
    'which is better for my shape?',
    all(begins('which'), not(isOwn), not(namesKind), says('my shape', 'my figure', 'my body', 'for me'), isAboutShown),
    choosing,
  ],
  ['and over it?', ({ text }) => / (?:over|under|underneath) (?:it|that|this) ,? ?$/.test(text), matching],
  [
    'would a camel coat be too much?',
    all(
      means('allowed'),
      begins('would', 'will'),
      namesKind,
      isAboutShown,
      not(isOfShownKind),
      ({ now, kept }) => !now.season && !now.occasion && !kept.occasion,
    ),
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
  const [likeliest] = turn.meanings;
  // "I own the blazer, yes"
  if (asked.isOwned && !turn.isAsked && likeliest.meaning === 'i have' && likeliest.chance > 0.5) return telling(turn);
  if (meaning === 'remark') return undefined;
  return answerTo([...sortingQuestions, ...questions], asked);
}
