import chat from '../../../content/chat.json';
import { colorsWith } from '../clothes/harmony';
import { colorsIn } from '../clothes/things';
import { namesOfAll } from '../script';
import { chosenSoFar, outfitsShown } from '../shown';
import { garmentsKnown } from '../topic';
import type { Reply, Turn } from '../turn';
import { has, noWish, shadesOf } from '../wish/wish';

/** Whether an outfit has too much of one color. */

const amount = / (?:too|so|that|very) much (?:of )?(?:the )?([^,]+)/;
const repeated = / (\S+) on \1 /;

/** "Isn't that too much brown?", "is brown on brown too much?"; undefined if the line doesn't ask that. */
export function judgeAmount(turn: Turn): Reply | undefined {
  const { user, text, before, kept } = turn;
  const said = amount.exec(text)?.[1] ?? repeated.exec(text)?.[1] ?? '';
  const [color] = colorsIn(said);
  if (!color) return undefined;
  const chosen = chosenSoFar(turn);
  const [shown] = outfitsShown(user, before);
  const worn = [garmentsKnown(turn), chosen, shown?.items ?? []].find(({ length }) => length > 1) ?? [];
  const alike = worn.filter((garment) => has(garment, { color: [color] }));
  const [other] = colorsWith(user, shadesOf(color)[0], { ...noWish, wanted: { kind: ['top'] } });
  const way = alike.length > 2 ? 'much' : alike.length ? 'little' : 'dose';
  return {
    lines: [{ text: chat.color[way] }],
    facts: { color: [color], things: [namesOfAll(alike)], other: [other ?? 'white'] },
    wish: kept,
  };
}
