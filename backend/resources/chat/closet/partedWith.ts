import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { ownWith } from '../clothes/picks';
import { thingOf, thingsIn } from '../clothes/things';
import { garmentNamedSince } from '../pointedAt';
import { namesOfAll } from '../script';
import { garmentsShown } from '../shown';
import { mentions, plain } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { has, type Traits } from '../wish/wish';

/** What the user gives away, sells, or throws out. */

const sentence = /[^.!?]+[.!?]*/g;

/** "I didn't say throw it out" */
const denial = / (?:didnt|never|not) (?:say|said|mean|meant) /;

/** "Keep it or throw it out" */
const isOpen = (said: string) => said.endsWith('?') || / keep (?:\S+ )?or | or keep /.test(plain(said));

/** The line up to each farewell: "My red skirt is too small. It can go." But "shall I sell it?" is none. */
const farewellsIn = (typed: string) =>
  Array.from(typed.matchAll(sentence)).flatMap(({ 0: said, index }) => {
    const isFarewell = mentions(plain(said), closetWords.parting) && !denial.test(plain(said)) && !isOpen(said);
    return isFarewell ? typed.slice(0, index + said.length) : [];
  });

/** The own things that the user parts with. Of several, it's unclear which are meant. */
export function partedWith(turn: Turn): Traits[] {
  const { user, typed } = turn;
  return farewellsIn(typed).flatMap((said) => {
    const { traits = {} } = thingsIn(said).at(-1) ?? {};
    const since = garmentNamedSince(turn);
    const inMind = since ? [since] : garmentsShown(turn);
    const meant = traits.kind ? ownWith(user, traits) : inMind.filter((one) => has(one, traits)); // "the blue ones"
    return meant.length === 1 && 'image_id' in meant[0] ? thingOf(meant[0]).traits : [];
  });
}

/** The user's own garments with these traits, without those they have parted with. */
export const ownLeft = ({ user, wish }: Turn, traits: Traits) =>
  ownWith(user, traits).filter((one) => !wish.gone?.some((gone) => has(one, gone)));

/** "Away with them. Which tops do I have?" wants an answer to the question. */
const questions = ['my closet', 'my outfits', 'what with', 'items', 'outfits'];

/** The answer to a line by which the user parts with something. */
export function bidFarewell(turn: Turn): Reply | undefined {
  const { user, typed, text, act, kept } = turn;
  if (denial.test(text) && mentions(text, closetWords.parting))
    return { lines: chat.own.not_parted, wish: kept, isSorry: true };
  const items = partedWith(turn).flatMap((traits) => ownWith(user, traits));
  const isSorting = act === 'declutter' && !typed.endsWith('?') && farewellsIn(typed).length > 0;
  if (questions.includes(act) || (!items.length && !isSorting)) return undefined;
  return { lines: chat.own.parted, facts: { item: items.length ? [namesOfAll(items)] : undefined }, wish: kept };
}
