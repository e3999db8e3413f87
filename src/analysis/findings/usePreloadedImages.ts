import { Image } from 'expo-image';
import { useEffect, useState } from 'react';

/** How many prints and how many fabrics are shown. */
export const shownPictures = 6;

/** Loads the pictures. Returns true once all are there, because a row with gaps would look broken. */
export function usePreloadedImages(prints: string[], fabrics: string[]): boolean {
  const [areLoaded, setAreLoaded] = useState(false);
  useEffect(() => {
    let isWanted = true;
    Image.prefetch([...prints.slice(0, shownPictures), ...fabrics.slice(0, shownPictures)]).then(
      (haveCome) => isWanted && setAreLoaded(haveCome),
      () => isWanted && setAreLoaded(false),
    );
    return () => {
      isWanted = false;
    };
  }, [prints, fabrics]);
  return areLoaded;
}
