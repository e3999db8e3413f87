import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { takeOne } from '../answers/shownBefore';
import { showItems, showOutfits } from '../answers/wanted';
import { findOwn, findOwnInstead, findOwnInTone, showOwnAround, showOwnOutfits, tellOwner } from '../closet/ownClothes';
import { suggestOwnToColor } from '../closet/ownMatches';
import { withText } from '../script';
import { garmentAskedAbout, garmentsShown } from '../shown';
import { readWish } from '../text/readWish';
import { has, isEmpty, kindIsIn, type Traits } from '../wish/wish';
import {
  type Asked,
  all,
  any,
  areTheirsShown,
  begins,
  isAboutShown,
  isAsked,
  isGeneral,
  isOfCompany,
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
} from './question';

/** Questions about the own closet whose words say more than their likeliest meaning. */

const outfitsWith = (asked: Asked, wanted = asked.now.wanted) =>
  showOwnOutfits({ ...asked, wish: { ...asked.wish, wanted } });

/** "Are my boots ok?", for what the talk is about. */
const forThat = (asked: Asked) => findOwn({ ...asked, text: `${asked.text}for that ` });

const asksForCompany: Test = ({ text }) =>
  / (?:wear|do) (?:the|my) [^,]* with (?:,|something|anything|today|tomorrow|then|$)/.test(text);

/** "How do I wear my biker jacket?" */
const asksHowToWear: Test = ({ text }) =>
  /^ how (?:do|can|could|should|would) i (?:wear|style) my (?:\S+ ){1,3}(?:,|$)/.test(text);

/** The trousers of "what else could I wear with those trousers?"; undefined for "what shoes go with those trousers?" */
function thingToDress(text: string): Traits | undefined {
  const [, asked = '', beside = ''] = /^(.*) with (?:these|those|this|that|the) ([^,]+)[, ]*$/.exec(text) ?? [];
  const { wanted } = readWish(beside);
  return wanted.kind && isEmpty(readWish(asked).wanted) ? wanted : undefined;
}

