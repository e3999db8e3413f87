import type { Clause } from './clauses';
import { phrasesIn } from './phrases';
import { plain } from './plainText';

/** What "it" is, if the same text says so: "I never know what to do with scarves, how do you wear them?" */

const looks = ['color', 'material', 'print', 'shape'];

/** The last garment that a text names, with its looks: "burgundy wool skirt". */
function thingIn(text: string): string | undefined {
  const phrases = phrasesIn(plain(text));
  const at = phrases.findLastIndex(({ signs }) => signs.some(([field]) => field === 'kind'));
  if (at < 0) return undefined;
  const first = phrases.slice(0, at).findLastIndex(({ signs }) => !signs.some(([field]) => looks.includes(field))) + 1;
  const named = phrases.slice(first, at + 1);
  return named.map(({ phrase }) => phrase).join(' ');
}

/** The thing beside "instead of" in "what do I wear instead of the white shirt?" */
function replacedIn(text: string) {
  const phrases = phrasesIn(plain(/\binstead of (.+)/i.exec(text)?.[1] ?? ''));
  const kind = phrases.find(({ signs }) => signs.some(([field]) => field === 'kind'))?.phrase;
  const look = phrases.find(({ signs }) => signs.some(([field]) => looks.includes(field)))?.phrase;
  return kind && look && { kind, look };
}

const anyOpinion =
  /^(?:(?:so|and|but|well),? )?(?:what do (?:you|u) (?:say|think)|thoughts|any thoughts|opinions?|yes or no|yay or nay)\W*$/i;

const handling =
  /\b(?:wear|style|mix|combine|pair|clean|wash|fold|store|iron|tie|pull off) (?:it|them|those|these|that|this)\b/i;
const pronoun = /\b(?:it|them|those|these|that|this)\b/i;

/**
 * What can be done with a thing depends on the thing, and "what do you say?" on what was said; other questions are
 * understood without that.
 */
export const withReferences = (clauses: readonly Clause[]): Clause[] =>
  clauses.map((clause, n) => {
    const replaced = clause.isAsked && replacedIn(clause.text);
    if (replaced) return { text: `show me another ${replaced.kind}, not ${replaced.look}`, isAsked: false };
    const isOpinion = anyOpinion.test(clause.text);
    const isHandling = clause.isAsked && handling.test(clause.text);
    const before = clauses.slice(0, n).map(({ text }) => text);
    const thing = isHandling || isOpinion ? thingIn(before.join(' , ')) : undefined;
    if (thing && isOpinion) return { text: `is ${thing} ok?`, isAsked: true };
    return thing ? { ...clause, text: clause.text.replace(pronoun, thing) } : clause;
  });
