/** Sums of money, as people name them: "under 100 pls", "my budget is like 120", "two hundred tops". */

const ones = 'one two three four five six seven eight nine'.split(' ');
const tens = 'ten twenty thirty forty fifty sixty seventy eighty ninety'.split(' ');
const valueOf = (word = '') => ones.indexOf(word) + 1 || 10 * (tens.indexOf(word) + 1);
const number = [...ones, ...tens].join('|');
const hundreds = new RegExp(`\\b(?:(?:an?|(${number})) )?hundred(?: and)?(?: (${number}))?\\b`, 'g');

/** "Two hundred and fifty bucks" as "250 bucks". */
const inFigures = (text: string) =>
  text
    .replace(hundreds, (_, count?: string, rest?: string) => `${100 * (valueOf(count) || 1) + valueOf(rest)}`)
    .replace(/\b\w+ty\b/g, (word) => `${valueOf(word) || word}`);

const sum = String.raw`[$€£~]? ?(\d{2,})(?![\d.:])`;
const hedges = '(?: (?:like|about|around|maybe|say|roughly|is|of|my|the|a))*';
const measures =
  'inch|cm|kg|year|day|night|degree|minute|hour|kid|people|guest|piece|item|outfit|euros? a|%|°|th\\b|[ap]m\\b';
const strict =
  'under|below|less than|cheaper than|max|maximum|up to|at most|budgets?|limits?|within|spend|pay|only have|between \\d+ and|' +
  '(?:not?|nothing|never|dont|wont|cant)(?: \\w+){0,3} (?:over|above|more than)';
const vague =
  '(?<!\\b(?:im|shes|hes|its|at|be|by|turning|wo?man|lady|aged?) )(?:around|about|say|(?<!\\b(?:young|old|okay|ok|fine|right|appropriate|late|good) )for)';
const clauseEnd = ' *(?:$|[,.!?;]|(?:please|pls|mark|or|if|each|total|and|but|would|is)\\b)';
const after =
  ' ?(?:[$€£]|dollar|buck|usd|eur|quid|pound|max|tops|at most|or less|or so|to spend|for (?:the whole|every|all|it|both)|is (?:my|the) (?:absolute )?(?:max|limit|budget)|range|mark)';

const ways = [
  `\\b(?:${strict})${hedges} ?${sum}(?! ?(?:${measures}))`,
  `${vague}${hedges} ?${sum}(?=${clauseEnd})`,
  `${sum}${after}\\w*`,
  `[$€£] ?${sum}`,
  `${sum}ish`,
  `(?:all|both|are|is|costs?) over ${sum}`, // "those are all over 300!"
  `(?:over )?${sum}(?=\\W*(?:forget|no way|never|nope|is too|too much))`, // "over 200? Forget it"
].map((way) => new RegExp(way, 'g'));

const range = /(\d{2,}) ?(?:and|to|-|–) ?[$€£]?\d{2,}/;

/** The prices that somebody wants to pay, and the text without them: "50 tops" asks for no tops. */
export function takeSum(said: string): { rest: string; least?: number; most?: number } {
  const text = inFigures(said.toLowerCase().replace(/['’]|(?<=\d),(?=\d{3})/g, ''));
  let rest = text;
  let most: number | undefined;
  for (const way of ways)
    rest = rest.replace(way, (_, figures: string) => {
      most = Number(figures);
      return ' , ';
    });
  const least = Number(range.exec(text)?.[1]) || undefined;
  return most ? { rest, least: least && least < most ? least : undefined, most } : { rest: said };
}
