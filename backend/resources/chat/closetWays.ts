import closetWords from '../../content/closetWords.json';
import { comparing } from './comparing';
import { lacking } from './lacking';
import type { Meaning } from './meaning';
import { owning, seeingOwnOutfits } from './owning';
import { packing } from './packing';
import { mentions, plain, startsWith } from './plainText';
import { pointing } from './recalling';
import { keeping, needing, parting } from './sorting';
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
  if (isOwn && mentions(text, closetWords.staying)) return keeping(turn);
  const isGeneral = !turn.now.wanted.kind && !turn.now.occasion && !turn.now.season;
  const isOfNeed = ['basics', 'which'].includes(meaning) && mentions(text, closetWords.missing);
  const areTheyEnough = areOwnShown(turn.user, turn.before) && mentions(text, ['enough']);
  const missing = isGeneral && (isOfNeed || areTheyEnough) ? lacking(turn) : undefined;
  if (missing) return missing;
  if (mentions(text, closetWords.unmatched)) return seeingOwnOutfits({ ...turn, wish: { ...turn.wish, wanted: {} } });
  // "how many tops do I own?", then "do I have too many?"
  if (isOwn && mentions(text, ['too many']))
    return parting({ ...turn, now: { ...turn.now, wanted: turn.kept.wanted, unwanted: [] } });
  // but not "where do I donate it?"
  const isOnThings = !startsWith(text, ['how', 'where', 'when', 'why']);
  if (isOnThings && mentions(text, closetWords.parting)) return parting(turn);
  if (isOwn && mentions(text, closetWords.unsuiting)) return parting(turn);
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
