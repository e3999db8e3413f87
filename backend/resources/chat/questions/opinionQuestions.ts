import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { judgeForOccasion, judgeHeat } from '../answers/allowed';
import { compare, compareNamed, showOtherColors } from '../answers/comparisons';
import { judgePair } from '../answers/together';
import { suggestColors, suggestCompany } from '../answers/whatWith';
import { chooseOne } from '../answers/whichOne';
import { tellWhyNot } from '../closet/declutter';
import { listed, toMeaning } from '../script';
import { garmentAskedAbout, garmentsShown } from '../shown';
import { plain } from '../text/plainText';
import { readWish } from '../text/readWish';
import { saidBefore } from '../turn';
import { has, isEmpty, isStrict } from '../wish/wish';
import {
  type Asked,
  all,
  any,
  areTheirsShown,
  asksForColor,
  begins,
  isAboutShown,
  isAsked,
  isGeneral,
  isOfShownKind,
  isOwn,
  isOwned,
  isShort,
  means,
  namesColor,
  namesKind,
  not,
  type Question,
  says,
  type Test,
} from './question';

/** Questions about what suits the user, what goes together, and which of several things is the best. */

/** "Is pink good on me?" */
const isAfterColor: Test = ({ before }) => {
  const { wanted } = readWish(saidBefore(before)[0] ?? '');
  return wanted.color !== undefined && !wanted.kind;
};

/** "Sneakers for a wedding: I'd rather not." */
const isAfterRefusal: Test = ({ before: [newest], kept }) =>
  kept.occasion !== undefined &&
  [...chat.judged.bad, ...chat.own.unfit].some(({ text }) => text.includes(newest?.line ?? ''));

/** The talk is about a garment, and the message names none that is worn in its place. */
const isBesideIt: Test = (asked) => {
  const garment = garmentAskedAbout(asked);
  return garment !== undefined && (isEmpty(asked.now.wanted) || !has(garment, asked.now.wanted));
};
const isGeneralButWeather: Test = ({ now }) => now.season === 'winter' && !now.occasion && !now.wanted.kind;

const layered = / (?:with )?an? ([^,]*) (?:over|under|underneath) (?:it|that|this) /;

const withMine = / with (?:my|the) [^,]+/;

/** "Does the green one go with my coat?", "and with my trench?", "and the jeans?" */
function togetherToo(asked: Asked) {
  const said = saidBefore(asked.before).map(plain);
  const question = said.slice(0, 4).find((text) => withMine.test(text) || / (?:suit|match) my /.test(text));
  const thing = asked.text.replace(/^ (?:and |or )?(?:with )?/, ' with ').trimEnd();
  const text = question?.replace(/ (?:with|suit|match) (?:my|the) [^,]+/, thing);
  return text ? judgePair({ ...asked, text, now: readWish(text) }) : undefined;
}

export const opinionQuestions: Question[] = [
  [
    'why not?',
    all(({ text }) => text.includes(' why not '), isShort, isAfterRefusal),
    ({ text, kept }) => ({
      lines: [...chat.judged.why, ...toMeaning('what to wear', text, kept).slice(0, 1)],
      facts: { occasion: [kept.occasion ?? ''] },
    }),
  ],
  [
    'can I wear white to a garden party?',
    all(
      means('allowed'),
      isAsked,
      namesColor,
      not(namesKind),
      ({ now }) => now.occasion !== undefined && !isStrict(now),
    ),
    ({ now, kept }) => ({
      lines: chat.judged.good,
      facts: { things: [`${listed(now.wanted.color!)} for ${now.occasion}`] },
      wish: { ...kept, occasion: now.occasion },
    }),
  ],
  ['why don’t they suit me?', all(begins('why'), any(isShort, says('suit me')), isGeneral, areTheirsShown), tellWhyNot],
  ['does it suit my coat?', all(isOwned, says('suit my', 'suits my', 'fit my', 'match my', 'matches my')), judgePair],
  ['will I be too warm in that?', all(isAsked, says(...closetWords.too_warm)), judgeHeat],
  [
    'can I wear the christening shirt with jeans afterwards?',
    all(isAsked, namesKind, says('afterwards', 'after that'), says('with')),
    judgePair,
  ],
  [
    'the jeans are ok, no?',
    all(isAsked, namesKind, ({ text }) =>
      / (?:is|are) (?:okay|fine) (?:, )?(?:no |right |then |yes )?[ ,]*$/.test(text),
    ),
    judgeForOccasion,
  ],
  [
    'and with my trench?',
    all(isOwned, ({ text }) => /^ (?:and |or )?(?:with )?(?:my|the) (?:[^ ,]+ ){1,3},? ?$/.test(text)),
    togetherToo,
  ],
  [
    'I have navy trousers, does that work?',
    all(isAsked, namesKind, isAboutShown, says(...closetWords.works)),
    judgePair,
  ],
  [
    'what would be better, then?',
    all(isAsked, isGeneral, not(namesColor), says('would be better', 'suits me better'), isAfterColor),
    () => ({ lines: toMeaning('my colors') }),
  ],
  [
    'and a cardigan over it?',
    all(namesKind, ({ text }) => layered.test(text)),
    (asked) => suggestCompany({ ...asked, text: asked.text.replace(layered, ' what $1 with it ') }),
  ],
  [
    'compare the camel coat and the trench',
    all(namesKind, says('compare', 'difference between'), says('my', 'the')),
    compareNamed,
  ],
  [
    'cute! Which top?',
    all(isShort, namesKind, ({ text }) => / (?:which|what) [^,]*$/.test(text), isBesideIt),
    (asked) => suggestCompany({ ...asked, text: `${asked.text}with it ` }),
  ],
  [
    'and if it’s cold?',
    all(isShort, isGeneralButWeather, begins('if', 'what if', 'when'), isBesideIt),
    (asked) => suggestCompany({ ...asked, text: ' what over it ' }),
  ],
  [
    'which is better for my shape?',
    all(begins('which'), not(isOwn), not(namesKind), says('my shape', 'my figure', 'my body', 'for me'), isAboutShown),
    chooseOne,
  ],
  ['and over it?', ({ text }) => / (?:over|under|underneath) (?:it|that|this) ,? ?$/.test(text), suggestCompany],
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
    judgePair,
  ],
  [
    'we’re going hiking, what do I need?',
    all(means('basics'), ({ now }) => now.occasion !== undefined),
    ({ text, now, wish }) => ({ lines: toMeaning('what to wear', text, now), wish: { ...wish, wanted: {} } }),
  ],
  [
    'which color would be better on me?',
    all(asksForColor, not(namesColor), (asked) => means('which')(asked) || all(namesKind, means('my colors'))(asked)),
    (asked) => suggestColors(asked, { kind: asked.now.wanted.kind ?? asked.wish.wanted.kind }, {}, undefined),
  ],
  ['does it come in another color?', says(...closetWords.other_colors), showOtherColors],
  [
    'which of these would go with black jeans?',
    all(not(isOwn), says(...closetWords.of_these), (asked) => garmentsShown(asked).length > 1),
    chooseOne,
  ],
  ['and the warmest?', all(isShort, says(...closetWords.superlatives)), compare],
  ['which is cheaper?', all(not(isOwn), begins('which', 'what', 'whats')), compare],
  // but not "is there something cheaper than that?"
  [
    'is the wool one warmer than the other?',
    all(not(isOwn), says('than'), not(says('something', 'anything'))),
    compare,
  ],
];
