import { demoAccount } from '../../demoUsers';
import type { Profile, User } from '../../users';
import type { World } from '../../world';
import { firstLookIds } from './firstLooks';
import { addLooks, type Look, looksOf } from './look';
import { composeOutfits } from './outfits';
import { shopPieces, wishesOf } from './taste';

/** Looks made from the user's types without a request: some every day, others when the types or filters change. */

const aDay = 8;
const daySeconds = 24 * 60 * 60;
const origins = ['color_type', 'style', 'style_color_type'];

const basisOf = ({ color_type_id, archetype_id, filters }: Profile) =>
  JSON.stringify([color_type_id, archetype_id, filters.price_tier_group_id, filters.season, filters.look_style_ids]);

function make(world: World, user: User, count: number) {
  const wishes = { ...wishesOf(world, user), lookStyleIds: user.profile.filters.look_style_ids };
  return addLooks(world, user, composeOutfits(count, shopPieces(user), wishes), (n) => ({
    kind: 'personal',
    origin: origins[n % origins.length],
    basis: basisOf(user.profile),
  }));
}

/** Demo accounts begin with the looks of the last three days. */
function makeHistory(world: World, user: User) {
  const ids = firstLookIds(user);
  for (const [n, look] of make(world, user, ids.length).entries()) {
    const daysAgo = Math.floor(n / aDay);
    Object.assign(look, { look_id: ids[n], ready: 0, time_created: look.time_created - daysAgo * daySeconds });
  }
}

/** The looks for the user's types and filters, made if there are none yet. Users without both types have none. */
export function personalLooks(world: World, user: User): Look[] {
  const { profile } = user;
  if (profile.color_type_id === null || profile.archetype_id === null) return [];
  const basis = basisOf(profile);
  const current = () => looksOf(user).filter((look) => look.kind === 'personal' && look.basis === basis);
  if (!current().length) {
    if (demoAccount(user) && !looksOf(user).some(({ kind }) => kind === 'personal')) makeHistory(world, user);
    else make(world, user, aDay);
  }
  return current();
}

/** Makes new looks if the newest aren't from today. `isToday` takes a time in seconds, and goes by the user's day. */
export function looksOfToday(world: World, user: User, isToday: (seconds: number) => boolean): Look[] {
  const looks = personalLooks(world, user);
  return !looks.length || isToday(looks[0].time_created) ? looks : make(world, user, aDay);
}
