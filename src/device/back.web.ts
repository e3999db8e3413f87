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
  if (history.state !== 'app') history.pushState('app', '');
  addEventListener('popstate', () => {
    if ([...handlers].reverse().some((handler) => handler()) || goBack()) history.pushState('app', '');
    else history.back();
  });
}
