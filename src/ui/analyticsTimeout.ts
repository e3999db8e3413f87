let analyticsTimeout: ReturnType<typeof setTimeout> | undefined;

/** Runs an analytics action after half a second, unless the next screen's header cancels it. */
export function setAnalyticsTimeout(action: () => void) {
  analyticsTimeout = setTimeout(action, 500);
}

export function clearAnalyticsTimeout() {
  clearTimeout(analyticsTimeout);
  analyticsTimeout = undefined;
}
