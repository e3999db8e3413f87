import chat from '../../content/chat.json';
import type { User } from '../../users';
import { choosing, coloring, judging, matching, owning } from './aboutGarments';
import type { Message } from './messages';
import { isReadable } from './plainText';
import { inDialogue, toPair, toTopic } from './script';
import { lastOffer, lastShown, openDialogue, type Reply, turnOf, type Way } from './turn';
import { wishing } from './wishing';

/** What the stylist says to a typed text. */

/** Somebody in distress needs people, not clothes. */
const inDistress: Way = ({ topic, isWish, before: [newest] }) => {
  const help = toTopic('distress');
  if (topic?.topic === 'distress') return { lines: help };
  const wasInDistress = help.some(({ text }) => [text].flat().includes(newest?.text ?? ''));
  return wasInDistress && !isWish ? { lines: toTopic('after distress') } : undefined;
};

/** "Yes" takes up the last offer. */
const takingUp: Way = ({ topic, before }) => {
  const isOpen = before[0] && !before[0].itemIds && !before[0].lookIds;
  const offer = isOpen && topic && ['yes', 'go on'].includes(topic.topic) ? lastOffer(before) : undefined;
  const lines = offer && inDialogue(offer.dialogue_sequence, offer.option_code);
  return lines && { lines };
};

/** Advice takes note of the occasion, not of each thing that is mentioned. */
const onTopic: Way = ({ topic, now, wish, kept }) =>
  topic && {
    lines: toTopic(topic),
    wish: topic.offer ? { ...wish, wanted: now.occasion ? {} : kept.wanted } : kept,
  };

/** Has no answer, but something to look at. */
const guessing: Way = ({ now, wish, isWish }) => {
  const tip = toPair(now.wanted, false);
  if (tip) return { lines: tip };
  if (!isWish) return undefined;
  const isForLooks = now.occasion && !now.wanted.kind;
  const [line] = inDialogue(isForLooks ? 'looks_from_description' : 'items_in_sf_from_description', 'typed')!;
  return isForLooks
    ? { lines: [line], wish: { ...wish, wanted: now.wanted } }
    : { lines: [{ ...line, text: chat.wishes.unsure }], wish };
};

/** The first that knows an answer gives it. */
const ways: Way[] = [
  inDistress,
  takingUp,
  (turn) => (turn.topic?.whole && turn.topic.topic !== 'go on' ? onTopic(turn) : undefined),
  matching,
  owning,
  judging,
  coloring,
  (turn) => (turn.topic?.first ? onTopic(turn) : undefined),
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
  const isRemark = !turn.isQuestion && lastShown(before);
  return { lines: toTopic(!isReadable(turn.text) ? 'puzzled' : isRemark ? 'beyond' : 'anything else') };
}
