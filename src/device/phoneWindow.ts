import { sleep } from '@/general/retries';
import { sharedState, useShared } from '@/state/sharedState';
import { isIOS } from './platform';

/** The phone's own window that lies over the app: its photos, its browser, or its list of apps to share with. */
const open = sharedState<{ since: number } | null>(null, { outlastsUser: true });
let waiting: (() => void)[] = [];

/** Milliseconds after which such a window is on the screen for sure. */
const openingMs = 2000;
/** Milliseconds in which it slides out. */
const closingMs = 600;

/** Runs what shows such a window, and ends once it has gone. */
export async function inPhoneWindow<Result>(show: () => Promise<Result>): Promise<Result> {
  const window = { since: performance.now() };
  open.set(window);
  try {
    return await show();
  } finally {
    if (isIOS) await sleep(closingMs); // iPhones answer earlier, and open no other window until then
    if (open.get() === window) end();
  }
}

/** For a sheet: it has to wait with its opening. */
export const useIsUnderPhoneWindow = () => useShared(open, Boolean);

/**
 * Takes a sheet away, at once or when no such window lies over it any more: iPhones would close the window in its place, and
 * the sheet, unseen by then, would take all touches until the app is ended.
 */
export function afterPhoneWindow(action: () => void) {
  if (open.get()) waiting.push(action);
  else action();
}

/** The user has touched the app, so the window has gone: the photos chosen there may still be on their way from the cloud. */
export function noticeTouch() {
  const window = open.get();
  if (window && performance.now() - window.since > openingMs) end();
}

function end() {
  open.set(null);
  const actions = waiting;
  waiting = [];
  for (const act of actions) act();
}
