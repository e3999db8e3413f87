import { type Thing, thingsIn } from '../clothes/things';
import type { Message } from '../messages';
import type { Reading } from '../reading/read';
import { plain } from '../text/plainText';
import { readWish } from '../text/readWish';
import { entriesOf, isEmpty, type Traits, type Wish } from './wish';

/** What the thing that is asked for has to go with, where the reader takes that for a wish, too. */

/** What is wanted without the company, unless it's asked for, too. */
const without = (wanted: Traits, company: Traits, asked: Traits = {}): Traits =>
  Object.fromEntries(
    entriesOf(wanted)
      .map(([trait, names]) => [
        trait,
        names.filter((name) => asked[trait]?.includes(name) || !company[trait]?.includes(name)),
      ])
      .filter(([, names]) => names.length),
  );

const share = (one: Traits, other: Traits) =>
  entriesOf(one).some(([trait, names]) => names.some((name) => other[trait]?.includes(name)));

const add = (one: Traits, other: Traits): Traits =>
  entriesOf(other).reduce(
    (all, [trait, names]) => ({ ...all, [trait]: [...new Set([...(all[trait] ?? []), ...names])] }),
    one,
  );

/** "What would I wear it with?", "what can I wear with them?", "show me an outfit with that" */
const withIt =
  / (?:it|this|that|these|those|them) with(?: from my | in my |[ ,]*$)| wear with (?:it|them) | with (?:it|this|that|these|those|them) (?:,|$)| the \S+ to (?:it|that|them) (?:,|$)/;
/** "The sienna one! What shoes do I have for that?", "The blouse is nice. Would it work with the skirt?" */
const itNamed = /^(.*[.!]) (.*\b(?:(?:for|to|with|w) (?:it|that|them)|(?:it|they) (?:work|go) with)\b.*)/i;

/** "Do I have a scarf for that?", when "that" is the wedding of which the user has just told. */
function occasionMeant(text: string, before: readonly Message[]): Pick<Wish, 'occasion' | 'season'> | undefined {
  const [last, former] = before.flatMap(({ wish }) => wish ?? []);
  const isMeant = / for (?:it|this|that) (?:,|$)/.test(text) && last?.occasion !== former?.occasion;
  return isMeant ? { occasion: last.occasion, ...(last.season && { season: last.season }) } : undefined;
}

/** Tells what the thing that is asked for has to go with: something that the line names, or "it". */
export function withCompany(line: Reading, typed: string, before: readonly Message[]): Reading {
  const text = plain(typed);
  const reading = withThingsBeside(line, typed);
  const { now, beside } = reading;
  const occasion = occasionMeant(text, before);
  if (occasion) return { ...reading, now: { ...now, ...occasion }, isBesideIt: false };
  const [, said = '', asked = ''] = itNamed.exec(typed) ?? [];
  const it = readWish(said).wanted;
  const isBesideIt = reading.isBesideIt || !isEmpty(it) || withIt.test(text);
  if (isEmpty(it) || !isEmpty(beside)) return { ...reading, isBesideIt };
  return {
    ...reading,
    now: { ...now, wanted: without(now.wanted, it, readWish(asked).wanted) },
    beside: it,
    isBesideIt,
  };
}

/** "Low heels for the dress" asks for no dress, and "what goes over the spruce skirt?" for nothing else in spruce. */
function withThingsBeside(reading: Reading, typed: string): Reading {
  const { now, beside } = reading;
  const things = thingsIn(typed).filter(({ traits }) => traits.kind);
  const isWanted = ({ traits }: Thing) => isEmpty(without(traits, now.wanted));
  const refused = { kind: now.unwanted.flatMap(({ kind = [] }) => kind) };
  const isPartOf = (others: Traits, thing: Thing) => share(others, thing.traits) && !isWanted(thing);
  const isCompany = things.length > 1 || beside.kind; // but "what's the silk blouse?" asks for it
  const company = things.filter((thing) => isCompany && isPartOf(beside, thing));
  const apart = things.filter((thing) => company.includes(thing) || isPartOf(refused, thing));
  const asked = things.filter((thing) => !apart.includes(thing)).reduce((all, { traits }) => add(all, traits), {});
  return {
    ...reading,
    now: { ...now, wanted: apart.reduce((left, { traits }) => without(left, traits, asked), now.wanted) },
    beside: company.reduce((all, { traits }) => add(all, traits), beside),
  };
}
