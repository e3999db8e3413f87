/** Sums of money, as people name them when they ask for clothes: "under 100 pls", "my budget is like 120", "two hundred tops". */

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

const sum = String.raw`(\d{2,})(?!\d|[.:]\d)`;
const before =
  'under|below|less than|cheaper than|max|maximum|up to|at (?:the )?most|over|above|more than|can do|between \\d+ and|budgets?|limit|within|spend|pay|only have|around|for';
const hedges = '(?:[ .:]+(?:like|about|around|maybe|say|roughly|is|of|my|the|a))*[ .:]+';
const measures =
  'inch|cm|mm|kg|kilo|g\\b|lit|year|day|night|week|month|degree|minute|hour|kid|people|guest|piece|item|th\\b|[ap]m\\b';
const after =
  '(?:is )?(?:my |the )?(?:whole |total |entire )?(?:limit|max|budget)|[$€£]|dollar|buck|usd|eur|quid|pound|max|tops|at (?:the )?most|or less|or so|ish|in total|all in';

/** "I've got like 80 left", but not "I have 14 bags". */
const owned = `(?:\\bi(?:ve| have)? (?:only |just )?(?:got|have|had)|(?:^|[,.] ?)(?:only |just )?(?:got|about|around|like|maybe)|\\bi said)${hedges}${sum}(?= ?(?:[.,!?]|$|around|to spend|left|for|this|and|but|in))`;

const ways = [
  `(?<!\\b(?:im|i am|hes|shes|theyre) )\\b(?:${before})${hedges}${sum}(?! ?(?:%|°|${measures}))`,
  `(?<!lost )\\b${sum} ?(?:${after})`,
  `[$€£] ?${sum}`,
  owned,
].map((way) => new RegExp(way, 'g'));

/** The price of a thing on show, turned down: "nice, but 140 quid", "400 bucks??", "$90, no way". */
const money = String.raw`[$€£]?\d{2,}(?:\.\d\d)?(?: ?(?:[$€£]|(?:dollar|buck|euro|pound)s?|usd|eur|quid)(?![a-z]))?`;
const refusal = String.raw`[,.]? ?(?:\?|no\b|nope|cant|is (?:way )?too|is a lot)`;
const turnedDown = new RegExp(
  `\\bbut ${money}(?! ?(?:max|tops|is my|${measures}))|(?:^|[,.!?] ?|\\b(?:its|thats|are|theyre|omg|wow|what) )${money}${refusal}`,
  'g',
);

const range = /(\d{2,}) ?(?:and|to|-|–) ?[$€£]?\d{2,}/;

/**
 * The lowest and the highest price that the user wants to pay. The last sum counts: "I thought of 40, no, up to 60". Who
 * turns down a price wants something cheap.
 */
export function pricesIn(typed: string): { least?: number; most?: number; isCheap?: true } {
  const said = inFigures(typed.toLowerCase().replace(/['’]|(?<=\d),(?=\d{3})/g, ''));
  const text = said.replace(turnedDown, ' ');
  const last = ways
    .flatMap((way) => [...text.matchAll(way)])
    .sort((a, b) => a.index - b.index)
    .at(-1);
  if (!last) return text === said ? {} : { isCheap: true };
  const most = Number(last[1]);
  const least = Number(range.exec(text)?.[1]);
  return least < most ? { least, most } : { most };
}
