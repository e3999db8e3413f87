import { materialOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatAnswers from '../../../content/chatAnswers.json';
import { roles } from '../messages';
import { garmentMeant } from '../pointedAt';
import { topicOf } from '../reading/read';
import { type MeaningWithText, nameOf, toMeaning, withOffer } from '../script';
import { readWish } from '../text/readWish';
import type { Reply, Turn } from '../turn';
import { describe, isEmpty, noWish } from '../wish/wish';

/** Answers with a text, by what the message is about. */

interface Answer {
  text: string[];
  /** What the stylist offers to show with it, in the words of a user who asks for that. */
  show?: string;
}
const answers = chatAnswers as unknown as Partial<Record<string, Partial<Record<string, Answer>>>>;

function factsFor(turn: Turn) {
  const { now, kept } = turn;
  const garment = garmentMeant(turn);
  return {
    item: garment && [nameOf(garment)],
    material: garment && materialOf(garment) ? [materialOf(garment)!] : undefined,
    price: garment && 'price' in garment ? [`${garment.price}`] : undefined,
    things: isEmpty(now.wanted) ? undefined : [describe({ ...noWish, wanted: now.wanted })],
    occasion: (now.occasion ?? kept.occasion) && [now.occasion ?? kept.occasion!],
  };
}

/** "Can I wash it?", but not "can you show me …?" */
export const whether =
  /(?:^|[,.!?] )(?:but |and |ok |so )*(?:does|do|is|are|can|could|may|should|would|will) (?!you )/i;

/** "How do I wash merino?", then "and by hand?": what isn't clear by itself may be by the line before. */
function topicMeant({ typed, before }: Turn, act: string): string | undefined {
  const last = before.find(({ role }) => role === roles.user);
  const topic = topicOf(typed, act);
  if (topic || last?.act !== act) return topic;
  const ofBoth = topicOf(`${last.text} ${typed}`, act);
  const isTold = before.some(
    ({ answers: to, line }) => to === last.message_id && line === answers[act]?.[ofBoth ?? '']?.text[0],
  );
  return isTold && whether.test(typed) && answers[act]?.[furtherQuestion] ? furtherQuestion : ofBoth;
}
/** Short answers to "can I … after that?", when all that is written has just been said. */
const furtherQuestion = 'one more question';

export function advise(turn: Turn, act = turn.act, topic = topicMeant(turn, act)): Reply {
  const topics = answers[act];
  const facts = factsFor(turn);
  const isTold = ({ text }: Answer) => facts.material ?? text.some((one) => !one.includes('{material}'));
  const answer = [topics?.[topic ?? 'general'], topics?.general].find((one) => one && isTold(one));
  if (!answer)
    return { lines: toMeaning(act in chat.answers ? (act as MeaningWithText) : 'which kind'), wish: turn.kept };
  const { text, show } = answer;
  if (!show) return { lines: [{ text }], facts, wish: turn.kept };
  const shown = readWish(show);
  const offer = isEmpty(shown.wanted) ? 'looks' : 'clothes';
  const wish = { ...turn.kept, ...shown, unwanted: turn.kept.unwanted };
  return { lines: withOffer({ text, offer }), facts, wish: turn.kept, offer: wish };
}

/** The written answer to what the line is about, unless that's something for which the caller knows a better one. */
export function adviseUnless(turn: Turn, better: readonly string[]): Reply | undefined {
  const topic = topicOf(turn.typed, turn.act);
  return topic && !better.includes(topic) ? advise(turn) : undefined;
}
