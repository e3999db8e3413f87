/** Controls a web page of somebody else's that is shown inside the app. */
export interface WebPageHandle {
  /** Runs a script in the page, after all scripts that were passed before. */
  run: (script: string) => void;
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
}

export interface WebPageProps {
  /** The address of the first page. */
  uri: string;
  /** Called before each page loads. If it returns false, the page silently doesn't load. */
  mayLoad: (url: string) => boolean;
  /** Called when the user is on another page, or on the way there. */
  onPlace: (place: Place) => void;
  /** Called when a page has loaded. */
  onLoad: () => void;
  /** Called when the page can't be reached. Android phones call `onLoad` first, even then. */
  onFail: () => void;
  /** Called with each message that a page sends by `ReactNativeWebView.postMessage`, and with the page's address. */
  onMessage: (text: string, url: string) => void;
  /** Called with the number of points that the page is scrolled down. */
  onScroll: (y: number) => void;
  ref?: React.Ref<WebPageHandle>;
}

export type Place = { url: string; canGoBack: boolean; canGoForward: boolean };
