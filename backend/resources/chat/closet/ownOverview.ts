import { colorValue, type Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import { colorDistance } from '../../../items/score';
import { numbers } from '../clothes/capsule';
import { bestFirst } from '../clothes/suitability';
import { namesOfAll } from '../script';
import { garmentsIn } from '../shown';
import { mentions } from '../text/plainText';
import type { Reply, Turn } from '../turn';
import { has } from '../wish/wish';
import { tellUnsuited } from './declutter';
import { ownLeft } from './partedWith';

/** What there is to tell of the closet as a whole. */

const nearlySame = 0.17;

/** "Do I have anything twice?" */
function tellTwins(turn: Turn): Reply {
  const own = ownLeft(turn, turn.now.wanted);
  const isTwin = (one: Garment, other: Garment) =>
    one !== other &&
    one.cut === other.cut &&
    colorDistance(colorValue(one.color), colorValue(other.color)) < nearlySame;
  const twins = own.filter((one) => own.some((other) => isTwin(one, other)));
  return {
    lines: chat.own[twins.length ? 'twins' : 'no_twins'],
    facts: { all: [namesOfAll(twins)] },
    garmentIds: twins.length ? twins.map(({ image_id }) => image_id) : undefined,
    wish: turn.kept,
  };
}

/** "What color do I own most?" */
function tellColors(turn: Turn): Reply {
  const own = ownLeft(turn, turn.now.wanted);
  const counts = closetWords.colors_told
    .map((color) => ({ color, count: own.filter((one) => has(one, { color: [color] })).length }))
    .sort((a, b) => b.count - a.count);
  const [first, second] = counts.map(({ color, count }) => `${color}, ${numbers[count] ?? count} times`);
  return { lines: chat.own.colors, facts: { first: [first], second: [second] }, wish: turn.kept };
}

/** "What's my best piece?": it suits the user, and is worn in the most kinds of outfits. */
function tellBest(turn: Turn): Reply {
  const [best] = bestFirst(turn.user, ownLeft(turn, turn.now.wanted));
  return {
    lines: chat.own.best,
    facts: { best: [namesOfAll([best])] },
    garmentIds: [best.image_id],
    garment: best,
    wish: turn.kept,
  };
}

const namedAtMost = 6;

/** "What haven't we used yet?": what was in no outfit of this talk. */
export function tellUnused(turn: Turn): Reply | undefined {
  const { user, text, now, before, kept } = turn;
  if (!mentions(text, closetWords.unused)) return undefined;
  const used = before.filter(({ lookIds }) => lookIds).flatMap((message) => garmentsIn(user, [message]));
  const left = ownLeft(turn, now.wanted).filter((one) => !used.includes(one));
  const best = bestFirst(user, left).slice(0, namedAtMost);
  if (!best.length) return undefined;
  const garmentIds = best.map(({ image_id }) => image_id);
  return { lines: chat.own.unused, facts: { all: [namesOfAll(best)] }, garmentIds, wish: kept };
}

export function tellOverview(turn: Turn): Reply | undefined {
  const { text } = turn;
  if (mentions(text, closetWords.twice)) return tellTwins(turn);
  if (mentions(text, ['most', 'mostly']) && mentions(text, ['color'])) return tellColors(turn);
  if (mentions(text, closetWords.not_suited)) return tellUnsuited(turn);
  return mentions(text, closetWords.best_piece) ? tellBest(turn) : tellUnused(turn);
}
