import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Reloads a list of favorites when it is next seen, if the user has liked new items on other screens. */
export function useReloadWhenLiked(favorites: ReadonlySet<number> | undefined, reload: () => unknown) {
  const isFocused = useIsFocused();
  const seen = useRef(favorites);
  const catchUp = useEffectEvent(() => {
    const isNew = [...(favorites ?? [])].some((id) => !seen.current?.has(id));
    seen.current = favorites;
    if (isNew) void reload();
  });
  useEffect(() => {
    if (isFocused) catchUp();
  }, [isFocused, favorites]);
}
