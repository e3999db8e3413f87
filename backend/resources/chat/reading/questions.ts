import { asking, isQuestion } from './asking';
import { wordsIn } from './features';
import { guessAct } from './likelihood';

/** A message with several questions: "Isn't that too loud? Do I have a white shirt?" */

const next = asking.map((word) => word.replace(/(?<=n)t$|(?<=what)s$/, "['’]?$&")).join('|');
const clauses = new RegExp(
  String.raw`(?<=(?:[.!?…]|\p{Extended_Pictographic}\uFE0F?) +)(?=\S)|(?<=, |\b(?:and|n|but|plus) )(?=(?:${next}) )`,
  'iu',
);
const joint = /[, ]+(?:(?:and|n|but|plus) )?$/i;

/** These ask for clothes. Of two, the second only says more: "Which shoes? Do I have some?" */
const finding = [
  ...['items', 'outfits', 'different', 'what with', 'what to wear'],
  ...['my closet', 'my outfits', 'basics', 'packing'],
];
/** These are answered with a text, or a verdict. */
const telling = [
  ...['price', 'details', 'order', 'saving', 'app', 'forecast', 'declutter', 'dress code', 'doubt'],
  ...['together', 'suits me', 'allowed', 'which', 'my colors', 'my shape', 'my style'],
  ...['care', 'fabrics', 'how to wear', 'fit', 'fashion', 'money', 'beauty', "others' clothes", 'body'],
];
const sure = 0.45;

/** "What about the trench", "what if it rains", "can you tell?" are only parts of another question. */
const part = /^(?:(?:and|but|so|ok|okay|then|oh),? )*(?:(?:what|how) (?:about|if) |\w+ (?:you|it|that)(?: \w+)?\W*$)/i;

interface Question {
  kind: string;
  /** The things that it names. */
  things: string;
}

function questionIn(clause: string, acts: readonly string[]): Question | undefined {
  if (!isQuestion(clause) || part.test(clause)) return undefined;
  const [{ act, chance }] = guessAct(clause, acts);
  if (chance < sure) return undefined;
  const things = wordsIn(clause).flatMap(({ word, signs }) => (signs.some(([field]) => field === 'kind') ? word : []));
  const kind = finding.includes(act) ? 'clothes' : telling.find((one) => one === act);
  return kind ? { kind, things: `${things}` } : undefined;
}

/** Each thing gets its own answer to these: "is a jumpsuit all right, and do I need heels?" */
const ofThings = ['allowed', 'together', 'suits me', 'price', 'details', 'care', 'fabrics', 'fit', 'how to wear'];
const isAnother = (one: Question, last: Question) =>
  one.kind !== last.kind || (ofThings.includes(one.kind) && one.things !== '' && one.things !== last.things);

/**
 * Splits a text where another question begins, if that asks for something else. What is only said beside a question stays
 * with it. `acts`: what the lines before it asked for, the last first.
 */
export function questionsIn(typed: string, acts: readonly string[]): string[] {
  const parts: string[] = [];
  let last: Question | undefined;
  for (const clause of typed.split(clauses)) {
    const question = questionIn(clause, acts);
    if (!parts.length || (question && last && isAnother(question, last))) parts.push('');
    parts.push(`${parts.pop()}${clause}`);
    last = question ?? last;
  }
  return parts.map((text) => text.replace(joint, ''));
}
