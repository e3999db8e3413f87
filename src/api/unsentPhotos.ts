import { useEffect } from 'react';
import { dropPhotos, keepPhoto, openPhotos } from '@/device/photo';
import { sharedState, useShared } from '@/state/sharedState';
import { rememberUser } from './credentials';

type Photo = { name: string; uri: string; isAnalyzed?: boolean };
type Options = {
  /** How many photos can wait. Newer ones replace the oldest. */
  most?: number;
  /** Whether a photo can still be used. `takenAt` is in milliseconds since 1970. */
  isStillGood?: (takenAt: number) => boolean;
};

/**
 * What the user has photographed for one purpose, until the backend has analyzed it. After a failure it can be sent
 * again, even if the user has left the page, or the phone has closed the app meanwhile. A sign-out deletes it.
 *
 *     const selfie = unsentPhotos('selfie');   // at the top of a file
 *     const [photo] = useUnsentPhotos(selfie); // in a component
 *     selfie.keep([uri]);                      // before sending it
 *     selfie.drop();                           // once the backend has judged it
 *
 * If the user has yet to choose from the result, call `setAnalyzed` first, and `dropAnalyzed` after the choice.
 */
export function unsentPhotos(purpose: string, { most = 1, isStillGood = () => true }: Options = {}) {
  const start = `unsent-${purpose}-`;
  const isGood = ({ name }: Photo) => isStillGood(Number(name.slice(start.length).split('-')[0]));
  /** Oldest first. Undefined until it is known what the last run has left. */
  const photos = sharedState<readonly Photo[] | undefined>(undefined);
  const includes = (some: readonly Photo[] = [], name: string) => some.some((photo) => photo.name === name);
  const isWaiting = (name: string) => includes(photos.get(), name);

  /** Finds what the last run has left. */
  async function read() {
    if (photos.get()) return;
    const isSameUser = rememberUser();
    const left = await openPhotos(start).catch(() => []);
    if (!isSameUser() || photos.get()) return;
    photos.set(left.filter(isGood));
    await deleteOver(left);
  }

  /** Deletes those of the photos that no longer wait. Others may be those of another tab. */
  const deleteOver = (some: readonly Photo[]) =>
    dropPhotos(some.map(({ name }) => name).filter((name) => !isWaiting(name))).catch(() => {});

  async function change(next: (now: readonly Photo[]) => readonly Photo[]) {
    const isSameUser = rememberUser();
    await read();
    if (!isSameUser()) return;
    const before = photos.get() ?? [];
    const after = next(before);
    photos.set(after);
    for (const photo of after) {
      // asked anew for each photo: meanwhile the backend may have replied, or the user have signed out
      if (includes(before, photo.name) || !isWaiting(photo.name)) continue;
      await keepPhoto(photo.name, photo.uri).catch(() => {}); // the phone is full: it waits until the app is closed
    }
    await deleteOver([...before, ...after]);
  }

  function keep(uris: readonly string[]) {
    const now = Date.now();
    const taken = uris.map((uri, i) => ({ uri, name: `${start}${now}-${i}` }));
    void change((before) => {
      const added = taken.filter(({ uri }) => !before.some((photo) => photo.uri === uri));
      return [...mark(before, uris, false), ...added].slice(-most);
    });
  }
  /** By default drops all. */
  const drop = (uris?: readonly string[]) =>
    void change((before) => before.filter(({ uri }) => uris && !uris.includes(uri)));

  /** No page offers these photos any more. They are there again if the phone closes the app before `dropAnalyzed`. */
  const setAnalyzed = (uris: readonly string[]) => photos.set((now) => now && mark(now, uris, true));
  const dropAnalyzed = () => void change((before) => before.filter(({ isAnalyzed }) => !isAnalyzed));

  return { photos, isGood, read, keep, drop, setAnalyzed, dropAnalyzed };
}

const mark = (photos: readonly Photo[], uris: readonly string[], isAnalyzed: boolean) =>
  photos.map((photo) => (uris.includes(photo.uri) ? { ...photo, isAnalyzed } : photo));

/** The addresses of the photos that wait, oldest first. */
export function useUnsentPhotos({ photos, isGood, read }: ReturnType<typeof unsentPhotos>): string[] {
  useEffect(() => void read(), [read]);
  const waiting = (useShared(photos) ?? []).filter(({ isAnalyzed }) => !isAnalyzed);
  return waiting.filter(isGood).map(({ uri }) => uri); // asked again here, as phones keep apps running for days
}
