import { report } from './reports';

/** Records what the user does on the screen, if they have agreed. */
export const sessionRecording = {
  start: () => void report('sessionRecording', { kind: 'start' }),
  setUserId: (id: string | undefined) => void report('sessionRecording', { kind: 'user', name: id }),
};
