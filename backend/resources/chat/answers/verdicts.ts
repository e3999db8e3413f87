import { type Garment, roleOf } from '../../../content/catalog';
import type chat from '../../../content/chat.json';
import { isInSeason, seasonality } from '../../../content/seasons';
import { isAsFormal, isWornFor } from '../clothes/offers';
import { mentions } from '../text/plainText';
import type { Turn } from '../turn';
import { clothes, has, isLike, isStrict, isWelcome, lookStyleOf, noWish, type Wish } from '../wish/wish';

/** What can be said of a thing when the user asks whether it's right for an occasion or the weather. */

type Judgment = keyof typeof chat.judged;

/** For questions about the weather, what to say of a garment that the stylist knows. */
const weather: Partial<Record<string, (garment: Garment) => Judgment>> = {
  'in the rain': (garment) => (has(garment, { material: ['rainproof'] }) ? 'dry' : 'wet'),
  'will i be cold': (garment) => (seasonality(garment, 'winter') > 0 ? 'warm' : 'cool'),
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
  'do i need a tie',
  'do i need a jacket',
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

const needs = ['need', 'must', 'have to', 'necessary'];
export const isOtherQuestion = (topic: string, text?: string) =>
  otherQuestions.includes(topic) && (!text || !topic.startsWith('do i need') || mentions(text, needs));

/** Too relaxed for a dinner. */
const sloppy = ['hoodie', 'joggers', 'shorts', 'sneakers/runner', 'cap', 'beanie'];
/** Too relaxed for a wedding. */
const relaxed = [...sloppy, 'T-shirt', 'jeans', 'sneakers', 'jacket/trucker', 'jacket/bomber'];
/** Too much for the day. */
const festive = ['dress/slip', 'heels/sandal'];

function judgeThere(garment: Garment, occasion: NonNullable<Wish['occasion']>, season: Wish['season']) {
  const is = (kind: string[]) => has(garment, { kind });
  const style = lookStyleOf({ ...noWish, occasion });
  if (season && !isInSeason(garment, season)) return season === 'summer' ? 'hot' : 'cool';
  if (isLike(occasion, 'sport') && !isWornFor(style, garment)) return 'unsporting';
  const isNeat = style === 3 || style === 4;
  if (isNeat && is(isStrict({ occasion }) ? relaxed : sloppy)) return 'too_relaxed';
  return style !== 4 && style !== 6 && is(festive) ? 'too_festive' : 'right';
}

/** "Do I need a scarf?" To "do I need a tie?", there's a written answer. */
function judgeNeed(garment: Garment, season: Wish['season']): Judgment | undefined {
  if (!['bag', 'small'].includes(`${roleOf(garment)}`)) return undefined;
  return season === 'winter' && seasonality(garment, season) > 0 ? 'needed' : 'optional';
}

/** What can be said of the very thing; undefined if the question is about something else. */
export function judge(
  { text, now, wish }: Turn,
  topic: string,
  garment: Garment,
  color?: string,
): Judgment | undefined {
  const { occasion, season, formality } = wish;
  const isOfWeather = season ?? wish.isRainy ?? topic === 'will i be cold';
  if (isOfWeather && has(garment, clothes) && weather[topic]) return weather[topic](garment);
  if (mentions(text, needs) && !mentions(text, ['enough'])) return judgeNeed(garment, season);
  if (isOtherQuestion(topic, text)) return undefined;
  if (occasion && color && !isWelcome({ ...garment, color }, { ...noWish, occasion })) return 'clash';
  if (occasion) return judgeThere(garment, occasion, season);
  if (now.formality) return isAsFormal(garment, { ...noWish, formality }) ? 'enough' : 'not_enough';
  return has(garment, { kind: relaxed }) ? 'among_friends' : 'anywhere';
}
