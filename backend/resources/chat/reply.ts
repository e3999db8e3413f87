import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import { choosing, coloring, judging, matching, owning } from './aboutGarments';
import type { Message } from './messages';
import { isReadable, mentions, startsWith } from './plainText';
import { inDialogue, toPair, toTopic } from './script';
import { lastOffer, openDialogue, type Reply, turnOf, type Way } from './turn';
import { wishing } from './wishing';

/** What the stylist says to a typed text. */

/** Somebody in distress needs people, not clothes. */
const inDistress: Way = ({ topic, isWish, before: [newest] }) => {
  const help = toTopic('distress');
  if (topic?.topic === 'distress') return { lines: help };
  const wasInDistress = help.some(({ text }) => [text].flat().includes(newest?.text ?? ''));
  return wasInDistress && !isWish ? { lines: toTopic('after distress') } : undefined;
};

/** "Yes", or "what do you suggest?", takes up the last offer. */
const takingUp: Way = ({ text, topic, isWish, before }) => {
  const isOpen = before[0] && !before[0].itemIds && !before[0].lookIds;
  const isTaken = ['yes', 'go on'].includes(topic?.topic ?? '') || (!isWish && mentions(text, chatWords.choice));
  const offer = isOpen && isTaken ? lastOffer(before) : undefined;
  const lines = offer && inDialogue(offer.dialogue_sequence, offer.option_code);
  return lines && { lines };
};

/** Gives advice, and remembers the occasion and the garment in the text for what the user says next. */
const onTopic: Way = ({ topic, now, wish, kept }) => {
  if (!topic) return undefined;
  const wanted = now.wanted.kind ? now.wanted : now.occasion ? {} : kept.wanted;
  return { lines: toTopic(topic), wish: topic.offer ? { ...wish, wanted } : kept };
};

/** Topics that come before any wish in the same text. */
const leading: Way = (turn) => {
  const { text, topic } = turn;
  const isFirst = topic?.first && !startsWith(text, chatWords.something);
  return isFirst || (topic?.whole && topic.topic !== 'go on') ? onTopic(turn) : undefined;
};

/** For questions that nothing else answers: shows or describes the garment or color that the text names. */
const guessing: Way = ({ text, now, wish, isQuestion }) => {
  const { kind, color } = now.wanted;
  // "what is a good bag for every day?"
  if (kind && startsWith(text, ['what', 'which']))
    return { lines: inDialogue('items_in_sf_from_description', 'typed')!, wish: { ...wish, wanted: now.wanted } };
  const isAllowed = kind && startsWith(text, chatWords.permission);
  // nobody asked whether two things go together: "how do I get red wine out of a white dress?"
  const isSingle = !kind?.[1] && !color?.[1];
  const lines = isAllowed ? toTopic('fitting') : isQuestion && isSingle ? toPair(now.wanted, false) : undefined;
  return lines && { lines, wish };
};

/** The first that knows an answer gives it. */
const ways: Way[] = [
  inDistress,
  takingUp,
  owning,
  leading,
  matching,
  judging,
  coloring,
  choosing,
  wishing,
  onTopic,
  guessing,
];

/** `dialogue`: the one in which it is said, if the app tells. */
export function replyTo(user: User, said: string, before: readonly Message[], dialogue = openDialogue(before)): Reply {
  const turn = turnOf(user, said, before);
  const asked = dialogue && inDialogue(dialogue, 'typed');
  const isAnswer = asked && !turn.topic?.whole && !inDistress(turn);
  if (isAnswer) return { lines: asked, wish: turn.now };
  for (const way of ways) {
    const reply = way(turn);
    if (reply) return reply;
  }
  const isAsked = startsWith(turn.text, [...chatWords.questions, ...chatWords.requests]);
  const { kept, now } = turn;
  return {
    lines: toTopic(!isReadable(turn.text) ? 'puzzled' : isAsked ? 'anything else' : 'remark'),
    // "my sister wears sneakers", then "show me some"
    wish: now.wanted.kind ? { ...kept, wanted: now.wanted } : kept,
  };
}