export const closetQuestions: Question[] = [
  [
    'the second one is nice',
    all(points, means('praise', 'good news', 'love', 'yes'), isAboutShown, not(isAsked)),
    takeOne,
  ],
  ['how many brown things do I have?', all(isOwn, says('how many'), ({ now }) => !isEmpty(now.wanted)), findOwn],
  [
    'what do I have that I could wear on the plane?',
    all(isOwn, says(...closetWords.seat)),
    (asked) =>
      showOwnOutfits({
        ...asked,
        wish: {
          wanted: { kind: ['sneakers'] },
          unwanted: [{ kind: ['dress'] }, { kind: ['skirt'] }],
          formality: 'casual',
        },
      }),
  ],
  [
    'those are a bit stiff, show me a softer one',
    all(
      areTheirsShown,
      says(...closetWords.show_new),
      says(...closetWords.measures['more comfortable'].words, 'more relaxed'),
    ),
    (asked) => {
      const found = showItems({ ...asked, wish: { ...asked.kept, formality: undefined } });
      return { ...found, lines: withText(found.lines, chat.wishes.unread) };
    },
  ],
  [
    'what could I wear with it?',
    all(areTheirsShown, means('what with'), not(namesKind), says(...closetWords.with_it)),
    showOwnOutfits,
  ],
  [
    'what else could I wear with those trousers?',
    all(areTheirsShown, means('what with'), ({ text }) => thingToDress(text) !== undefined),
    (asked) => {
      const garment = garmentsShown(asked).find((shown) => has(shown, thingToDress(asked.text)!));
      return garment && showOwnAround(asked, garment);
    },
  ],
  [
    'what can I do with them so that it looks less boring?',
    all(areTheirsShown, isGeneral, says(...closetWords.make_of), ({ now }) => now.tone !== undefined),
    (asked) => showOwnAround(asked, garmentsShown(asked)[0]),
  ],
  [
    'which of my clothes are colorful?',
    all(
      any(isOwn, begins(...closetWords.do_i_have), ({ text }) => / my \S+ (?:clothes?|things?|pieces?) /.test(text)),
      isGeneral,
      says('clothes', 'things', 'pieces', 'something', 'anything'),
      ({ now }) => now.tone !== undefined && isEmpty(now.wanted),
    ),
    findOwnInTone,
  ],
  ['what color is my coat again?', all(isOwned, ({ text }) => / color (?:is|are|was|were) my /.test(text)), findOwn],
  ['what’s my best outfit?', says(...closetWords.best_outfit), (asked) => outfitsWith(asked, {})],
  ['nothing goes together', says(...closetWords.unmatched), (asked) => outfitsWith(asked, {})],
  ['from my own clothes, I mean', begins(...closetWords.from_mine), findOwnInstead],
  ['what’s in my closet for spring?', all(isOwn, says('whats in', 'what is in', 'what in my')), findOwn],
  [
    'what could I do with my camel trousers? What would I wear them with?',
    all(
      isOwned,
      not(means('declutter')),
      not(says('old')),
      any(says(...closetWords.make_of), asksForCompany, asksHowToWear),
    ),
    outfitsWith,
  ],
  ['which shoes are in there?', all(namesKind, says('in there'), isAboutShown, not(areTheirsShown)), takeOne],
  [
    'so what do I change into?',
    all(
      begins('what'),
      isGeneral,
      says('do i change', 'should i change', 'change into'),
      ({ kept }) => kept.occasion !== undefined,
    ),
    showOutfits,
  ],
  [
    'it’s outdoors, do I need a jacket?',
    all(isOwned, says('do i need a', 'will i need a', 'should i take a'), ({ now }) =>
      kindIsIn(now.wanted.kind![0], 'outerwear'),
    ),
    (asked) => ({ ...forThat(asked), lines: chat.own.along }),
  ],
  ['are my boots all right?', all(isOwned, isAboutShown, says('my'), means('opinion', 'allowed')), forThat],
  // but not "show me some sneakers"
  [
    'earrings?',
    all(isShort, isOwned, areTheirsShown, means('items', 'what with'), not(says(...closetWords.show_new))),
    forThat,
  ],
  ['shoes?', all(isOwned, areTheirsShown, ({ text }) => /^ (?:and )?shoes? ,? ?$/.test(text)), forThat],
  [
    'I wear my navy blazer with jeans all the time. What else?',
    all(isOwned, says('what else'), ({ text }) => / my [^,]* with /.test(text)),
    (asked) => outfitsWith(asked, readWish(/ my ([^,]*) with /.exec(asked.text)![1]).wanted),
  ],
  [
    'more',
    all(isShort, means('others'), says('more'), areTheirsShown, (asked) => garmentAskedAbout(asked) !== undefined),
    (asked) => showOwnOutfits({ ...asked, text: ' with it ' }),
  ],
  [
    'would purple go with my stuff?',
    all(isOwn, means('together', 'suits me'), namesColor, not(namesKind)),
    suggestOwnToColor,
  ],
  [
    'does the first one go with my stuff?',
    all(isOwn, means('together', 'suits me', 'this one'), isOfCompany, not(namesKind)),
    findOwn,
  ],
  [
    'the rust one, I have one like that, right?',
    all(isAsked, says('i have one like', 'i have something like', 'i own one like', 'i already have one')),
    findOwn,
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
    tellOwner,
  ],
  // but not "do I have to wear heels?"
  ['do I have shoes for a wedding?', all(namesKind, begins(...closetWords.do_i_have), not(says('have to'))), findOwn],
  ['what do I own for an interview?', all(isOwn, means('what to wear', 'outfits')), (asked) => outfitsWith(asked)],
  [
    'is there something in my wardrobe for an interview?',
    all(isOwn, means('my closet', 'my outfits'), not(namesKind), ({ now }) => now.occasion !== undefined),
    (asked) => outfitsWith(asked),
  ],
  ['what shoes of mine go with it?', all(isOwn, means('what with')), findOwn],
];
