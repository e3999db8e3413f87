import { Image } from 'expo-image';
import { useEffect, useState } from 'react';

/** How many prints and how many fabrics are shown. */
export const shownPictures = 6;

/** Loads the pictures. Returns true once all are there, because a row with gaps would look broken. */
export function usePreloadedImages(prints: string[], fabrics: string[]): boolean {
  const [areLoaded, setAreLoaded] = useState(false);
  useEffect(() => {
    let isWanted = true;
    const pictures = [...prints.slice(0, shownPictures), ...fabrics.slice(0, shownPictures)];
    // one by one: Android may answer twice for a whole list, which ends the app
    Promise.all(pictures.map((uri) => Image.prefetch(uri))).then(
      (haveCome) => isWanted && setAreLoaded(haveCome.every(Boolean)),
      () => isWanted && setAreLoaded(false),
    );
    return () => {
      isWanted = false;
    };
  }, [prints, fabrics]);
  return areLoaded;
}
