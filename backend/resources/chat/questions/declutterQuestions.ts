import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { judgeOwn, tellIfEnough, tellWhatGoes, tellWhatStays } from '../closet/declutter';
import { suggestBasics, tellWhatToBuy } from '../closet/missing';
import { garmentMeant } from '../shown';
import { plain } from '../text/plainText';
import { readWish } from '../text/readWish';
import type { Turn } from '../turn';
import { noWish } from '../wish/wish';
import {
  type Asked,
  all,
  any,
  areTheirsShown,
  begins,
  isAsked,
  isGeneral,
  isOfCompany,
  isOwn,
  isOwned,
  means,
  namesKind,
  not,
  type Question,
  says,
  type Test,
} from './question';

/** Questions about what to keep, what to throw out, and what is missing. */

const tellWhatGoesOf = (asked: Asked, wanted: Turn['now']['wanted']) =>
  tellWhatGoes({ ...asked, now: { ...asked.now, wanted } });

const judgeShownOne = (asked: Asked) => {
  const garment = garmentMeant(asked);
  return garment && judgeOwn({ ...asked, now: { ...noWish, wanted: { kind: [garment.cut], color: [garment.color] } } });
};

const isForAnything: Test = ({ now }) => [undefined, 'a vacation'].includes(now.occasion);

export const declutterQuestions: Question[] = [
  ['what in there doesn’t suit me?', all(isOwn, says(...closetWords.unsuiting)), tellWhatGoes],
  ['should I sell it?', all(isAsked, not(namesKind), areTheirsShown, says(...closetWords.its_fate)), judgeShownOne],
  [
    'can I keep my sneakers? Is my coat still ok?',
    any(says(...closetWords.keeping), ({ text }) =>
      / my [^,]* (?:is|are) still | (?:is|are) my [^,]* still /.test(text),
    ),
    judgeOwn,
  ],
  ['what of it could I still wear?', all(isOwn, says(...closetWords.staying)), tellWhatStays],
  [
    'what would be the one thing to buy?',
    all(isAsked, isGeneral, ({ text }) =>
      / (?:one|single) (?:thing|piece|item) (?:i should |should i |i |to )?(?:buy|get|add) /.test(text),
    ),
    (asked) => suggestBasics(asked, 1),
  ],
  [
    'what do I need to buy for that?',
    all(isGeneral, says('minimum i need', 'do i buy', 'need to buy', 'have to buy', 'need to get')),
    tellWhatToBuy,
  ],
  [
    'what am I missing?',
    all(isAsked, not(namesKind), isForAnything, says(...closetWords.missing)),
    (asked) => suggestBasics(asked),
  ],
  [
    'is that enough? That’s it?',
    all(
      isGeneral,
      ({ now }) => !now.formality,
      areTheirsShown,
      says('enough', 'thats it', 'thats all', 'is that all', 'is that it'),
    ),
    (asked) => suggestBasics(asked),
  ],
  ['how many jeans are too many?', all(isOwned, says('too many')), tellWhatGoes],
  [
    'do I have too many? Which would you give away?',
    any(
      all(isOwn, says('too many')),
      all(begins('which'), isGeneral, areTheirsShown, says('give away', 'let go', 'throw out', 'get rid of')),
    ),
    (asked) => tellWhatGoesOf(asked, asked.kept.wanted),
  ],
  [
    'what can go?',
    all(means('declutter'), begins('which', 'what'), not(says('do with')), not(isOfCompany)),
    tellWhatGoes,
  ],
  // but not "where do I donate it?"
  [
    'shall I throw out the boots?',
    all(says(...closetWords.parting), not(begins('how', 'where', 'when', 'why')), not(isOfCompany)),
    tellWhatGoes,
  ],
  [
    'my sister wants one of my scarves, which could I give her?',
    all(isAsked, says(...closetWords.give), says('of my')),
    (asked) => tellWhatGoesOf(asked, readWish(asked.text + plain(asked.aside)).wanted),
  ],
  [
    'what do I never wear?',
    all(isOwn, isAsked, says(...closetWords.unworn)),
    (asked) => {
      const going = tellWhatGoes(asked);
      return going.garmentIds && { ...going, lines: chat.own.unworn };
    },
  ],
  ['my wardrobe is a mess', all(means('declutter'), says(...closetWords.mess)), (asked) => tellWhatGoesOf(asked, {})],
  ['do I need another coat?', says(...closetWords.enough), tellIfEnough],
];
