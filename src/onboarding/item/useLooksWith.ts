import { useEffect, useState } from 'react';
import { thisUser } from '@/api/credentials';
import { type Turn, useLatest } from '@/api/latest';
import { generateLookByShot } from '@/api/looksAPI';
import type { Look, UserClothingItem } from '@/api/records';
import { waitForLooks } from '@/looks/waitForLooks';

type Made = { looks: Look[]; state: 'loading' | 'ready' | 'failed' };
const nothingYet: Made = { looks: [], state: 'loading' };

/**
 * Orders outfits with a garment, and follows them until all are finished. After a failure, `retry` orders them again.
 */
export function useLooksWith({ image_id }: UserClothingItem) {
  const [made, setMade] = useState(nothingYet);
  const [attempt, setAttempt] = useState(1);
  const orders = useLatest();
  useEffect(() => void order(image_id, orders.start(), setMade), [image_id, attempt, orders]);

  function retry() {
    setMade(nothingYet);
    setAttempt(attempt + 1);
  }
  return { ...made, retry };
}

async function order(imageId: number, turn: Turn, show: (made: Made) => void) {
  const ordered = await generateLookByShot(imageId, thisUser());
  if (!turn.isCurrent()) return;
  if (!ordered) return show({ looks: [], state: 'failed' });
  let looks: Look[] = [];
  const add = (finished: Look[]) => {
    looks = [...looks, ...finished];
    show({ looks, state: 'loading' });
  };
  await waitForLooks(ordered, add, turn);
  if (turn.isCurrent()) show({ looks, state: 'ready' });
}
