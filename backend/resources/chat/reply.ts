import type { User } from '../../users';
import { advise } from './acts/advice';
import { closet } from './acts/closet';
import { comfort } from './acts/distress';
import { opinions } from './acts/opinions';
import { withOthers } from './acts/otherPeople';
import { shopping } from './acts/shopping';
import { talk, withAnswer } from './acts/talk';
import { chosenAfter, withChoice } from './chosen';
import { goOnWithPlan } from './closet/packingList';
import { bidFarewell } from './closet/partedWith';
import type { Message } from './messages';
import { toMeaning } from './script';
import { asksForUnknown } from './text/plainText';
import { thingsAfter } from './topic';
import { type Reply, type Responder, turnOf } from './turn';
import { isEmpty } from './wish/wish';

/** Finds the answer to a typed text, by what it asks for. */
const responders: Partial<Record<string, Responder>> = { ...shopping, ...opinions, ...closet, ...talk };

export function replyTo(user: User, typed: string, before: readonly Message[]): Reply {
  const turn = withAnswer(withOthers(withChoice(turnOf(user, typed, before))));
  const reply =
    comfort(turn) ??
    goOnWithPlan(turn) ??
    bidFarewell(turn) ??
    (asksForUnknown(turn.text) ? { lines: toMeaning('puzzled'), wish: turn.kept } : undefined) ??
    (responders[turn.act] ?? advise)(turn);
  // "are sandals all right for men?", then "show me some"
  const offer = isEmpty(turn.now.wanted) ? undefined : turn.wish;
  return { offer, ...reply, act: turn.act, things: thingsAfter(turn, reply), chosen: chosenAfter(turn, reply) };
}
