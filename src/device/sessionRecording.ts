import { report } from './reports';

/** Films what the user does, where they agreed. */
export const sessionRecording = {
  start: () => void report('sessionRecording', { kind: 'start' }),
  setUserId: (id: string | undefined) => void report('sessionRecording', { kind: 'user', name: id }),
};
