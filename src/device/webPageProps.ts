/** A page of a stranger inside the app. */
export interface WebPageHandle {
  /** Runs a script in the page, after those that were handed over before. */
  run: (script: string) => void;
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
}

export interface WebPageProps {
  /** Where it begins. */
  uri: string;
  /** Asked before each page. One that may not load is left out, without a word. */
  mayLoad: (url: string) => boolean;
  /** The user is on another page, or on their way there. */
  onPlace: (place: Place) => void;
  /** A page is there. */
  onLoad: () => void;
  /** The page can't be reached. An Android phone calls `onLoad` before, in this case, too. */
  onFail: () => void;
  /** What the page at that address says by `ReactNativeWebView.postMessage`. */
  onMessage: (text: string, url: string) => void;
  /** Points that the page is scrolled down. */
  onScroll: (y: number) => void;
  ref?: React.Ref<WebPageHandle>;
}

export type Place = { url: string; canGoBack: boolean; canGoForward: boolean };
