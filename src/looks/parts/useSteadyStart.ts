import { useState } from 'react';
import type { Look } from '@/api/records';

type Left = { known: ReadonlySet<number>; isMaking: boolean };

/**
 * Delays changes at the start of a list until the user scrolls back there: new outfits, and the card that announces
 * them. Otherwise everything on the screen would jump by a card. `cardSize`: how far the list scrolls from one card to
 * the next.
 */
export function useSteadyStart(looks: Look[], isMaking: boolean, cardSize: number) {
  const [left, setLeft] = useState<Left>();
  const first = left ? looks.findIndex(({ look_id }) => left.known.has(look_id)) : -1;
  const isHeld = left !== undefined && first >= 0;

  function onOffset(offset: number) {
    const isAway = offset > cardSize / 2; // a row stops exactly at its second card
    if (isAway === Boolean(left)) return;
    setLeft(isAway ? { known: new Set(looks.map(({ look_id }) => look_id)), isMaking } : undefined);
  }
  return {
    looks: isHeld ? looks.slice(first) : looks,
    isMaking: isHeld ? left.isMaking : isMaking,
    onOffset,
  };
}
