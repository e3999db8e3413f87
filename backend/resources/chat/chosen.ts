import chatWords from '../../content/chatWords.json';
import { type AnyGarment, garmentNamed } from './clothes/picks';
import { onePerPlace } from './clothes/suitability';
import { thingsIn } from './clothes/things';
import { hasManner, isIntoOutfit } from './intoOutfit';
import { type Message, roles } from './messages';
import { isCounted, thingsPointedAt } from './pointedAt';
import { wordsIn } from './reading/features';
import { sentencesIn } from './reading/likelihood';
import { chosenSoFar, garmentsOf, garmentsOfThing, outfitsShown } from './shown';
import { mentions, plain, startsWith } from './text/plainText';
import { readWish } from './text/readWish';
import { garmentsKnown } from './topic';
import type { Reply, Turn } from './turn';
import { goOn } from './wish/keeping';
import { has, noWish, type Traits } from './wish/wish';

/** The outfit that the user settles on, one thing after the other. */

/** What the line points out: "the second one", "the 74 ones", "my jeans and the white shirt". */
export function garmentsPointedOut(turn: Turn): AnyGarment[] {
  const pointedAt = isCounted(turn) ? thingsPointedAt(turn) : [];
  // "the second pair. Show it with a blouse"
  const [thing, ...others] =
    pointedAt.length || !isCounted(turn) ? pointedAt : thingsPointedAt({ ...turn, now: noWish });
  const counted = thing && !others.length ? garmentsOfThing(turn.user, thing) : [];
  return onePerPlace([...garmentsKnown(turn), ...counted]);
}

const questions = ['together', 'allowed', 'suits me', 'price', 'details', 'which'];
const asking = 'how what which why where who is are does do can could should would will'.split(' ');
const besides = [
  ...chatWords.fillers,
  ...chatWords.agreeing,
  ...Object.keys(chatWords.places_in_row),
  ...['the', 'that', 'this', 'those', 'these', 'my', 'one'],
];

/** "The heeled sandals", and nothing else, takes them. */
export function withChoice(turn: Turn): Turn {
  const { user, act, typed, text, before } = turn;
  if (isIntoOutfit(turn)) return { ...turn, act: 'different' };
  const lastAct = before.find((message) => message.act)?.act ?? '';
  const isAsked = typed.includes('?') || sentencesIn(typed).some((said) => startsWith(plain(said), asking));
  // "and the boots", after "does it go with the skirt?"
  if (isAsked || questions.includes(lastAct)) return turn;
  const looks = outfitsShown(user, before);
  // "the first is good, with the white sneakers though"
  if (act === 'together' && looks.length) return { ...turn, act: 'different' };
  // "the second, but warmer shoes", "the first one, warmer please"
  const isChange = /\S but /.test(text) || hasManner(turn.now);
  if (act === 'different' && isChange) return turn;
  if (!wordsIn(typed).every(({ word, signs }) => signs.length || besides.includes(word) || /^\d+$/.test(word)))
    return turn;

  const now = { ...turn.now, ...readWish(typed) };
  const choice = { ...turn, now, beside: {}, wish: goOn(turn.kept, now) };
  const [thing, ...others] = isCounted(choice) ? thingsPointedAt(choice) : garmentsKnown(choice);
  return thing && !others.length ? { ...choice, act: 'this one' } : turn;
}

/** What an outfit has to have by this line: "with the white shirt", or "with a green skirt". */
export function garmentsForOutfit(turn: Turn): AnyGarment[] {
  const pointedOut = garmentsPointedOut(turn);
  if (pointedOut.length) return pointedOut;
  const { user, typed, beside } = turn;
  const isBeside = ({ kind }: Traits) => kind?.some((name) => beside.kind?.includes(name)) === true;
  const each = thingsIn(typed).flatMap(({ traits }) => (isBeside(traits) ? traits : []));
  return (each.length ? each : [beside]).flatMap((traits) => garmentNamed(user, traits) ?? []);
}

/** What these lines name isn't what the user wants to wear now. */
const aside = ['declutter', 'basics', 'packing', "others' clothes", 'dress code', 'dislike', 'complaint'];
const taking = ['this one', 'praise', 'i have'];
/** What the answers to these are about will be worn, too. */
const wearing = ['items', 'what with', 'my closet', 'outfits', 'my outfits', 'different'];

/** "Perfect", "I'll take them": the one thing that was talked of last. */
function garmentsAgreedTo({ user, text, before }: Turn): AnyGarment[] {
  const last = before.findIndex(({ role }) => role === roles.user);
  const said = before.slice(0, last + 1).map((message) => garmentsOf(user, message));
  const one = mentions(text, chatWords.agreeing) ? said.find(({ length }) => length === 1) : undefined;
  return one ?? [];
}

/** "The 74 ones look good. Can I wear sneakers there?" chooses them, but "how much are the loafers?" doesn't. */
function garmentsTaken(turn: Turn): AnyGarment[] {
  const { act, typed } = turn;
  if (aside.includes(act)) return [];
  const agreed = garmentsAgreedTo(turn);
  // "the ivory one, but cheaper" takes none, "with my caramel heels" does
  if (act === 'different') return [...garmentsPointedOut(turn).filter((one) => 'image_id' in one), ...agreed];
  if ([...taking, ...wearing].includes(act)) return [...garmentsPointedOut(turn), ...agreed];
  const told = sentencesIn(typed).filter((said) => !said.endsWith('?') && !startsWith(plain(said), asking));
  const taken = told.flatMap((said) =>
    garmentsPointedOut({ ...turn, now: { ...noWish, ...readWish(said) }, typed: said, text: plain(said) }),
  );
  return [...taken, ...agreed];
}

/** What the user has chosen after this line. */
export function chosenAfter(turn: Turn, reply: Reply): Message['chosen'] {
  const { act, kept } = turn;
  const { lines, change, garment, garments = garment ? [garment] : [] } = reply;
  const areNew = !change && lines.some(({ shows }) => shows?.looks);
  const left = areNew ? [] : chosenSoFar(turn);
  // "which shirt with my jeans?"
  const isWorn = wearing.includes(act) && (turn.isBesideIt || turn.beside.kind);
  const chosen = onePerPlace([
    ...(taking.includes(act) ? garments : isWorn ? garments : []),
    ...garmentsTaken(turn),
    ...left,
    ...(wearing.includes(act) ? garments : []),
  ]).filter((one) => !kept.gone?.some((gone) => has(one, gone)));
  return {
    itemIds: chosen.flatMap((one) => ('id' in one ? one.id : [])),
    garmentIds: chosen.flatMap((one) => ('image_id' in one ? one.image_id : [])),
  };
}
