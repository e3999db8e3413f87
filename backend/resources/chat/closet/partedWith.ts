import type { Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import type { OwnGarment } from '../../../items/closet';
import { ownWith, purest } from '../clothes/picks';
import { thingOf, thingsIn } from '../clothes/things';
import type { Message } from '../messages';
import { garmentNamedSince, isCounted, thingsPointedAt } from '../pointedAt';
import { guessAct, sentencesIn } from '../reading/likelihood';
import { garmentsShown, inView, newestPictures } from '../shown';
import { mentions, plain } from '../text/plainText';
import { readWish } from '../text/readWish';
import type { Turn } from '../turn';
import { keptWish } from '../wish/keeping';
import { has, type Traits } from '../wish/wish';
import { listsBefore } from './packingList';

/** What the user gives away, sells, or throws out, and what they keep after all. */

const isOwn = (thing: object): thing is OwnGarment => 'image_id' in thing;

const isGone = (gone: readonly Traits[] | undefined, garment: Garment) =>
  gone?.some((traits) => has(garment, traits)) ?? false;

/** The user's own garments with these traits, without those they have parted with. */
export const ownLeft = ({ user, wish }: Turn, traits: Traits) =>
  ownWith(user, traits).filter((one) => !isGone(wish.gone, one));

/** "The black ones", after "which of them?" */
const isAnswer = ({ typed, before }: Turn) =>
  before[0]?.line === chat.own.which_go[0].text[0] && !typed.includes('?') && thingsIn(typed).length > 0;

interface Said {
  said: string;
  /** What the same line says before it: "My red skirt is too small. It can go." */
  first: string;
}

/** "Blazer stays, jeans go", but "can you take it out, please?" is one. */
export const clausesIn = (typed: string) =>
  sentencesIn(typed).flatMap((said) => (said.includes('?') ? said : said.split(/, | but /)));

/** The sentences by which the user parts with something, or keeps it. */
export function sentencesFor(act: 'parting' | 'keeping', turn: Turn): Said[] {
  const { typed, before } = turn;
  if (act === 'parting' && isAnswer(turn)) return [{ said: typed, first: '' }];
  const acts = before.flatMap((message) => message.act ?? []);
  const found = clausesIn(typed).flatMap((said, n, all) =>
    guessAct(said, acts)[0].act === act ? { said, first: all.slice(0, n).join(' ') } : [],
  );
  return found.length || turn.act !== act ? found : [{ said: typed, first: '' }];
}

/** The own things that a sentence means: those it names, or else those that the talk was about. */
export function ownMeant(turn: Turn, { said, first }: Said): OwnGarment[] {
  const shown = garmentsShown(turn).filter(isOwn);
  const named = [said, first].map(thingsIn).find(({ length }) => length);
  if (named)
    return named.flatMap(({ traits }) => {
      const seen = shown.filter((one) => has(one, traits));
      return purest(seen.length ? seen : ownWith(turn.user, traits), traits);
    });
  const sentence = { ...turn, text: plain(said), now: readWish(said) };
  if (isCounted(sentence)) return thingsPointedAt(sentence).filter(isOwn);
  const since = garmentNamedSince(turn);
  return since ? [since].filter(isOwn) : shown;
}

const all = ['all', 'both', 'they', 'them', 'those', 'these', 'everything'];

/** "The jeans can go" can mean any of three, but "both can go" means all that the talk was about. */
const isClear = (said: string, meant: readonly OwnGarment[]) => meant.length === 1 || mentions(plain(said), all);

/** The own things that the user parts with. But of a packing list, "take the jeans out" only leaves them at home. */
export function partedWith(turn: Turn): OwnGarment[] {
  const [list] = listsBefore(turn.before);
  if (list && list === newestPictures(turn.before)) return [];
  const clear = (one: Said) => {
    const meant = ownMeant(turn, one);
    return isClear(one.said, meant) ? meant : [];
  };
  const parted = sentencesFor('parting', turn).flatMap(clear);
  // "ugh, moths. My scarf is ruined" is only clear as a whole
  return parted.length || turn.act !== 'parting' ? parted : clear({ said: turn.typed, first: '' });
}

/** What the user has parted with last, if that was just now. */
function lastGone(before: readonly Message[], gone: readonly Traits[]): readonly Traits[] {
  const former = before.slice(0, inView).find(({ wish }) => wish && (wish.gone?.length ?? 0) < gone.length);
  if (!former && before.length > inView) return [];
  return gone.slice(0, gone.length - (former?.wish?.gone?.length ?? 0)); // the newest come first
}

/** What the user keeps after all, of the things they have parted with: what "it" means, or else the last of them. */
function takenBack(turn: Turn): readonly Traits[] {
  const { text, before } = turn;
  const gone = keptWish(before).gone ?? [];
  const all = sentencesFor('keeping', turn);
  if (!gone.length || !all.length) return [];
  const naming = all.filter(({ said, first }) => thingsIn(first + said).length);
  const meant = (naming.length ? naming : all).flatMap((one) => ownMeant(turn, one)); // "No. The blazer stays."
  const isMeant = (traits: Traits) => meant.some((one) => has(one, traits));
  const last = lastGone(before, gone);
  if (naming.length && mentions(text, ['only', 'just'])) return last.filter((traits) => !isMeant(traits)); // "no, just the jeans"
  const back = mentions(text, ['undo']) ? last : gone.filter(isMeant);
  return back.length || naming.length ? back : last;
}

/** The turn with what the user has parted with after this line. */
export function withGone(turn: Turn): Turn {
  const before = keptWish(turn.before).gone ?? [];
  const parted = partedWith(turn);
  const back = parted.length ? [] : takenBack(turn);
  const news = parted.filter((one) => !isGone(before, one));
  const gone = [...news.map((one) => thingOf(one).traits), ...before.filter((traits) => !back.includes(traits))];
  if (!gone.length && !before.length) return turn;
  return { ...turn, kept: { ...turn.kept, gone }, wish: { ...turn.wish, gone } };
}
