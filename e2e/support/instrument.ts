import type { BrowserContext } from 'playwright-core';

declare global {
  interface Window {
    /** What keeps the app busy, or nothing once it has been idle for two frames. */
    busyWith(): Promise<string | undefined>;
  }
}

/** Adds to each page, before the app's own code runs, what journeys need to observe it. */
export async function instrument(context: BrowserContext) {
  // tsx wraps named functions in this helper, also those that are sent to the page.
  await context.addInitScript('window.__name = (named) => named');
  await context.addInitScript(keepConsoleErrors);
  await context.addInitScript(trackWork);
}

/** A release build silences the console, which would hide the error boundary's report. */
function keepConsoleErrors() {
  const { error } = console;
  Object.defineProperty(console, 'error', { get: () => error, set() {} });
}

function trackWork() {
  const inFlight = new Set<{ url: string }>();
  let changes = 0;
  function begin(url: string) {
    if (url.includes('transport=polling')) return () => {}; // a socket's request stays open by design
    const request = { url };
    inFlight.add(request);
    changes++;
    return () => {
      inFlight.delete(request);
      changes++;
    };
  }

  window.XMLHttpRequest = class extends XMLHttpRequest {
    url = '';
    override open(method: string, url: string | URL) {
      this.url = String(url);
      super.open(method, url);
    }
    override send(body?: XMLHttpRequestBodyInit | null) {
      this.addEventListener('loadend', begin(this.url));
      super.send(body);
    }
  };

  const { fetch } = window;
  window.fetch = (resource, options) => {
    const end = begin(resource instanceof Request ? resource.url : String(resource));
    const response = fetch(resource, options);
    response.then((headed) => headed.clone().blob()).then(end, end);
    return response;
  };

  // Screens and the HTTP client are fetched on first use, by script elements.
  new MutationObserver((mutations) => {
    for (const node of mutations.flatMap(({ addedNodes }) => [...addedNodes])) {
      if (!(node instanceof HTMLScriptElement && node.src)) continue;
      const end = begin(node.src);
      for (const event of ['load', 'error']) node.addEventListener(event, end);
    }
  }).observe(document, { childList: true, subtree: true });

  // Taken now, because a journey's fake clock replaces it later. A background task runs after React's pending ones.
  const frame = window.requestAnimationFrame.bind(window);
  const { scheduler } = window as unknown as { scheduler: { postTask(task: unknown, options: object): void } };
  const idleFrame = () => new Promise((done) => frame(() => scheduler.postTask(done, { priority: 'background' })));

  window.busyWith = async () => {
    const before = changes;
    await idleFrame();
    await idleFrame();
    const [request] = inFlight;
    if (request) return `a request to ${request.url}`;
    if (changes !== before) return 'one request after another';
    const loaders = [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')];
    return loaders.some((loader) => loader.checkVisibility()) ? 'a loader' : undefined;
  };
}
