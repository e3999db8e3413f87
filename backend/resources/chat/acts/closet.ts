import { wardrobeOf } from '../../../items/closet';
import { suggestBasics } from '../closet/basics';
import { declutter } from '../closet/declutter';
import { findOwn, makeOwnOutfits, showOwnOutfits } from '../closet/ownClothes';
import { pack } from '../closet/packing';
import { takeNote } from '../closet/told';
import { topicOf } from '../reading/read';
import type { Responder } from '../turn';
import { advise } from './advice';
import { giveReasons } from './reasons';

/** "I have nothing to wear!" */
const helpDress: Responder = (turn) => {
  const isClosetFull = topicOf(turn.typed, turn.act) === 'closet full' && wardrobeOf(turn.user).length > 0;
  return isClosetFull ? showOwnOutfits(turn) : advise(turn);
};

/** The user's own clothes. */
export const closet = {
  help: helpDress,
  'my closet': findOwn,
  'my outfits': makeOwnOutfits,
  'i have': takeNote,
  declutter,
  reasons: giveReasons,
  basics: suggestBasics,
  packing: pack,
} satisfies Record<string, Responder>;
