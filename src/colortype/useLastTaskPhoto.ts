import { useEffect, useState } from 'react';
import { keptPhoto } from '@/device/photo';
import { type StoredText, useCustomAsyncStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';

/** The name under which the phone keeps the portrait. */
export const portraitName = 'lastTaskPhoto';

/**
 * The address of the user's portrait from the last color analysis; null without one, undefined until that is known. What
 * is stored is an address of an earlier run: unless it leads to the server, the photo has another one by now.
 */
export function useLastTaskPhoto(): StoredText {
  const [stored] = useCustomAsyncStorage(AsyncStorageKeys.lastTaskPhoto);
  const [kept, setKept] = useState<{ stored: string; uri: string | null }>();
  const isKept = Boolean(stored) && !/^https?:/.test(stored ?? '');
  useEffect(() => {
    if (!stored || !isKept) return;
    let isWanted = true;
    keptPhoto(portraitName).then(
      (uri) => isWanted && setKept({ stored, uri }),
      () => isWanted && setKept({ stored, uri: null }),
    );
    return () => {
      isWanted = false;
    };
  }, [stored, isKept]);
  if (!isKept) return stored;
  return kept?.stored === stored ? kept?.uri : undefined;
}
