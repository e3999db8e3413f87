import { type Thing, thingsIn } from '../clothes/things';
import type { Reading } from '../reading/read';
import { readWish } from '../text/readWish';
import { entriesOf, isEmpty, type Traits } from './wish';

/** What the thing that is asked for has to go with, where the reader takes that for a wish, too. */

const sentence = /[^.!?]+[.!?]*/g;
const pronoun = /\b(?:it|this|that|these|those|them)\b/i;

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

/** "Low heels for the dress" asks for no dress, and "what goes over the spruce skirt?" for nothing else in spruce. */
export function withCompany(reading: Reading, typed: string): Reading {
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

/** "The green sweater is nice! Do I have jeans that go with it?" */
export function withItNamed(reading: Reading, typed: string): Reading {
  const { now, beside, isBesideIt } = reading;
  const said = typed.match(sentence) ?? [];
  const at = said.findIndex((part) => pronoun.test(part));
  if (!isBesideIt || !isEmpty(beside) || at < 1) return reading;
  const it = readWish(said.slice(0, at).join(' ')).wanted;
  const asked = readWish(said.slice(at).join(' ')).wanted;
  return { ...reading, now: { ...now, wanted: without(now.wanted, it, asked) }, beside: it };
}
