import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { garmentNamed } from '../clothes/picks';
import { nameOf, toColor, toMeaning } from '../script';
import { garmentsShown } from '../shown';
import { isReadable, mentions, startsWith, strangeWordIn } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { describe, noWish } from '../wish/wish';

/** What the stylist says when she isn't sure what is meant: she names what she did understand, or what she didn't. */

/** Below these chances, three guesses out of four are wrong. */
const least = { asked: 0.25, told: 0.2 };

/** "Are you sure?" is short; in longer questions, doubts are a guess. */
const isGuess = ({ isAsked, text, meanings: [first] }: Turn) =>
  isAsked && first.meaning === 'doubt' && first.chance < 0.7 && text.split(' ').length > 6;

export const isUnsure = (turn: Turn) =>
  turn.meanings[0].chance < least[turn.isAsked ? 'asked' : 'told'] || isGuess(turn);

const past = ['wore', 'was', 'were', 'had', 'bought', 'used to', 'got', 'lost', 'gave', 'when i'];

/** "Mostly hoodies, to be honest" may want something; stories don't. */
export function takeRemark({ user, text, aside, now, wish, kept }: Turn): Reply {
  const isOfOthers = mentions(text, chatWords.people);
  const garment = isOfOthers || aside || mentions(text, past) ? undefined : garmentNamed(user, now.wanted);
  // "my whole closet is brown"
  const colored = isOfOthers || now.wanted.kind || !now.wanted.color ? undefined : toColor(user, now.wanted.color);
  if (colored) return { ...colored, wish: kept };
  if (!garment) return { lines: toMeaning('remark', text), wish: kept };
  const things = [describe({ ...noWish, wanted: now.wanted })];
  return { lines: chat.unsure.garment, facts: { things }, garment, wish };
}

export function askBack(turn: Turn): Reply {
  const { user, text, isAsked, now, wish, kept } = turn;
  if (!isAsked && startsWith(text, chatWords.requests)) return { lines: toMeaning('which kind'), wish: kept };
  if (!isAsked) return { lines: toMeaning(isReadable(text) ? 'remark' : 'puzzled') };
  const garment = garmentNamed(user, now.wanted);
  if (garment) {
    const things = [describe({ ...noWish, wanted: now.wanted })];
    return { lines: chat.unsure.garment, facts: { things }, garment, wish };
  }
  const word = text.split(' ').length < 9 ? strangeWordIn(text) : undefined; // a longer text has more to get wrong
  if (word) return { lines: chat.unsure.word, facts: { word: [word] }, wish: kept };
  // "what if it's a rooftop bar?"
  if (now.occasion) return { lines: toMeaning('what to wear', text, now), wish: { ...wish, wanted: {} } };
  const [shown] = garmentsShown(turn);
  if (shown) return { lines: chat.unsure.shown, facts: { item: [nameOf(shown)] }, garment: shown, wish: kept };
  return { lines: toMeaning('puzzled') };
}
