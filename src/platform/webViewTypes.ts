/** What can be asked of the page on view; nothing happens when it is gone. */
export type WebPage = {
  run: (script: string) => void;
  /** Forgets what the page has stored, and the web view's cache with its files. */
  wipe: () => void;
};

export type WebViewProps = {
  address: string;
  /** The app's own page in the place of the one at `address`. A call in it may use camera, microphone and sound as the app may. */
  html?: string;
  /** Asked before another page takes the place of the one on view, but not for `address`. */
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
  /** The page cannot be reached or answers with an error status. */
  onFail?: () => void;
};
