type Show = (isLoading: boolean) => void;
let show: Show | undefined;

/**
 * Covers the page that waits for a click on the link in the user's mail, while that link is being followed. Does
 * nothing if that page isn't open.
 */
export const setLoadingAfterEmailConfirmation: Show = (isLoading) => show?.(isLoading);

/** Called by the page while it is open. Returns a function that removes the listener. */
export function hearLoading(listener: Show): () => void {
  show = listener;
  return () => {
    if (show === listener) show = undefined;
  };
}
