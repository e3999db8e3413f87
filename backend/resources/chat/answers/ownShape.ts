import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { advise } from '../acts/advice';
import { cutsFor, shapeOf } from '../clothes/ownCuts';
import { topicOf } from '../reading/read';
import { listed } from '../script';
import { mentions } from '../text/plainText';
import { thingsNamed } from '../topic';
import type { Reply, Responder, Turn } from '../turn';
import { nameTraits, type Traits } from '../wish/wish';
import { judgeForUser } from './suitsUser';

/** The user's body shape, what suits it, and what they say against it. */

/** "My shoulders are wider than my hips" tells of another shape than the one in the profile. */
function reconsider({ user, text, kept }: Turn): Reply | undefined {
  const own = shapeOf(user);
  const told = Object.entries(chatWords.body_shapes)
    .filter(([shape]) => shape !== own)
    .find(([, signs]) => mentions(text, signs))?.[0];
  if (!told) return undefined;
  const { shapes, figure_types } = chat.about;
  const advice: Partial<Record<string, string[]>> = figure_types[user.profile.gender];
  const facts = { told: [told], meaning: shapes[told as keyof typeof shapes], advice: advice[told] };
  return { lines: [{ text: chat.reshaped }], facts, wish: kept };
}

/** "Which jeans are good for a pear?", "what should I avoid?" */
function tellCuts({ user, wish, kept }: Turn, wanted: Traits, areGood: boolean): Reply | undefined {
  const cuts = cutsFor(user, wanted, areGood).slice(0, 3);
  if (!cuts.length) return undefined;
  const names = cuts.map(({ name }) => nameTraits({ kind: [name] }, ''));
  const facts = { cuts: [listed(names)], cut: [cuts[0].text] };
  const lines = [{ text: chat.suited[areGood ? 'best_cuts' : 'hard_cuts'] }];
  return { lines, facts, wish: kept, ...(areGood && { offer: { ...wish, wanted: { kind: names } } }) };
}

export const tellShape: Responder = (turn) => {
  const topic = topicOf(turn.typed, turn.act);
  if (topic === 'does it suit my shape') return judgeForUser(turn);
  const wanted = thingsNamed(turn).find(({ traits }) => traits.kind)?.traits;
  const told =
    topic === 'doubts it'
      ? reconsider(turn)
      : topic === 'what to avoid'
        ? tellCuts(turn, wanted ?? {}, false)
        : wanted && tellCuts(turn, wanted, true);
  return told ?? advise(turn);
};
