import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { judgingKept, keeping, needing, parting } from '../closet/declutter';
import { lacking, lackingForOutfit } from '../closet/missing';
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

/** What to keep of the own clothes, what to throw out, and what is missing. */

const partingWith = (asked: Asked, wanted: Turn['now']['wanted']) =>
  parting({ ...asked, now: { ...asked.now, wanted } });

const judgingIt = (asked: Asked) => {
  const garment = garmentMeant(asked);
  return (
    garment && judgingKept({ ...asked, now: { ...noWish, wanted: { kind: [garment.cut], color: [garment.color] } } })
  );
};

const isForAnything: Test = ({ now }) => [undefined, 'a vacation'].includes(now.occasion);

export const sortingQuestions: Question[] = [
  ['should I sell it?', all(isAsked, not(namesKind), areTheirsShown, says(...closetWords.its_fate)), judgingIt],
  [
    'can I keep my sneakers? Is my coat still ok?',
    any(says(...closetWords.keeping), ({ text }) =>
      / my [^,]* (?:is|are) still | (?:is|are) my [^,]* still /.test(text),
    ),
    judgingKept,
  ],
  ['what of it could I still wear?', all(isOwn, says(...closetWords.staying)), keeping],
  [
    'what do I need to buy for that?',
    all(isGeneral, says('minimum i need', 'do i buy', 'need to buy', 'have to buy', 'need to get')),
    lackingForOutfit,
  ],
  ['what am I missing?', all(isAsked, not(namesKind), isForAnything, says(...closetWords.missing)), lacking],
  [
    'is that enough? That’s it?',
    all(isGeneral, areTheirsShown, says('enough', 'thats it', 'thats all', 'is that all', 'is that it')),
    lacking,
  ],
  ['how many jeans are too many?', all(isOwned, says('too many')), parting],
  [
    'do I have too many? Which would you give away?',
    any(
      all(isOwn, says('too many')),
      all(begins('which'), isGeneral, areTheirsShown, says('give away', 'let go', 'throw out', 'get rid of')),
    ),
    (asked) => partingWith(asked, asked.kept.wanted),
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
    all(isAsked, says(...closetWords.give), says('of my')),
    (asked) => partingWith(asked, readWish(asked.text + plain(asked.aside)).wanted),
  ],
  [
    'what do I never wear?',
    all(isOwn, isAsked, says(...closetWords.unworn)),
    (asked) => {
      const going = parting(asked);
      return going.garmentIds && { ...going, lines: chat.own.unworn };
    },
  ],
  ['my wardrobe is a mess', all(means('declutter'), says(...closetWords.mess)), (asked) => partingWith(asked, {})],
  ['do I need another coat?', says(...closetWords.enough), needing],
];
