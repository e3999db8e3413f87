const handlers: (() => boolean)[] = [];

/** Hears the browser's back button, as a phone's. A handler that answers true has dealt with the press. */
export function onBack(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    const place = handlers.indexOf(handler);
    if (place >= 0) handlers.splice(place, 1);
  };
}

/** Keeps one entry of our own in the history, so that a press on back reaches the app before it leaves the page. */
export function watchBrowserBack(goBack: () => boolean) {
  const keepEntry = () => {
    if (history.state !== 'app') history.pushState('app', '');
  };
  keepEntry();
  addEventListener('popstate', () => {
    if (history.state === 'app') return; // a press on forward
    if ([...handlers].reverse().some((handler) => handler()) || goBack()) keepEntry();
    else history.back();
  });
  // where no page came before this one, the user is still here
  for (const event of ['pointerdown', 'keydown']) addEventListener(event, keepEntry);
}
