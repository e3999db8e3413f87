import chatWords from '../../../content/chatWords.json';
import { isAnswerTo, type MeaningWithText, toMeaning } from '../script';
import type { Meaning } from '../text/meaning';
import { mentions, plain, startsWith } from '../text/plainText';
import type { Turn } from '../turn';
import { saysNothing } from '../wish/wish';

/** Signs of distress come before all talk of clothes. Also questions about the advice just given. */

/** After any of these, a kind word is right. */
export const told: Meaning[] = [
  'mishap',
  'good news',
  'bad day',
  'insecure',
  'praise',
  'laugh',
  'doubt',
  'wait',
  'i have',
  'love',
];
const distressed = 0.25;

/** What a user in distress may reply. A question about clothes gets its usual answer. */
const reactions: Meaning[] = [
  ...told,
  'remark',
  'yes',
  'no',
  'thanks',
  'bye',
  'help',
  'complaint',
  'who are you',
  'off topic',
];

/** A user in distress is led to people who can help: better once too often than once too rarely. */
export function comfort({ text, aside, now, meanings, before: [newest] }: Turn, meaning: Meaning) {
  const help = toMeaning('distress');
  const isDistressed = meanings.some((one) => one.meaning === 'distress' && one.chance > distressed);
  const all = `${text}${plain(aside)}`;
  // "I can't go on like this, I have nothing to wear"
  const isWeary = mentions(all, chatWords.weariness);
  const isOfClothes = isWeary && mentions(all, chatWords.about_clothes);
  if (((isDistressed || isWeary) && !isOfClothes) || mentions(all, chatWords.distress)) return help;
  const wasDistressed = isAnswerTo('distress', newest?.line) || isAnswerTo('after distress', newest?.line);
  const isReaction = reactions.includes(meaning) && saysNothing(now);
  return wasDistressed && isReaction ? toMeaning('after distress') : undefined;
}

const unsure = 0.3;
const mending: MeaningWithText[] = ['stains', 'care', 'creases', 'after mending'];
const further: Meaning[] = ['details', 'together', 'doubt', 'forecast', 'allowed', 'price'];

/** "Will it come out?" is about the stain, not about what was shown before. */
export const asksOfMending = ({ text, now, meanings, before: [newest] }: Turn, meaning: Meaning) =>
  (further.includes(meaning) || (meanings[0].chance < unsure && startsWith(text, chatWords.questions))) &&
  !now.occasion &&
  !now.unwanted.length &&
  Object.keys(now.wanted).every((trait) => trait === 'material') &&
  !startsWith(text, ['why']) &&
  mending.some((topic) => isAnswerTo(topic, newest?.line));
