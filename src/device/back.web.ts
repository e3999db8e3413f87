const handlers: (() => boolean)[] = [];

/**
 * Calls the handler when the browser's back button is pressed. The newest handler is called first; returning true ends
 * the press there. Returns a function that removes the handler.
 */
export function onBack(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    const place = handlers.indexOf(handler);
    if (place >= 0) handlers.splice(place, 1);
  };
}

/**
 * Keeps an entry of the app's own in the history, so that the back button reaches the app before it leaves the page.
 */
export function watchBrowserBack(goBack: () => boolean) {
  const keepEntry = () => {
    if (history.state !== 'app') history.pushState('app', '');
  };
  keepEntry();
  addEventListener('popstate', () => {
    if (history.state === 'app') return; // the forward button was pressed
    if ([...handlers].reverse().some((handler) => handler()) || goBack()) keepEntry();
    else history.back();
  });
  // if no page came before this one, the back button has done nothing and the user is still here
  for (const event of ['pointerdown', 'keydown']) addEventListener(event, keepEntry);
}
