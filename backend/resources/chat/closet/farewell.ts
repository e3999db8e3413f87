import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import type { OwnGarment } from '../../../items/closet';
import { adviseUnless } from '../acts/advice';
import { ownWith } from '../clothes/picks';
import { bestFirst } from '../clothes/suitability';
import { thingOf, thingsIn } from '../clothes/things';
import { guessAct } from '../reading/likelihood';
import { namesOfAll } from '../script';
import { mentions } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { keptWish } from '../wish/keeping';
import { clausesIn, ownMeant, partedWith, sentencesFor } from './partedWith';

/** What the stylist says when the user parts with something, or keeps it after all. */

/** "Away with them. Which tops do I have?" wants an answer to the question. */
const questions = ['my closet', 'my outfits', 'what with', 'items', 'outfits'];

/** "The jeans can go", of three: only the user knows which. */
function askWhich({ user, wish }: Turn, meant: OwnGarment[]): Reply {
  return {
    lines: chat.own.which_go,
    facts: { all: [namesOfAll(meant, 'or')] },
    garmentIds: bestFirst(user, meant).map(({ image_id }) => image_id),
    wish,
  };
}

const written = ['declutter', 'money'];

/** The written answer to what is said besides. */
function adviseOn(turn: Turn, typed: string): Reply | undefined {
  const [{ act }] = guessAct(typed, []);
  return written.includes(act) ? adviseUnless({ ...turn, act, typed }, ['stays or goes', 'what could go']) : undefined;
}

/** The answer to a line by which the user parts with something, or keeps it after all. */
export function heedParting(turn: Turn): Reply | undefined {
  const { user, act, typed, text, kept, before } = turn;
  const parted = partedWith(turn);
  if (questions.includes(act) || (act === 'declutter' && !parted.length)) return undefined;
  if (parted.length) {
    const facts = { item: [namesOfAll(parted)] };
    const farewells = sentencesFor('parting', turn).map(({ said }) => said);
    const rest = clausesIn(typed).filter((said) => !farewells.includes(said)); // "They can go. Where do I take them?"
    const answer = rest.length ? adviseOn(turn, rest.join(' ')) : undefined;
    return {
      lines: [...chat.own[mentions(text, closetWords.lost) ? 'lost' : 'parted'], ...(answer?.lines ?? [])],
      facts,
      things: parted.map(thingOf),
      wish: kept,
    };
  }
  const back = (keptWish(before).gone ?? []).filter((traits) => !kept.gone?.includes(traits));
  if (back.length) {
    const items = back.flatMap((traits) => ownWith(user, traits));
    return { lines: chat.own.taken_back, facts: { item: [namesOfAll(items)] }, wish: kept };
  }
  if (act === 'keeping') return { lines: chat.own.kept, wish: kept };
  if (act !== 'parting') return undefined;
  const unclear = sentencesFor('parting', turn).flatMap((one) => ownMeant(turn, one));
  if (unclear.length) return askWhich(turn, unclear);
  return { lines: chat.own[thingsIn(typed).length ? 'unknown' : 'settled'], wish: kept };
}
