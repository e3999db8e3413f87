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

const currency = '[$€£]|dollars?|bucks?|euros?|eur|quid|pounds?';
/** But "12h" and "70th" are no sums. */
const sum = `[$€£]?(\\d{2,})(?!\\d|[.:]\\d|(?!${currency}|ish|max)[a-z])`;
const otherUnits =
  '%|°|inch|cm|mm|kg|kilo|lit|year|day|night|week|month|degree|minute|hour|kid|people|guest|piece|item|g\\b|th\\b|[ap]m\\b';
const hedges = '(?:[ .:]+(?:only|like|about|around|maybe|is|of|my|the|a))*[ .:]+';

const before =
  'under|below|less than|cheaper than|max|maximum|up to|at most|over|above|more than|between \\d+ and|budgets?|limit|exceed|spend|pay|only have|around|for';
const after = `${currency}|max|tops|at most|or less|or so|ish|in total|is my (?:limit|budget)|(?:is|would be) (?:also )?(?:ok|fine)`;
const owned = '\\b(?:i have|i had|ive|got|i said)|(?:^|[,.] ?)(?:like|maybe)';

const ways = [
  `(?<!\\b(?:im|i am) )\\b(?:${before})${hedges}${sum}(?! ?(?:${otherUnits}))`,
  `[$€£] ?${sum}`,
  `${sum} ?(?:${after})`,
  `(?:${owned})${hedges}${sum}(?= ?(?:[.,!?]|$|left|for))`, // "I've got like 80 left", but not "I have 14 bags"
].map((way) => new RegExp(way, 'g'));

/** "About 100" is near it, unless that's the budget: "I have around 100". */
const near = new RegExp(`(?<!\\b(?:budgets?|have|got|max|spend) (?:is )?)\\b(?:around|about|like) ${sum}`);
const range = /(\d{2,}) ?(?:and|to|-|–) ?[$€£]?\d{2,}/;
const atLeast = new RegExp(`\\b(?:about|anything|something) (?:over|above|more than) ${sum}`);

/** The price of a thing on show, turned down: "nice, but 140 quid", "400 bucks??", "$90, no way". */
const price = `[$€£]?\\d{2,}(?: ?(?:${currency}))?`;
const tooMuch = '(?:too|a lot|crazy|mad|steep|more than)';
const turnedDown = new RegExp(
  `\\bbut ${price}(?! ?(?:max|tops|${otherUnits}))|(?:^|[,.!?] ?|\\b(?:its|thats|omg|wow) )${price}[,.]? ?(?:\\?|no\\b|nope|for (?:an?|that|one)\\b[^,.?!]*[?!]|(?:for [^,.?!]+ )?is ${tooMuch})`,
  'g',
);
/** "609 for a cardigan, I'm 16", if that's the price of one on show. */
const reaction = new RegExp(`(\\d{2,})(?: ?(?:${currency}))? for an? `, 'g');
/** "I take the white ones for 43" */
const naming = /\b(?:for|at) [$€£]?(\d{2,})\b/g;
/** "The chalk roll-neck for 45 would be nice" */
const known = /(?<=\bthe (?:[a-z-]+ ){1,4})(?:for|at) [$€£]?\d{2,}\b/g;

/** "Forget the 80", "the 150 was only for the shoes", "I don't care what it costs" */
const anyPrice = [
  /\b(?:forget|ignore|never ?mind|drop|scrap|skip) (?:about )?(?:the |my |that )?(?:\d{2,}(?! (?:day|hour|minute))(?: limit| budget)?|price|limit|budget)/g,
  /(?:\d{2,}|limit|budget) (?:was|is) (?:only |just )*for\b/g,
  /\b(?:price|cost|money|budget)s? (?:doesnt|isnt|is not|is no|no) (?:an? )?(?:matter|issue|object|problem|important)/g,
  /\bdont (?:care|mind) (?:about |what |how |it |the |much )*(?:price|cost|money)/g,
];

export interface Prices {
  least?: number;
  most?: number;
  isCheap?: true;
  /** There's no limit any more. */
  isAny?: true;
}

/**
 * The lowest and the highest price that the user wants to pay. The last sum counts: "I thought of 40, no, up to 60". Who
 * turns down a price wants something cheap, and who takes back a limit pays any. `seen`: the prices on show.
 */
export function pricesIn(typed: string, seen: readonly number[] = []): Prices {
  const all = inFigures(typed.toLowerCase().replace(/['’]|(?<=\d),(?=\d{3})/g, ''));
  const said = anyPrice.reduce((left, way) => left.replace(way, ' '), all);
  const withoutSeen = (words: string, price: string) => (seen.includes(Number(price)) ? ' ' : words);
  const agreed = said.replace(turnedDown, ' ').replace(reaction, withoutSeen);
  const text = agreed.replace(known, ' ').replace(naming, withoutSeen);
  const last = ways
    .flatMap((way) => [...text.matchAll(way)])
    .sort((a, b) => a.index - b.index)
    .at(-1);
  if (!last && all !== said) return { isAny: true };
  if (!last) return agreed === said ? {} : { isCheap: true };
  const most = Number(last[1]);
  if (atLeast.test(text)) return { least: most };
  const least = Number(range.exec(text)?.[1]) || (near.test(text) && Math.round(most * 0.6));
  return least && least < most ? { least, most } : { most };
}

const alone =
  /^(?:(?:ok|hm|actually|no|or|and|maybe|make it|say|what about|how about|up to),? )*[$€£]?(\d{2,})[$€£]?(?: (?:then|pls|please|maybe|instead|too|as well|works|(?:is|would be) (?:ok|fine)))*[ .!?]*$/i;

/** "Actually, 150", after "under 100": a sum only because sums were the subject. */
export const sumAlone = (typed: string): number | undefined => Number(alone.exec(typed.trim())?.[1]) || undefined;
