import { type Garment, roleOf } from '../../../content/catalog';
import type chat from '../../../content/chat.json';
import { isInSeason, type Season, seasonality } from '../../../content/seasons';
import { isAsFormal, isForWeather, isWornFor } from '../clothes/offers';
import { mentions } from '../text/plainText';
import { readWish } from '../text/readWish';
import type { Turn } from '../turn';
import { clothes, has, isLike, isStrict, isWelcome, lookStyleOf, noWish, shadesOf, type Wish } from '../wish/wish';

/** What can be said of a thing when the user asks whether it's right for an occasion or the weather. */

type Judgment = keyof typeof chat.judged;

/** For questions about the weather, what to say of a garment that the stylist knows. */
const weather: Partial<Record<string, (garment: Garment) => Judgment>> = {
  'in the rain': (garment) => (has(garment, { material: ['rainproof'] }) ? 'dry' : 'wet'),
  'will i be cold': (garment) =>
    seasonality(garment, 'winter') > 0 && isForWeather(garment, { ...noWish, season: 'winter' }) ? 'warm' : 'cool',
  'too warm': (garment) => (seasonality(garment, 'summer') < 0 ? 'hot' : 'airy'),
};

/** What people ask besides whether a thing is right for an occasion. To that, there are written answers. */
const otherQuestions = [
  ...Object.keys(weather),
  'outshining somebody',
  'old leather as a vegan',
  'must i wear a present',
  'at my age',
  'will people stare',
  'shoes off or slippers',
  'bare arms',
  'sauna and swimming',
  'temples and church rules',
  'hats indoors',
  'shoes in snow',
  'heels on grass',
  'mud and fields',
  'on a bike',
  'on a ship',
  'same outfit again',
  'tights',
  'under it or not seen',
  'linen in winter',
];

export const isOtherQuestion = (topic: string) => otherQuestions.includes(topic);

/** "Do I need a tie?" */
export const isOfNeed = (topic: string) => topic.startsWith('do i need');
export const needs = ['need', 'a must', 'must i', 'must wear', 'have to wear', 'necessary'];

/** Too relaxed for a dinner. */
const sloppy = ['hoodie', 'joggers', 'shorts', 'skirt/mini', 'sneakers/runner', 'cap', 'beanie'];
/** Too relaxed for a wedding. */
const relaxed = [...sloppy, 'T-shirt', 'jeans', 'sneakers', 'jacket/trucker', 'jacket/bomber'];
/** Too much for the day. */
const festive = ['dress/slip', 'heels/sandal'];
/** No T-shirt is too relaxed in these. */
const shining = { material: ['sequined', 'satin', 'silk', 'velvet', 'lace'] };

/** What is worn in the other half of the year only. */
function judgeOffSeason(garment: Garment, season: Season): Judgment {
  if (!has(garment, clothes)) return 'off_season';
  return season === 'summer' ? 'hot' : 'cool';
}

function judgeThere(garment: Garment, occasion: NonNullable<Wish['occasion']>): Judgment {
  const is = (kind: string[]) => has(garment, { kind });
  const style = lookStyleOf({ ...noWish, occasion });
  if (isLike(occasion, 'sport') && !isWornFor(style, garment)) return 'unsporting';
  const isNeat = style === 3 || style === 4;
  if (isNeat && !has(garment, shining) && is(isStrict({ occasion }) ? relaxed : sloppy)) return 'too_relaxed';
  return style !== 4 && is(festive) ? 'too_festive' : 'right';
}

/** "Do I need a scarf?" To "do I need a tie?", there's a written answer. */
function judgeNeed(garment: Garment, { season }: Wish): Judgment | undefined {
  if (roleOf(garment) === 'bag') return 'to_carry';
  if (season === 'winter' && seasonality(garment, season) > 0) return 'needed';
  return roleOf(garment) === 'small' ? 'optional' : undefined;
}

/** What the others wear, or how the place is. */
export const company = new RegExp(
  ` (?:${[
    'everyone|everybody|they all|theyre all|the others|most people|people|colleague|team|guy',
    '(?:he|she|they|boss|host|date|interviewer|friend|sister|husband|boyfriend) (?:\\S+ ){0,3}(?:wear|wearing|in)',
  ].join('|')}) [^,]*`,
);
const measures = / (?:(?:too|over|under) ?(?:dressed|dressy|formal|fancy|smart|casual|relaxed)) /g;

export type Formality = 'casual' | 'elegant';

/** How dressed up the others will be: "everyone else is in jeans", "am I overdressed if it's super casual?" */
export function formalityOfOthers(text: string): Formality | undefined {
  const [others] = company.exec(text) ?? [];
  if (!others && text.search(measures) < 0) return undefined;
  const { formality, wanted } = readWish(others ?? text.replace(measures, ' , '));
  if (formality === 'casual' || formality === 'elegant') return formality;
  if (!others || !wanted.kind) return undefined;
  return relaxed.includes(wanted.kind[0]) ? 'casual' : 'elegant';
}

/** Who asks how they look beside others is dressed in another way, unless we know better. */
export function judgeBesideOthers(garment: Garment | undefined, others: Formality): Judgment {
  const isRelaxed = garment ? isAsFormal(garment, { ...noWish, formality: 'casual' }) : others === 'elegant';
  if (isRelaxed === (others === 'casual')) return 'alike';
  return isRelaxed ? 'plainer' : 'smarter';
}

/** A scarf in a bright color is no offense, and white shirts belong under dark suits. */
function judgeClash(garment: Garment, color: string): Judgment {
  const role = roleOf(garment);
  if (role === 'small') return 'small_touch';
  return role === 'top' && shadesOf('white').includes(color) ? 'underneath' : 'clash';
}

/** What can be said of the very thing; undefined if the question is about something else. */
export function judge({ text, now, wish }: Turn, topic: string, garment: Garment, color: string): Judgment | undefined {
  const { occasion, formality } = wish;
  if (mentions(text, needs)) return isOtherQuestion(topic) || isOfNeed(topic) ? undefined : judgeNeed(garment, wish);
  if (has(garment, clothes) && weather[topic]) return weather[topic](garment);
  if (isOtherQuestion(topic)) return undefined;
  if (occasion && color && !isWelcome({ ...garment, color }, { ...noWish, occasion }))
    return judgeClash(garment, color);
  if (now.season && !isInSeason(garment, now.season)) return judgeOffSeason(garment, now.season);
  if (occasion) return judgeThere(garment, occasion);
  if (now.formality) return isAsFormal(garment, { ...noWish, formality }) ? 'enough' : 'not_enough';
  if (now.season && has(garment, clothes))
    return weather[now.season === 'winter' ? 'will i be cold' : 'too warm']!(garment);
  return has(garment, { kind: relaxed }) ? 'among_friends' : 'anywhere';
}
