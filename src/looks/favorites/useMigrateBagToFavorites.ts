import { useEffect } from 'react';
import { migrateBagItemsToFavorites } from '@/api/catalogAPI';
import { thisUser } from '@/api/credentials';
import { clearBasket } from '@/state/actions';
import { useAppSelector, useStore } from '@/state/hooks';
import type { Store } from '@/state/store';
import { refreshFavorites } from '../favorites';

let isMoving = false;

/** Older versions had a basket. Moves what is left in it to the favorites; after a failure, again at the next start. */
export function useMigrateBagToFavorites() {
  const store = useStore();
  const count = useAppSelector(({ basket }) => itemsIn(basket).length);
  useEffect(() => {
    if (count && !isMoving) void move(store);
  }, [count, store]);
}

async function move(store: Store) {
  isMoving = true;
  const user = thisUser();
  const isMoved = await migrateBagItemsToFavorites(itemsIn(store.getState().basket), user);
  isMoving = false;
  if (!isMoved || !user.isHere()) return;
  store.dispatch(clearBasket());
  void refreshFavorites();
}

const itemsIn = ({ clothingItems = {} }: { clothingItems?: object }) => Object.keys(clothingItems);
