import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** What the user has liked on other screens comes into a list of their favorites when it is next seen. */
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
