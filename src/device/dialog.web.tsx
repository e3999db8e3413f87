import { useSyncExternalStore } from 'react';
import { whenUserChanges } from '@/state/sharedState';
import { afterStart, latePart } from '@/ui/latePart';

export type DialogButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };
export type Dialog = { title: string; message?: string; buttons: DialogButton[] };

/** Open questions, oldest first. Only the first one shows. */
let waiting: readonly Dialog[] = [];
const readers = new Set<() => void>();
const change = (next: readonly Dialog[]) => {
  waiting = next;
  for (const read of readers) read();
};
whenUserChanges(() => change([]));

export const showDialog = (title: string, message?: string, buttons: DialogButton[] = [{ text: 'OK' }]) =>
  change([...waiting, { title, message, buttons: buttons.length > 0 ? buttons : [{ text: 'OK' }] }]);

const subscribe = (read: () => void) => {
  readers.add(read);
  return () => void readers.delete(read);
};

const DialogBox = afterStart(latePart(async () => (await import('./DialogBox')).DialogBox));

/** Draws the questions that showDialog asks. */
export function DialogHost() {
  const dialog = useSyncExternalStore(subscribe, () => waiting[0]);
  const answer = (button?: DialogButton) => {
    change(waiting.slice(1));
    button?.onPress?.();
  };
  return dialog ? <DialogBox dialog={dialog} answer={answer} /> : null;
}
