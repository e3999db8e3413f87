import chat from '../../content/chat.json';
import closetWords from '../../content/closetWords.json';
import { comparing } from './comparing';
import { lacking } from './lacking';
import type { Meaning } from './meaning';
import { owning, seeingOwnOutfits, withLastQuestion } from './owning';
import { packing } from './packing';
import { ownWith } from './picks';
import { mentions, plain, startsWith } from './plainText';
import { pointing } from './recalling';
import { judgingKept, keeping, needing, parting } from './sorting';
import { areOwnShown, placeIn, type Reply, type Turn } from './turn';

/** Questions whose words say more than their likeliest meaning: what to keep, what to throw out, which is cheaper. */
export function aboutCloset(turn: Turn, meaning: Meaning): Reply | undefined {
  const { text, aside } = turn;
  if (meaning === 'remark') return undefined;
  // "the second one is nice" is a choice
  if (meaning === 'praise' && placeIn(text) !== undefined) return pointing(turn);
  const packed = packing(turn, meaning);
  if (packed) return packed;
  // "what could I wear with a skirt, from what I have?"
  const isNamed = mentions(`${text} ${plain(aside)}`, closetWords.owned);
  const isOwn = meaning === 'my closet' || isNamed;
  const isKept = mentions(text, closetWords.keeping) ? judgingKept(turn) : undefined;
  if (isKept) return isKept;
  if (isOwn && mentions(text, closetWords.staying)) return keeping(turn);
  // "what color is my coat again?"
  if (/ color (?:is|are|was|were) my /.test(text) && ownWith(turn.user, turn.now.wanted).length) return owning(turn);
  const isGeneral = !turn.now.wanted.kind && !turn.now.occasion && !turn.now.season;
  const isOfNeed = ['basics', 'which'].includes(meaning) && mentions(text, closetWords.missing);
  const areTheyEnough = areOwnShown(turn.user, turn.before) && mentions(text, ['enough']);
  const missing = isGeneral && (isOfNeed || areTheyEnough) ? lacking(turn) : undefined;
  if (missing) return missing;
  if (mentions(text, closetWords.unmatched)) return seeingOwnOutfits({ ...turn, wish: { ...turn.wish, wanted: {} } });
  // "how many tops do I own?", then "do I have too many?"
  // "what top with it?", then "from my own clothes, I mean"
  if (startsWith(text, ['from my', 'out of my', 'of my own'])) {
    const last = withLastQuestion(turn);
    if (last !== turn) return owning(last);
  }
  // "I have so many jeans, how many are too many?"
  if (mentions(text, ['too many']) && turn.now.wanted.kind && ownWith(turn.user, turn.now.wanted).length)
    return parting(turn);
  if (isOwn && mentions(text, ['too many']))
    return parting({ ...turn, now: { ...turn.now, wanted: turn.kept.wanted, unwanted: [] } });
  // but not "where do I donate it?"
  const isOnThings = !startsWith(text, ['how', 'where', 'when', 'why']);
  if (isOnThings && mentions(text, closetWords.parting)) return parting(turn);
  if (isOwn && mentions(text, closetWords.unsuiting)) return parting(turn);
  if (isOwn && turn.isAsked && mentions(text, closetWords.unworn)) return { ...parting(turn), lines: chat.own.unworn };
  if (mentions(text, closetWords.enough)) return needing(turn) ?? undefined;
  // "do I have shoes for a wedding?", but not "do I have to wear heels?"
  if (turn.now.wanted.kind && startsWith(text, closetWords.do_i_have) && !mentions(text, ['have to']))
    return owning(turn);
  // "what do I own that would do for an interview?"
  if (isNamed && ['what to wear', 'outfits'].includes(meaning))
    return seeingOwnOutfits({ ...turn, wish: { ...turn.wish, wanted: turn.now.wanted } });
  if (isNamed && meaning === 'what with') return owning(turn);
  return startsWith(text, ['which', 'what', 'whats']) && !isNamed ? comparing(turn) : undefined;
}
