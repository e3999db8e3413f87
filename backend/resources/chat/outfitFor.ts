import chatWords from '../../content/chatWords.json';
import { type Message, roles } from './messages';
import { mentions, plain } from './text/plainText';
import type { Turn } from './turn';
import { keptWish } from './wish/keeping';

/** The outfit that was for something: "the concert outfit from before", "what was I wearing on Thursday?" */

const days = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];
const dayIn = (text = '') => days.find((day) => mentions(plain(text), [day]));

/** For which day the talk was when that message came. */
const dayAt = (before: readonly Message[], at: number) =>
  before
    .slice(at)
    .flatMap(({ role, text }) => (role === roles.user ? (dayIn(text) ?? []) : []))
    .at(0);

const named = / (?:outfit|look|fit) | (?:wear|wearing|was) /;
const again = [...chatWords.back, 'again', 'back', 'before', 'remind', 'was', 'earlier', 'that one', 'which one'];

/** How many messages ago outfits were shown for the occasion or the day that the line names; the settled one, if there is. */
export function outfitsFor({ typed, text, now, before }: Turn): number | undefined {
  const day = dayIn(typed);
  if (!(day ?? now.occasion) || !named.test(text)) return undefined;
  const isOfThat = (at: number) =>
    day ? dayAt(before, at) === day : keptWish(before.slice(at)).occasion === now.occasion;
  const found = before.flatMap(({ lookIds }, at) => (lookIds && isOfThat(at) ? { at, count: lookIds.length } : []));
  return (found.find(({ count }) => count === 1) ?? found[0])?.at;
}

/** "Show me the baby shower outfit again" */
export const isAskedAgain = ({ text }: Turn) => mentions(text, again);
