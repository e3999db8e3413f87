import chatWords from '../../../content/chatWords.json';
import { isTrait } from '../wish/wish';
import { isDoubt, isRuleOfOthers, isWorry, questionOf, withoutReport, worryOf } from './claims';
import { beginnings, subject } from './clauseStarts';
import { phrasesIn } from './phrases';
import { isFiller, plain, startsWith } from './plainText';
import { withReferences } from './references';

/** Splits a typed text into clauses: people tell and ask things in one breath, with commas or without. */

export interface Clause {
  text: string;
  /** Whether it is a question by its form. */
  isAsked: boolean;
  /** Whether it asks if something is true, and so wants to see nothing. */
  isClaim?: boolean;
}

const negated =
  /^((?:(?:and|but|so|ok|okay|oh|hm+),? )*)(is|are|do|does|did|would|could|should|wo|ca|has|was)nt (?=(\S+) \S)/i;
const subjects = new RegExp(`^(?:${subject}|there|people|everyone)$`, 'i');

/** "Loafers or so" is no choice. */
const orSo = / or (?:so|something(?: like that)?|whatever|anything|sth|similar)(?= *(?:$|[,.!?]))/gi;

/** "Omg, 195??" */
const priceShock =
  /^(?:(?:omg|wow|ouch|jeez|yikes|jesus|god|what|seriously|um|wait)[,.!?]* )*\$?\d{2,4}(?: ?(?:dollars|bucks|euros?|pounds|\$|€|£))?(?: for (?:that|this|a \w+|\w+))?\?[?!]+$/i;

/** "Isn't silk hard to wash?" asks whether it is; "isn't my style" asks nothing. */
const withoutNegation = (text: string) =>
  text.replace(negated, (whole, before: string, verb: string, next: string) => {
    const isSubject =
      (subjects.test(next) && next !== 'my') || phrasesIn(plain(next))[0].signs.some(([field]) => isTrait(field));
    return isSubject ? `${before}${{ wo: 'will', ca: 'can' }[verb] ?? verb} ` : whole;
  });
const truth =
  /^(?:\w+,? )?(?:is it (?:really |actually )?true|is it a myth|do you agree|would you say) (?:that )?(?=\S+ \S)/i;
/** "That's a bit of a cliché, right?" */
const tag = /(?<=^\S+ \S+ \S+.*),? (?:right|huh|isnt it|arent they|dont you think)\W*$/i;
const openQuestion = ['any', 'anything', 'anyone'];

const isQuestion = (text: string) =>
  /\?\W*$/.test(text) || startsWith(plain(text), [...chatWords.questions, ...openQuestion]);

export function clausesOf(said: string): Clause[] {
  const parts = beginnings
    .reduce((texts, beginning) => texts.flatMap((text) => text.split(beginning)), [said.replace(/['’]/g, '')])
    .map((text) => withoutReport(withoutNegation(text.replace(/[\s.,;:]+$/, '').trim())))
    .map((text) => text.replace(priceShock, 'cheaper').replace(orSo, ''))
    .filter((text) => /\w/.test(text));
  const clauses: Clause[] = [];
  for (const text of parts.reverse()) {
    const [next] = clauses;
    // "oh, and …"
    if (next && isFiller(text)) clauses[0] = { ...next, text: `${text} ${next.text}` };
    else if (next && isDoubt(next.text) && !isQuestion(text))
      clauses[0] = { text: questionOf(text), isAsked: true, isClaim: true };
    else if (next && isWorry(next.text) && !startsWith(plain(text), chatWords.questions))
      clauses[0] = { text: worryOf(text), isAsked: true };
    else if (tag.test(text)) clauses.unshift({ text: questionOf(text.replace(tag, '')), isAsked: true, isClaim: true });
    else if (truth.test(text))
      clauses.unshift({ text: questionOf(text.replace(truth, '')), isAsked: true, isClaim: true });
    else if (text.includes('?') || isRuleOfOthers(text)) clauses.unshift({ text: questionOf(text), isAsked: true });
    else clauses.unshift({ text, isAsked: isQuestion(text) });
  }
  return withReferences(clauses);
}
