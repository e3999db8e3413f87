import { sleep } from '@/general/retries';
import { sharedState, useShared } from '@/state/sharedState';
import { isIOS } from './platform';

/**
 * The phone's own window that lies over the app, if any: the photo picker, the browser, or the list of apps to share
 * with.
 */
const open = sharedState<{ since: number } | null>(null, { outlastsUser: true });
let waiting: (() => void)[] = [];

/** Milliseconds after which such a window has certainly opened. */
const openingMs = 2000;
/** Milliseconds that it takes to slide out. */
const closingMs = 600;

/** Calls `show`, which opens such a window. Resolves to its result once the window has gone. */
export async function inPhoneWindow<Result>(show: () => Promise<Result>): Promise<Result> {
  const window = { since: performance.now() };
  open.set(window);
  try {
    return await show();
  } finally {
    if (isIOS) await sleep(closingMs); // iPhones report the result earlier, but open no other window until then
    if (open.get() === window) end();
  }
}

/** For sheets: whether they must wait before they open. */
export const useIsUnderPhoneWindow = () => useShared(open, Boolean);

/**
 * Runs an action that removes a sheet: at once or, if a phone's window lies over the sheet, when that has gone.
 * Otherwise an iPhone would close that window instead of the sheet, and the sheet, now invisible, would take all
 * touches until the app is ended.
 */
export function afterPhoneWindow(action: () => void) {
  if (open.get()) waiting.push(action);
  else action();
}

/**
 * Call it when the user has touched the app: then the window must have gone, even if the chosen photos are still
 * coming from the cloud.
 */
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
