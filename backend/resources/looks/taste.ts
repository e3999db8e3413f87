import { toLab } from '../../../art/people/color';
import { catalogItems, colorValue } from '../../content/catalog';
import { colorTypes } from '../../content/colorTypes';
import { seasonOn } from '../../content/seasons';
import { scoreOf } from '../../items/score';
import { fitsWishes } from '../../items/wishes';
import type { User } from '../../users';
import type { World } from '../../world';
import { looksOf } from './look';
import type { Wishes } from './outfits';
import { type Piece, shopPiece } from './pieces';

/** For users who don't know their color type yet. */
const safeColors = ['white', 'black', 'navy', 'camel', 'denim blue', 'heather gray'].map(colorValue);

/** Whether a thing is too striking for men's outfits: a strong color, or a nearly white coat. */
function isTooMuch({ color, role }: Piece) {
  const [lightness, a, b] = toLab(`#${colorValue(color)}`);
  return Math.hypot(a, b) > 0.16 || (role === 'outer' && lightness > 0.9);
}

/** The wishes that count for every outfit of this user. */
export function wishesOf(world: World, user: User): Wishes {
  const { gender, color_type_id, filters } = user.profile;
  return {
    gender,
    season: filters.season ?? seasonOn(world.clock.now()),
    palette: colorTypes.find(({ id }) => id === color_type_id)?.palette ?? safeColors,
    against(piece) {
      const { score, details } = scoreOf(piece, user.profile);
      const isLoud = gender === 'MALE' && isTooMuch(piece);
      return 100 - score + (details.color === false ? 300 : 0) + (isLoud ? 150 : 0);
    },
    seed: looksOf(user).length,
  };
}

/** The items of the shops that may be in this user's outfits. */
export const shopPieces = ({ profile }: User): Piece[] =>
  catalogItems
    .filter((item) => item.gender === profile.gender && item.lookGenAvailable && fitsWishes(item, profile.filters))
    .map(shopPiece)
    .filter((piece) => piece !== undefined);
