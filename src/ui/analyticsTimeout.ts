let analyticsTimeout: ReturnType<typeof setTimeout> | undefined;

/** Keeps one delayed analytics action; the next screen header cancels it. */
export function setAnalyticsTimeout(action: () => void) {
  analyticsTimeout = setTimeout(action, 500);
}

export function clearAnalyticsTimeout() {
  clearTimeout(analyticsTimeout);
  analyticsTimeout = undefined;
}
