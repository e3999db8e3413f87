import chatWords from '../../../content/chatWords.json';
import { isTrait } from '../wish/wish';
import { type Phrase, phrasesIn, type Sign } from './phrases';

/** Splits a text into what is wanted and what is refused. */

export interface Part {
  phrases: Phrase[];
  isRefused: boolean;
  /** It names what the thing is worn with. */
  isBeside?: boolean;
}

const names = ({ signs }: Phrase, field: Sign[0]) => signs.some(([other]) => other === field);
const isNamed = (phrase: Phrase) => phrase.signs.some(([field]) => isTrait(field));
const textOf = (phrases: readonly Phrase[]) => phrases.map(({ phrase }) => phrase).join(' ');

const self =
  /(?:^| )(?:im|hes|shes)(?: (?:a|bit|little|kinda|kind of|sort of|quite|pretty|very|really|so|too|just|not|about|and|tall|only|\d+|,|m|cm|ft|feet|kg))*$/;

/** "I'm kinda short", or "I have gray hair": what people are like, not clothes. */
function withoutLooks(phrase: Phrase, n: number, all: readonly Phrase[]): Phrase {
  const isOfPeople = chatWords.not_worn.includes(all[n + 1]?.phrase) || self.test(textOf(all.slice(0, n)));
  return isOfPeople ? { ...phrase, signs: phrase.signs.filter(([field]) => !isLook(field)) } : phrase;
}
const isLook = (field: Sign[0]) => ['shape', 'color', 'material', 'tone'].includes(field);

const prefers = / (?:prefer|choose|any day) /;

/** "I prefer sneakers to heels", but not "I prefer jeans to work". */
const isLess = (all: readonly Phrase[], n: number) =>
  ['to', 'over'].includes(all[n].phrase) && prefers.test(` ${textOf(all)} `) && all.slice(n + 1, n + 3).some(isNamed);

/** "A coat that fits over a suit", or "a shirt for the blazer", asks for one thing. */
const isUnderneath = (all: readonly Phrase[], n: number) =>
  all.slice(n + 1, n + 4).some((phrase) => names(phrase, 'kind')) &&
  (['over', 'under', 'underneath'].includes(all[n].phrase) ||
    (all[n].phrase === 'for' && ['the', 'my', 'this', 'that'].includes(all[n + 1].phrase)));

/** "No skirts, dresses or heels" is one refusal. */
const isListed = (all: readonly Phrase[], n: number) =>
  all[n].phrase === ',' && all[n + 1] && isNamed(all[n + 1]) && / or /.test(textOf(all.slice(n + 1)).split(' ,')[0]);

/** "I look like a tourist in beige", but not "I look great in red". */
const badLook =
  / (?:look|feel) (?:like (?:an?|my|some|im) (?:[^ ,]+ ){1,4}|(?:so |really |very |too )*(?:old|fat|pale|tired|ill|sick|dead|silly|stupid|ridiculous|terrible|boring|frumpy|cheap|huge|naked|exposed|uncomfortable|weird|strange|ugly|horrible|wrong) )in /g;

/** "I don't really wear dresses" */
const adverb = /(?<= (?:dont|never|cant|wont|not)) (?:really|actually|usually|normally|often|ever|even) /g;

/** "Not too pink" */
const color = Object.values(chatWords.colors).flatMap(({ words }) => words);
const paler = new RegExp(` (?:not|isnt|nothing) (?:too|so|that|very) (?=(?:${color.join('|')}) )`, 'g');

/** "Navy is too harsh" refuses navy, but "the coat is too big" refuses no coats. */
const isTooMuch = (said: readonly Phrase[]) =>
  ['is', 'are', 'look'].includes(said.at(-1)?.phrase ?? '') &&
  said.some(isNamed) &&
  !said.some((phrase) => names(phrase, 'kind'));

/** The parts of a plain text, without what is taken back: "jeans, no wait, a skirt". */
export function partsOf(text: string): Part[] {
  const said = text.replace(badLook, ' look awful in ').replace(paler, ' muted ').replace(adverb, ' ');
  const all = phrasesIn(said).map(withoutLooks);
  let parts: Part[] = [{ phrases: [], isRefused: false }];
  const begin = (phrase: Phrase, isRefused = false, isBeside = false) =>
    parts.push({ phrases: [phrase], isRefused, isBeside });
  for (const [n, phrase] of all.entries()) {
    const { phrases, isRefused } = parts.at(-1)!;
    // "hoodies too, please" refuses nothing
    const isAlso = phrase.phrase === 'too' && !all[n + 1]?.signs.some(([field]) => field !== 'turn');
    const isRefusal = (names(phrase, 'refusal') && !isAlso) || (isLess(all, n) && phrases.some(isNamed));
    // "no problem", "no lipstick advice"
    if ((isRefusal || isRefused) && chatWords.matters.includes(all[n + 1]?.phrase)) continue;
    // "black I've had enough of", "skirts? No", but not "warm or not"
    const isLast = [',', undefined].includes(all[n + 1]?.phrase) && all[n - 1]?.phrase !== 'or';
    const isAfterwards =
      names(phrase, 'dislike') || (isRefusal && isLast && n > 0) || (isAlso && isTooMuch(all.slice(0, n)) && !isLast);
    if (isRefusal && !isAfterwards) begin(phrase, true);
    else if (isUnderneath(all, n) && phrases.some(isNamed)) begin({ ...phrase, signs: [] }, false, true);
    else if (names(phrase, 'turn') && !(isRefused && isListed(all, n))) begin(phrase);
    else if (isAfterwards && (!isRefused || all[n - 1].phrase === 'too')) {
      // "heels kill me", "wool is too itchy", or "skirts? No thanks"
      const disliked = parts.findLast((part) => part.phrases.some(isNamed));
      Object.assign(disliked ?? {}, { isRefused: true });
      begin(disliked ? { ...phrase, signs: [] } : phrase);
    } else if (names(phrase, 'anew') && all.slice(n + 1).some(({ signs }) => signs.length)) {
      // but "teal might be nice, actually" takes nothing back
      parts = parts.filter((part) => part.isRefused);
      begin(phrase);
    } else if (names(phrase, 'restored'))
      Object.assign(parts.findLast((part) => part.isRefused) ?? {}, { isRefused: false });
    else phrases.push(phrase);
  }
  return parts;
}
