import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { garmentsShown, lastOffer, lastShown, newestPictures } from '../shown';
import type { Meaning } from '../text/meaning';
import { startsWith } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { has, isEmpty, kindIsIn, nameTraits } from '../wish/wish';
import { told } from './distress';
import { changeShown } from './wanted';

/** What the user says of dislikes and money without asking for anything: "heels kill me". */

const ofOthers =
  /^ (?:(?:my|our|his|her|the) (?!foot|feet|toe|heel|ankle|knee|back|arm|leg|skin)|he |she |they |everybody |nobody |this |these |those )/;

const isSeen = (turn: Turn) =>
  garmentsShown(turn).some((garment) => turn.now.unwanted.some((traits) => has(garment, traits)));

/** "It's on grass, so no heels", after "shall I show you outfits?" */
const areOutfitsOffered = ({ before }: Turn) =>
  !newestPictures(before.slice(0, 1)) && lastOffer(before)?.option_code === 'show_looks';

const placeOf = ([name = '']: readonly string[] = []) =>
  chatWords.places.find((place) => name === place || kindIsIn(name, place));

/** "No heels", while they look at trousers. */
export const isOfOtherKind = (turn: Turn) =>
  turn.now.unwanted.length > 0 &&
  lastShown(turn.before) === 'items' &&
  turn.now.unwanted.every(({ kind }) => {
    const [refused, seen] = [kind, turn.kept.wanted.kind].map(placeOf);
    return refused && seen && refused !== seen;
  });

const unsure = 0.4;

/** Changes what the user has just seen. If it had none of that, the dislike is only remembered. */
export function heedDislike(turn: Turn, meaning: Meaning): Reply | undefined {
  const { text, now, wish, kept } = turn;
  const isTold =
    meaning === 'remark' || turn.meanings[0].chance < unsure || (told.includes(meaning) && meaning !== 'i have');
  // "they're posh, so no sneakers" is about what the user wears
  const isOfOthers = text.split(' ,').every((clause) => !clause.trim() || ofOthers.test(`${clause} `));
  if (!isEmpty(now.wanted) || isOfOthers) return undefined;
  // "I get paid on Friday", "I have like 60 bucks this month"
  if (isTold && !now.occasion && (now.most ?? now.isCheap)) {
    if (lastShown(turn.before)) return changeShown(turn);
    if (now.most)
      return { lines: chat.wishes.within, facts: { most: [`${now.most}`] }, wish: { ...wish, wanted: kept.wanted } };
  }
  if (!now.unwanted.length || !(isTold || startsWith(text, chatWords.objections))) return undefined;
  if (isSeen(turn) || areOutfitsOffered(turn)) return changeShown(turn);
  const refused = now.unwanted.map((traits) => nameTraits(traits, 'ones')).join(' or ');
  return { lines: chat.wishes.noted, facts: { refused: [refused] }, wish: { ...kept, unwanted: wish.unwanted } };
}
