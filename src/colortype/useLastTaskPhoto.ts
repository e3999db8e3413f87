import { useEffect, useState } from 'react';
import { keptPhoto } from '@/device/photo';
import { type StoredText, useCustomAsyncStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';

/** The name under which the portrait is stored on the phone. */
export const portraitName = 'lastTaskPhoto';

/**
 * The address of the user's portrait from the last color analysis. Null if there is none, undefined while loading. The
 * stored address is from an earlier start of the app: unless it leads to the server, the photo's current address has to
 * be found.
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
