import { colorValue, type Garment } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import closetWords from '../../../content/closetWords.json';
import type { OwnGarment } from '../../../items/closet';
import { colorDistance } from '../../../items/score';
import { layerIn } from '../answers/whatWith';
import { type Thing, thingsIn } from '../clothes/things';
import { roles } from '../messages';
import { namesOfAll } from '../script';
import { outfitsShown } from '../shown';
import { mentions, startsWith } from '../text/plainText';
import { topicsOf } from '../topic';
import type { Reply, Turn } from '../turn';
import { has, isEmpty, kindIsIn, saysNothing, type Traits, withoutRefused } from '../wish/wish';
import { ownLeft } from './partedWith';

/** What "do I have …?" asks for. */

/** "Do I need a bag? Do I have one?", though no bag is wanted yet. */
const opinions = ['allowed', 'together', 'suits me', 'dress code', 'fabrics', 'fashion'];

/** What the line names, though not as a wish: "a tote is too big, do I have a smaller one?", "the loafers? No, what else?" */
function wantedBeside({ now, wish, typed, text }: Turn, last?: Thing): Traits | undefined {
  const named = thingsIn(typed);
  const ofKind = named.find(({ traits }) => traits.kind);
  const [kind = ''] = (ofKind ?? last)?.traits.kind ?? [];
  const place = chatWords.places.find((name) => kindIsIn(kind, name));
  if (now.wanted.shape && place) return { ...now.wanted, kind: [place] };
  const [refused] = now.unwanted;
  if (refused?.kind && mentions(text, ['what else'])) return withoutRefused({ kind: refused.kind }, refused);
  if (!saysNothing(now)) return undefined;
  if (mentions(text, closetWords.own_only) && wish.wanted.kind) return wish.wanted; // "I'm not buying anything, I said"
  return (ofKind ?? named.at(-1))?.traits; // "enough sweaters"
}

/** "Do I have one?" asks for what the talk is about, and "something to wear over it" for a jacket. */
export function wantedNow(turn: Turn): Traits {
  const { now, wish, beside, text, before } = turn;
  const isBesideIt = turn.isBesideIt || !isEmpty(beside);
  const { act = '', things = [] } = before.find(({ role }) => role === roles.user) ?? {};
  const last = things.find(({ traits }) => traits.kind);
  const named = now.wanted.kind ? now.wanted : isBesideIt ? undefined : wantedBeside(turn, last);
  const asked = named ?? layerIn(turn, topicsOf(turn)[0])?.traits;
  if (asked) return asked;
  if (mentions(text, closetWords.same_kind)) {
    if (last && opinions.includes(act)) return last.traits;
    if (!isEmpty(wish.wanted)) return wish.wanted;
  }
  if (!last || !saysNothing(now) || isBesideIt || mentions(text, closetWords.all_kinds)) return now.wanted;
  // "do I still have them?" is about the black ones, but "how many do I have?" about all jeans
  return startsWith(text, closetWords.whether)
    ? last.traits
    : { kind: last.traits.kind?.map((name) => name.split('/')[0]) };
}

/** "Do I have a onesie?" names something that isn't known, and "do I have clothes?" asks for all. */
export const isUnknown = ({ text, now }: Turn, wanted: Traits) =>
  isEmpty(wanted) &&
  saysNothing(now) &&
  startsWith(text, closetWords.whether) &&
  !mentions(text, closetWords.all_kinds);

const alike = 0.15;

/** The own thing that could take the place of another: of the same cut, or nearly the same color. */
function closestTo(one: Garment, own: readonly OwnGarment[]): OwnGarment | undefined {
  const distanceTo = ({ color }: Garment) => colorDistance(colorValue(color), colorValue(one.color));
  const kind = [one.cut.split('/')[0]];
  return own
    .filter((other) => other.cut === one.cut || (has(other, { kind }) && distanceTo(other) < alike))
    .sort((a, b) => distanceTo(a) - distanceTo(b))
    .at(0);
}

/** "The loafers one! Do I own any of that?", of an outfit from the shops. */
export function tellOwnedOf(turn: Turn): Reply | undefined {
  const { user, typed, text, now, isBesideIt, before, kept } = turn;
  const looks = outfitsShown(user, before);
  if (!looks.length || isBesideIt || !saysNothing(now) || !mentions(text, closetWords.of_it)) return undefined;
  const named = thingsIn(typed);
  const isMeant = ({ items }: (typeof looks)[0]) =>
    named.every(({ traits }) => items.some((item) => has(item, traits)));
  const { items } = looks.find(isMeant) ?? looks[0];
  const own = [...new Set(items.flatMap((item) => closestTo(item, ownLeft(turn, {})) ?? []))];
  if (!own.length) return { lines: chat.own.none_of_it, wish: kept };
  return {
    lines: chat.own.close,
    facts: { all: [namesOfAll(own)] },
    garmentIds: own.map(({ image_id }) => image_id),
    wish: kept,
  };
}
