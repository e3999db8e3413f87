import chatWords from '../../../content/chatWords.json';
import { thingsIn } from '../clothes/things';
import { topicOf } from '../reading/read';
import { isAnswerTo, toMeaning } from '../script';
import { mentions } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { saysNothing } from '../wish/wish';

/** What a user who was just led to help may reply. A question about clothes gets its usual answer. */
const reactions =
  'remark yes no thanks bye help complaint praise laugh doubt wait love joke circumstances distress insecure'.split(
    ' ',
  );

/** "I have no money for a coat", which is no question about orders. */
const tellsOfNeed = ['money', 'items', 'circumstances', 'remark'];

/** "My ex is at the door with a hammer", if it can't be told from a story: better once too often than once too rarely. */
const mayBeInDanger = ({ typed, act, chance, second }: Turn) =>
  second === 'distress' &&
  chance < 0.6 &&
  reactions.includes(act) &&
  topicOf(typed, 'distress', 0.2) === 'danger or emergency';

/** "I'm tired of living in leggings" */
const livesInThem = ({ text, typed }: Turn) =>
  text.includes(' living in ') && thingsIn(typed).some(({ traits }) => traits.kind);

/** A user in danger or need is led to people who can help, before all talk of clothes. */
export function comfort(turn: Turn): Reply | undefined {
  const { text, act, now, before } = turn;
  const [newest] = before;
  // "I can't go on like this, I have nothing to wear"
  const isAboutClothes = mentions(text, chatWords.about_clothes) || livesInThem(turn);
  const isWeary = mentions(text, chatWords.weariness) && !isAboutClothes;
  if (isWeary || mentions(text, chatWords.distress) || mayBeInDanger(turn)) return { lines: toMeaning('distress') };
  if (tellsOfNeed.includes(act) && mentions(text, chatWords.need)) return { lines: toMeaning('free clothes') };
  const wasInDanger = isAnswerTo('distress', newest?.line) || isAnswerTo('after distress', newest?.line);
  return wasInDanger && reactions.includes(act) && saysNothing(now)
    ? { lines: toMeaning('after distress') }
    : undefined;
}
