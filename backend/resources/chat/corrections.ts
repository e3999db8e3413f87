import { thingsIn } from './clothes/things';
import { type Message, roles } from './messages';
import { isQuestion } from './reading/asking';
import { wordsIn } from './reading/features';
import { guessAct, reactions, sentencesIn } from './reading/likelihood';
import { garmentsShown, newestPictures } from './shown';
import { mentions, startsWith } from './text/plainText';
import { type Reply, type Turn, turnOf } from './turn';
import { has, isEmpty, isTrait, nameTraits, type Wish } from './wish/wish';

/** The user puts right what they were taken to mean: "no, I meant the bag". */

const correcting = [
  ...['i said', 'i asked', 'i ask', 'i mean', 'i meant', 'i was asking', 'im asking'],
  ...[
    'i was talking about',
    'im talking about',
    'not what i',
    'i didnt mean',
    'i didnt ask',
    'no just the',
    'no only the',
  ],
];
const phrase =
  /^.*\b(?:i (?:just |only |actually |really )?(?:said|asked?|meant?)|(?:i was|i['’]?m) (?:asking|talking))\b(?: about| for| if)?[ ,:]*/i;

/** What was said to these changes what is on show, and so does the correction. */
const showing = ['items', 'outfits', 'different', 'others', 'this one', 'dislike', 'what to wear', 'circumstances'];

const isAsking = (said: string) => said.includes('?') || sentencesIn(said).some(isQuestion);

/** What the stylist has written answers to. */
const advised = ['care', 'fit', 'fabrics', 'beauty', 'body', 'how to wear', 'money', 'fashion'];

/** So sure it has to be that a line asks for something by itself. */
const sure = 0.45;

/** "I asked about silk", "I meant the skirt" */
const isName = (meant: string, { wanted }: Wish) => !isEmpty(wanted) && meant.trim().split(/\s+/).length < 4;

/** A name leaves open what was asked, but a question, or a whole outfit, says it all. */
const isWhole = ({ act, chance, now }: Turn, meant: string) =>
  !reactions.has(act) &&
  (isAsking(meant) || thingsIn(meant).length > 2 || (chance > sure && !advised.includes(act) && !isName(meant, now)));

/** "Heels at a festival?? Girl, no", but not "why is there a blouse?" */
const surprise =
  /^(?!\W*(?:no|why|who|and|or|so|but|that['’]?s|th[eo]se|this|it['’]?s) )((?:[^\s.!?\d]+ ?){1,6})\?+\s*(\S.*)$/i;

/** "A blazer?? It's going to be 90 degrees" refuses the blazers in the outfits on show. */
function withSurprise(turn: Turn): Turn {
  const { user, typed, before } = turn;
  const [, named = '', rest = ''] = surprise.exec(typed) ?? [];
  const kind = isQuestion(named) || isAsking(rest) ? undefined : thingsIn(named)[0]?.traits.kind;
  const areOnShow = newestPictures(before) === before[0] && !before[0]?.garmentIds;
  const isShown = kind && areOnShow && garmentsShown(turn).some((one) => has(one, { kind }));
  return isShown ? turnOf(user, `no ${nameTraits({ kind }, '')}, ${rest.replace(phrase, '')}`, before) : turn;
}

const pronoun = /(?<=\b(?:do|does|will|would|can|with|for|about|under|over|wear|wash) )(?:it|them|those|these|that)\b/i;
const counted = /\bthe \w+ (?:one|pair|outfit|look)s?\b/i;

/** The question before, with what the correction names in it: "I asked about satin, not linen". */
function askedAgain(question: string, { typed, now }: Turn): string {
  const [place] = counted.exec(typed) ?? [];
  if (place && counted.test(question)) return question.replace(counted, place);
  const meant = nameTraits(now.wanted, '').trim();
  if (!meant) return `${question} ${typed.replace(phrase, '')}`;
  if (pronoun.test(question)) return question.replace(pronoun, `the ${meant}`);
  const words = wordsIn(question);
  // "a wool coat" as a whole, if the trench was meant
  const isReplaced = (n: number): boolean =>
    words[n]?.signs.some(([field]) => field in now.wanted || (isTrait(field) && isReplaced(n + 1))) === true;
  const at = words.findIndex((_, n) => isReplaced(n));
  const said = words.flatMap(({ word }, n) => (n === at ? meant : isReplaced(n) ? [] : word));
  return (at < 0 ? [...said, meant] : said).join(' ');
}

const lastAsked = (before: readonly Message[]) =>
  before.find(({ role, act = '' }) => role === roles.user && !reactions.has(act));

/** A line that only corrects the question before asks it again, as if it hadn't been answered. */
export function withCorrection(said: Turn): Turn {
  const turn = withSurprise(said);
  const { user, typed, text, before } = turn;
  if (!mentions(text, correcting)) return turn;
  const meant = typed.replace(phrase, '');
  const isAfterQuestion = meant !== '' && typed.slice(0, -meant.length).includes('?'); // "jeans? I meant my skirt, …"
  const corrected = isAfterQuestion ? turnOf(user, meant, before) : turn;
  if (isWhole(corrected, meant)) return corrected;
  const last = lastAsked(before);
  if (!last?.text || showing.includes(last.act!)) return turn;
  const left = before.map((message) => (message === last ? { ...last, wish: undefined, offer: undefined } : message));
  const again = turnOf(user, askedAgain(last.text, corrected), left);
  return reactions.has(again.act) ? { ...again, act: last.act! } : again;
}

const objecting = ['no', 'nope', 'what', 'huh', 'but', 'still', 'not', 'thats not', 'again'];

/** Whether she would only say again what the user has just objected to. */
export function isSaidAgain({ act, text, before }: Turn, { lines: [line], lookIds }: Reply): boolean {
  const isObjection = act === 'complaint' || mentions(text, correcting) || startsWith(text, objecting);
  const answer = before.slice(
    0,
    Math.max(
      0,
      before.findIndex(({ role }) => role === roles.user),
    ),
  );
  const said = Array.isArray(line?.text) ? line.text[0] : '{';
  const isText = !line?.shows && !lookIds && !said.includes('{'); // a verdict is about other things each time
  return isObjection && isText && answer.some((message) => message.line === said);
}

/** It has to be that likely that the line means something else. */
const likely = 0.1;

/** What else the line can mean, after the one before it. */
export function otherReadings(turn: Turn): Turn[] {
  const question = lastAsked(turn.before)?.text ?? '';
  return guessAct(`${question}. ${turn.typed}`, [])
    .filter(({ act, chance }) => act !== turn.act && chance > likely && !reactions.has(act))
    .map(({ act, chance }) => ({ ...turn, act, chance }));
}
