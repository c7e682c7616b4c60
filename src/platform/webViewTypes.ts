/** Commands for the current page; they do nothing once it is unmounted. */
export type WebPage = {
  run: (script: string) => void;
  /** Forgets what the page has stored, and the web view's cache with its files. */
  wipe: () => void;
};

export type WebViewProps = {
  address: string;
  /** HTML shown instead of the page at `address`. A call in it gets the app's camera, microphone and sound permissions. */
  html?: string;
  /** Called before each navigation, except to `address`. */
  mayLoad: (address: string) => boolean;
  /** Runs before the page's content. */
  scriptBefore?: string;
  /** Runs when a page has loaded. */
  scriptAfter?: string;
  onProgress?: (page: WebPage) => void;
  /** The first page has loaded. */
  onLoad?: () => void;
  onNavigate?: (state: { url: string }) => void;
  /** What the page hands to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  /** The page cannot be reached or responds with an error status. */
  onFail?: () => void;
};
