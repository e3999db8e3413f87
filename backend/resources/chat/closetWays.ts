import chatWords from '../../content/chatWords.json';
import { comparing } from './comparing';
import type { Meaning } from './meaning';
import { owning, seeingOwnOutfits } from './owning';
import { mentions, startsWith } from './plainText';
import { keeping, parting } from './sorting';
import type { Reply, Turn } from './turn';

/** Questions whose words say more than their likeliest meaning: what to keep, what to throw out, which is cheaper. */
export function aboutCloset(turn: Turn, meaning: Meaning): Reply | undefined {
  const { text } = turn;
  if (meaning === 'remark') return undefined;
  if (meaning === 'my closet' && mentions(text, chatWords.staying)) return keeping(turn);
  // but not "where do I donate it?"
  if (mentions(text, chatWords.parting) && !startsWith(text, ['how', 'where', 'when', 'why'])) return parting(turn);
  // "do I have shoes for a wedding?", but not "do I have to wear heels?"
  if (turn.now.wanted.kind && startsWith(text, chatWords.do_i_have) && !mentions(text, ['have to']))
    return owning(turn);
  // "what do I own that would do for an interview?"
  if (meaning === 'what to wear' && mentions(text, chatWords.owned))
    return seeingOwnOutfits({ ...turn, wish: { ...turn.wish, wanted: turn.now.wanted } });
  return startsWith(text, ['which', 'what', 'whats']) && !mentions(text, chatWords.owned) ? comparing(turn) : undefined;
}
