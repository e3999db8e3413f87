import { topicOf } from '../reading/read';
import { toMeaning } from '../script';
import { mentions, plain } from '../text/plainText';
import { readWish } from '../text/readWish';
import { type Reply, type Responder, saidBefore, type Turn } from '../turn';
import { keptWish } from '../wish/keeping';
import { type Wish } from '../wish/wish';
import { advise, whether } from './advice';

/** Clothes for somebody else: the shops' pictures follow the user's own profile, so for others there's only advice. */

const people = {
  MALE: 'husband|boyfriend|son|brother|dad|father|grandpa|grandfather|grandson|uncle|nephew',
  FEMALE: 'wife|girlfriend|daughter|sister|mum|mom|mother|grandma|grandmother|gran|nan|granddaughter|aunt|niece',
};
const pronouns = { MALE: 'he|hes|him|his', FEMALE: 'she|shes|her|hers' };
const somebody = `${people.MALE}|${people.FEMALE}|partner|friend|kid|kids|child|children|baby`;
const isIn = (words: string, text: string) => new RegExp(` (?:${words}) `).test(text);

/** What the user has said since they named that person, the newest first. */
function saidOf({ text, before }: Turn): string[] {
  const said = [text, ...saidBefore(before).slice(0, 8).map(plain)];
  return said.slice(0, said.findIndex((one) => isIn(somebody, one)) + 1 || 1);
}

/** Whether it's a man or a woman. */
const genderOf = (said: readonly string[]) =>
  said.flatMap((one) =>
    (['MALE', 'FEMALE'] as const).filter((gender) => isIn(`${people[gender]}|${pronouns[gender]}`, one)),
  )[0];

const ageOf = / (?:s?hes|theyre|s?he is|they are|aged) (\d+) (?!, \d|\d|cm |m )| (\d+) years? /;

/** Children wear other things than the rest of us. */
const adviseForChild: Responder = (turn) => {
  const topic = topicOf(`${turn.typed} kids`, "others' clothes") ?? '';
  const isForThem = /^(?:child|present|a color|match)/.test(topic);
  const usual = whether.test(turn.typed) ? 'one more question' : 'clothes for children';
  return advise(turn, "others' clothes", isForThem ? topic : usual);
};

function tellForOccasion(turn: Turn, gender: keyof typeof people, occasion?: Wish['occasion']): Reply {
  if (!occasion)
    return advise(turn, "others' clothes", gender === 'MALE' ? 'what he should wear' : 'what she should wear');
  const [{ text }] = toMeaning('what to wear', turn.text, { occasion });
  return { lines: [{ text: Array.isArray(text) ? text : text[gender] }], wish: turn.kept };
}

const giving = ['present', 'gift', 'give', 'birthday', 'get him', 'get her'];

export const adviseForOthers: Responder = (asked) => {
  const turn = { ...asked, kept: keptWish(asked.before) }; // "at most 40" is for the present
  const { typed, now, kept } = turn;
  const said = saidOf(turn);
  const [, age, years] = said.flatMap((one) => ageOf.exec(one) ?? []);
  if (Number(age ?? years) < 15) return adviseForChild(turn);
  const gender = genderOf(said);
  const occasion = said.flatMap((one) => readWish(one).occasion ?? [])[0] ?? kept.occasion;
  const isPresent = said.some((one) => mentions(one, giving));
  const topic = topicOf(typed, "others' clothes");
  const isOpen = !topic || (topic.startsWith('present') && !isPresent);
  if (isPresent) return advise(turn, "others' clothes", topic ?? 'a present  more about it');
  return gender && !now.wanted.kind && (isOpen || now.occasion)
    ? tellForOccasion(turn, gender, occasion)
    : advise(turn);
};
