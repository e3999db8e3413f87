import chat from '../../../content/chat.json';
import { advise, adviseUnless } from '../acts/advice';
import { garmentNamed } from '../clothes/picks';
import { thingsIn, tipFor } from '../clothes/things';
import type { Responder } from '../turn';

/** "I have a green skirt." From now on, the talk is about it. */
export const takeNote: Responder = (turn) => {
  const { user, typed, kept } = turn;
  const { kind } = kept.wanted;
  const things = thingsIn(typed)
    .map((thing) => ({ ...thing, traits: { kind, ...thing.traits } })) // "I have black ones"
    .filter(({ traits }) => traits.kind);
  const [thing] = things;
  const written = adviseUnless(turn, ['has it already']); // "it has a hole"
  const tip = thing && tipFor(thing.traits);
  const garment = thing && garmentNamed(user, thing.traits);
  if (written || !tip) return { ...(written ?? advise(turn)), garment, things: thing && things };
  return {
    lines: chat.own.told,
    facts: { tip: [tip] },
    garment,
    things,
    wish: { ...kept, wanted: thing.traits },
  };
};
