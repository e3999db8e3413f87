type Show = (isLoading: boolean) => void;
let show: Show | undefined;

/** Covers the page that waits for the user's mail, while a link from that mail is being followed. Without one it does nothing. */
export const setLoadingAfterEmailConfirmation: Show = (isLoading) => show?.(isLoading);

/** The page that is shown hears it, until it closes. */
export function hearLoading(listener: Show): () => void {
  show = listener;
  return () => {
    if (show === listener) show = undefined;
  };
}
