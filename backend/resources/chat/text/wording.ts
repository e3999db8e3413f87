import chatWords from '../../../content/chatWords.json';
import { isLearned, type Meaning, meaningsOf } from './meaning';
import { plain, startsWith } from './plainText';

/** The same question is asked in many ways: what says nothing of it goes, and the rest gets the usual words. */

const question = '(?:what|which|how|where|when|why|who|is|are|does|do|can|could|should)\\b';
const asking = `(?:(?:can|could|would) you (?:please )?tell me|do you know|i never know|i(?:['’]?m| am| was)? (?:just )?wonder(?:ing)?)(?=,? ${question})`;
const filler = `ok+|okay|so+|(?:and|also)(?=,? ${question})|well|u+h*m+|hm+|btw|by the way|anyways?|alright|right|(?:i have )?(?:an? |one |just an? |just one )?(?:(?:more |last |quick |other |another )*question|(?:more |last |quick |other )+thing)|${asking}`;
const greeting = 'he+y+|hi+|hello|oh|sorry';
/** "So no black?" keeps its "so". */
const beginning = (words: string) => new RegExp(`^(?:(?:${words})\\b[\\s,.:;!-]*)+(?!\\s*(?:no|not)\\b)`, 'i');
const end = (words: string) => new RegExp(`(?:[\\s,.!]+(?:${words}))+(?=\\W*$)`, 'i');
const fillers = [beginning(filler), end('pls|plz|please|tho|though|lol|haha|remember')];
/** "Hi, dad here" and "perfect, thanks" say nothing else. */
const courtesies = [
  beginning(`${filler}|${greeting}`),
  end('pls|plz|please|tho|though|lol|haha|remember|thanks|thank you|thx|ty'),
];

const usual: [RegExp, string][] = [
  [/\bwhat(?:['’]?s| is| are| would be) the (?:best|right|easiest) ways? to\b/i, 'how do i'],
  [/\bwhat(?:['’]?s| is| would be) (?:good|best|nice|right|appropriate|ok|okay|fine) to wear\b/i, 'what do i wear'],
  [
    /\bwhat (?:should i (?:not|never)|shouldn['’]?t i|ought i not|do i never|can['’]?t i) (?:wear|put on|put|have)\b(?: to\b)?/i,
    'what should i avoid at',
  ],
  [/\b(what|how|why|where|who) (?:on earth|the hell|the heck|in the world) /i, '$1 '],
  [/^((?:is|are) .+?) (?:still worn|still fashionable|still in fashion|in fashion|back in|in again)\b/i, '$1 still in'],
  [/\b(?:maybe|about|around|like) (\d{2,4})(?= (?:this month|altogether|in all|in total)\b)/i, 'under $1 dollars'],
  [/\bwhat not to wear\b(?: to\b)?/i, 'what should i avoid at'],
  [/\bis it (?:ok|okay|fine|alright|all right) if i\b/i, 'can i'],
  [/\bi(?:['’]?m| am) looking for something\b/i, 'i need something'],
  [/\bmy (?:things|stuff)\b/i, 'my clothes'],
  [/\bi(?:['’]?m| am) (?:usually |normally |mostly )?(?:an? (?:size )?|size )(\d+)\b(?![ -]*year)/i, 'my size is $1'],
];

const without = (text: string, words: RegExp[]) => words.reduce((left, some) => left.replace(some, ''), text.trim());

/** "Ok cool thx" is all courtesy. */
const courteous: Meaning[] = ['hello', 'thanks', 'bye', 'praise', 'yes', 'no', 'laugh', 'love', 'wait'];

/** "And bags?" or "ok those" is too short to lose a word. */
const least = 3;

export function inUsualWords(typed: string): string {
  if (isLearned(meaningsOf(typed))) return typed;
  const asked = without(typed, courtesies);
  const isAll =
    startsWith(plain(asked), [...chatWords.questions, ...chatWords.requests]) || isLearned(meaningsOf(asked));
  const isCourtesy = courteous.includes(meaningsOf(typed)[0].meaning);
  const text = isAll ? asked : isCourtesy ? typed : without(typed, fillers);
  return usual.reduce(
    (said, [way, words]) => said.replace(way, words),
    text.split(/\s+/).length < least ? typed : text,
  );
}
