import { groupTypeOf } from '../../content/catalog';
import { wardrobeOf } from '../../items/closet';
import type { Resource } from '../../resource';
import type { User } from '../../users';
import type { World } from '../../world';
import { looksOf, stateOf } from '../looks/look';
import { hasEnough, targetCounts } from '../looks/wardrobeLooks';

/** How many garments of each type are in the wardrobe, and how many it takes to make outfits of them. */
export function wardrobeStat(world: World, user: User) {
  const current_counts: Record<string, number> = {};
  for (const garment of wardrobeOf(user)) {
    const type = groupTypeOf(garment);
    current_counts[type] = (current_counts[type] ?? 0) + 1;
  }
  return {
    current_counts,
    target_counts: targetCounts,
    can_generate_looks: hasEnough(user),
    wardrobe_look_was_generated: looksOf(user).some(
      (look) => look.kind === 'wardrobe_only' && stateOf(look, world) === 'SUCCESS',
    ),
  };
}

export const stat: Resource = (app, world) => {
  app.get('/api/wardrobe_v2/stat', (c) => c.json(wardrobeStat(world, c.var.user)));
};
