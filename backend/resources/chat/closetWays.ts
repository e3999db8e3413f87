import closetWords from '../../content/closetWords.json';
import { comparing } from './comparing';
import type { Meaning } from './meaning';
import { owning, seeingOwnOutfits } from './owning';
import { packing } from './packing';
import { mentions, startsWith } from './plainText';
import { pointing } from './recalling';
import { keeping, parting } from './sorting';
import { placeIn, type Reply, type Turn } from './turn';

/** Questions whose words say more than their likeliest meaning: what to keep, what to throw out, which is cheaper. */
export function aboutCloset(turn: Turn, meaning: Meaning): Reply | undefined {
  const { text } = turn;
  if (meaning === 'remark') return undefined;
  // "the second one is nice" is a choice
  if (meaning === 'praise' && placeIn(text) !== undefined) return pointing(turn);
  const packed = packing(turn, meaning);
  if (packed) return packed;
  if (meaning === 'my closet' && mentions(text, closetWords.staying)) return keeping(turn);
  // but not "where do I donate it?"
  if (mentions(text, closetWords.parting) && !startsWith(text, ['how', 'where', 'when', 'why'])) return parting(turn);
  // "do I have shoes for a wedding?", but not "do I have to wear heels?"
  if (turn.now.wanted.kind && startsWith(text, closetWords.do_i_have) && !mentions(text, ['have to']))
    return owning(turn);
  // "what do I own that would do for an interview?"
  if (meaning === 'what to wear' && mentions(text, closetWords.owned))
    return seeingOwnOutfits({ ...turn, wish: { ...turn.wish, wanted: turn.now.wanted } });
  return startsWith(text, ['which', 'what', 'whats']) && !mentions(text, closetWords.owned)
    ? comparing(turn)
    : undefined;
}
