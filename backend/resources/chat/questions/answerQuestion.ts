import closetWords from '../../../content/closetWords.json';
import { judgeOwn } from '../closet/declutter';
import { takeNote } from '../closet/ownClothes';
import { planDays } from '../closet/packing';
import { ownWith } from '../clothes/picks';
import type { Meaning } from '../text/meaning';
import { mentions, plain } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { closetQuestions } from './closetQuestions';
import { declutterQuestions } from './declutterQuestions';
import { opinionQuestions } from './opinionQuestions';
import { type Asked, answerTo } from './question';

/** Answers questions whose words say more than their likeliest meaning. Undefined for all others. */
export function answerQuestion(turn: Turn, meaning: Meaning): Reply | undefined {
  const asked: Asked = {
    ...turn,
    meaning,
    // "what could I wear with a skirt, from what I have?"
    isOwn: meaning === 'my closet' || mentions(`${turn.text} ${plain(turn.aside)}`, closetWords.owned),
    isOwned: turn.now.wanted.kind !== undefined && ownWith(turn.user, turn.now.wanted).length > 0,
  };
  if (mentions(turn.text, closetWords.keep_or_not)) return judgeOwn(asked);
  const packed = planDays(asked, meaning);
  if (packed) return packed;
  const [likeliest] = turn.meanings;
  // "I own the blazer, yes"
  if (asked.isOwned && !turn.isAsked && likeliest.meaning === 'i have' && likeliest.chance > 0.5) return takeNote(turn);
  if (meaning === 'remark') return undefined;
  return answerTo([...declutterQuestions, ...closetQuestions, ...opinionQuestions], asked);
}
