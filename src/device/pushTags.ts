import { report } from './reports';

/** Tells the push service something about the user, so that it can pick who gets a message. */
export const tagPushUser = (key: string, value: string) =>
  report('pushMessages', { kind: 'identify', name: key, params: value });
