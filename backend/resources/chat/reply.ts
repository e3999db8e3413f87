import type { User } from '../../users';
import { advise } from './acts/advice';
import { closet } from './acts/closet';
import { comfort } from './acts/distress';
import { opinions } from './acts/opinions';
import { shopping } from './acts/shopping';
import { talk } from './acts/talk';
import { weighConditions } from './answers/conditions';
import { chosenAfter, withChoice } from './chosen';
import { heedParting } from './closet/farewell';
import { withOwnOnly } from './closet/ownOnly';
import { goOnWithList } from './closet/packingChanges';
import { numbers } from './clothes/capsule';
import { isSaidAgain, otherReadings, withCorrection } from './corrections';
import type { Message } from './messages';
import { toMeaning } from './script';
import { asksForUnknown } from './text/plainText';
import { thingsAfter } from './topic';
import { type Reply, type Responder, type Turn, turnOf } from './turn';
import { isEmpty } from './wish/wish';

/** Finds the answer to a typed text, by what it asks for. */
const responders: Partial<Record<string, Responder>> = {
  ...shopping,
  ...opinions,
  ...closet,
  ...talk,
};

const count = new RegExp(` (\\d|${numbers.join('|')}) (?:[a-z]+ ){0,2}(?:outfit|look|more) `);
const most = 7;

/** "Five outfits for the week", "two more": as many as that. */
function withCount({ text }: Turn, reply: Reply): Reply {
  const [, said = ''] = count.exec(text) ?? [];
  const looks = Math.min(most, Number(said) || numbers.indexOf(said));
  if (looks < 1) return reply;
  const lines = reply.lines.map((line) => (line.shows?.looks ? { ...line, shows: { ...line.shows, looks } } : line));
  return { ...reply, lines };
}

/** What a line means after those before it, though it reads like something else. */
const understood = [withCorrection, withChoice, withOwnOnly];

const answerTo = (turn: Turn): Reply =>
  withCount(
    turn,
    comfort(turn) ??
      goOnWithList(turn) ??
      heedParting(turn) ??
      (asksForUnknown(turn.text) ? { lines: toMeaning('puzzled'), wish: turn.kept } : undefined) ??
      weighConditions(turn) ??
      (responders[turn.act] ?? advise)(turn),
  );

/** What isn't only the last answer again, if the user has objected to that. */
function answerAnew(turn: Turn): { turn: Turn; reply: Reply } {
  const first = { turn, reply: answerTo(turn) };
  if (!isSaidAgain(turn, first.reply)) return first;
  const others = otherReadings(turn).map((other) => ({ turn: other, reply: { ...answerTo(other), isSorry: true } }));
  return others.find(({ reply }) => !isSaidAgain(turn, reply)) ?? first;
}

export function replyTo(user: User, typed: string, before: readonly Message[]): Reply {
  const { turn, reply } = answerAnew(understood.reduce((read, way) => way(read), turnOf(user, typed, before)));
  // "are sandals all right for men?", then "show me some"
  const offer = isEmpty(turn.now.wanted) ? undefined : turn.wish;
  return { offer, act: turn.act, ...reply, things: thingsAfter(turn, reply), chosen: chosenAfter(turn, reply) };
}
