import { type User, userPart } from '../../users';
import type { World } from '../../world';
import type { Outfit } from './outfits';
import type { Piece } from './pieces';

export interface LookItem extends Piece {
  look_clothing_item_id: number;
}

/** An outfit as the server keeps it. */
export interface Look {
  look_id: number;
  /** personal: from the user's types. asked: on request. wardrobe: with items of the shops, wardrobe_only: without. */
  kind: 'personal' | 'asked' | 'wardrobe' | 'wardrobe_only';
  /** The reason that the app shows. */
  origin: string;
  /** What it was made from: types and filters, a garment, colors … Shows later whether it still fits. */
  basis: string;
  mode?: string;
  title: string;
  look_style_id: number;
  /** Unix seconds. */
  time_created: number;
  /** The time in milliseconds until which the look counts as being made. */
  ready: number;
  end: 'SUCCESS' | 'FAILED';
  isDisliked?: boolean;
  items: LookItem[];
}

/** A user's looks, newest first. Those made together are in the order in which they get ready. */
export const looksOf = userPart<Look[]>('looks', {
  start: () => [],
  takeIn(own, guest) {
    own.push(...guest);
    own.sort((a, b) => b.time_created - a.time_created);
  },
});

/** Milliseconds until the first outfit of a request is ready, and from one to the next. */
const firstAfter = 800;
const nextAfter = 500;

type Purpose = Pick<Look, 'kind' | 'origin' | 'basis' | 'mode'>;

/** Adds looks that get ready one after the other. `purposeOf(n)` says what the nth is for. */
export function addLooks(
  world: World,
  user: User,
  outfits: readonly Outfit[],
  purposeOf: (n: number) => Purpose,
): Look[] {
  const ends = world.next<Look['end'][]>('looks');
  const looks = outfits.slice(0, ends?.length).map(({ pieces, ...outfit }, n): Look => {
    return {
      look_id: world.newId(),
      ...purposeOf(n),
      ...outfit,
      time_created: world.clock.seconds(),
      ready: world.clock.after(firstAfter + n * nextAfter),
      end: ends?.[n] ?? 'SUCCESS',
      items: pieces.map((piece) => ({ ...piece, look_clothing_item_id: world.newId() })),
    };
  });
  looksOf(user).unshift(...looks);
  world.changed();
  return looks;
}

export const stateOf = ({ ready, end }: Look, { clock }: World) => (clock.now() < ready ? 'PROCESSING' : end);
