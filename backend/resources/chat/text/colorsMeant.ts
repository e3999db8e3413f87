import { colorNames } from '../../../content/catalog';
import chatWords from '../../../content/chatWords.json';
import { colorTypes } from '../../../content/colorTypes';
import { scoreOf } from '../../../items/score';
import type { User } from '../../../users';
import type { Message } from '../messages';
import { isAnswerTo } from '../script';
import { keptWish } from '../wish/keeping';
import type { Traits } from '../wish/wish';
import { mentions } from './plainText';
import { readWish } from './readWish';

/** Which colors the user means without naming them. */

/** The user's palette, in the shops' colors. "In my colors" asks for no white. */
const colorsOf = ({ profile }: User) =>
  colorNames.filter(
    (color) =>
      !chatWords.colors.white.shades.includes(color) && scoreOf({ cut: 't-shirt/crew', color }, profile).details.color,
  );

const recent = 16;

/** The color that the talk was about last: the user's own word for it counts before the stylist's. */
function colorNamed(before: readonly Message[]): string[] | undefined {
  const colorIn = (message?: Message) => readWish(message?.text ?? '').wanted.color;
  const asked = (answer: Message) => before.find(({ message_id }) => message_id === answer.answers);
  for (const message of before.slice(0, recent)) {
    const color = colorIn(asked(message)) ?? colorIn(message);
    if (color) return color;
  }
  return undefined;
}

/** "Something in those", but not "that is very kind". */
const ofThem = / (?:in|of|with|fit|match) (?:it|this|that|these|those|them) /;

const thatColor = ['the same', ...chatWords.it].map((it) => `${it} color`);

const ofSeason = / (spring|summer|autumn|winter) (?:color|shade|tone|palette) /;

/** "In autumn colors": those of the user's own type, if it's one of that season. */
function colorsOfSeason(user: User, text: string) {
  const season = ofSeason.exec(text.replace(' fall ', ' autumn '))?.[1];
  const types = colorTypes.filter(({ title }) => season && title.toLowerCase().endsWith(season));
  const type = types.find(({ id }) => id === user.profile.color_type_id) ?? types[0];
  return type && colorsOf({ ...user, profile: { ...user.profile, color_type_id: type.id } });
}

/** "In that color", "one of those colors", or "the colors that suit me". */
export function colorMeant(user: User, text: string, before: readonly Message[]): Traits {
  const { color: kept = [] } = keptWish(before).wanted;
  const hasHeard = before.slice(0, 2).some(({ line }) => isAnswerTo('my colors', line));
  const isOfThose = mentions(text, chatWords.those_colors) || (hasHeard && ofThem.test(text));
  let color: readonly string[] | undefined = colorsOfSeason(user, text);
  if (color) return { color: [...color] };
  if (mentions(text, chatWords.own_colors) || (isOfThose && hasHeard)) color = colorsOf(user);
  else if (isOfThose && kept.length > 1) color = kept;
  else if (mentions(text, thatColor) || / in (?:that|this)(?: then| please| instead|[ ,])*$/.test(text))
    color = colorNamed(before);
  return color?.length ? { color: [...color] } : {};
}
