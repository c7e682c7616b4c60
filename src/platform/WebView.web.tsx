import { useEffect, useEffectEvent, useRef } from 'react';
import { simulated } from './phone';
import type { WebPage, WebViewProps } from './webViewTypes';

type PageWindow = Window & { eval: (script: string) => void; ReactNativeWebView?: object };

/** A browser lets scripts into pages of the app's own origin only, such as those of the sandbox that serves it. */
export function WebView({
  address,
  html,
  mayLoad,
  scriptBefore,
  scriptAfter,
  onProgress,
  onLoad,
  onNavigate,
  onMessage,
  onFail,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const failOffline = useEffectEvent(() => {
    if (!simulated.online) onFail?.();
  });
  useEffect(() => failOffline(), []);

  function loaded() {
    const inside = openWindow(frame.current);
    if (inside && statusOf(inside) >= 400) return onFail?.();
    if (inside) {
      inside.ReactNativeWebView = { postMessage: (message: unknown) => onMessage?.(String(message)) };
      inside.document.addEventListener('click', (event) => follow(event, inside));
      onNavigate?.({ url: inside.location.href });
    }
    const page: WebPage = {
      run: (script) => openWindow(frame.current)?.eval(script),
      wipe() {}, // the page shares its storage with the app here
    };
    if (scriptBefore) page.run(scriptBefore);
    if (scriptAfter) page.run(scriptAfter);
    onProgress?.(page);
    onLoad?.();
  }

  function follow(event: MouseEvent, inside: PageWindow) {
    const link = (event.target as Element).closest?.('a');
    if (!link?.href || event.defaultPrevented) return;
    event.preventDefault();
    if (mayLoad(link.href)) inside.location.href = link.href;
  }

  return (
    <iframe
      ref={frame}
      title={address}
      src={html ? undefined : address}
      srcDoc={html}
      onLoad={loaded}
      allow="camera; microphone; autoplay; fullscreen"
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  );
}

function openWindow(frame: HTMLIFrameElement | null) {
  try {
    const inside = frame?.contentWindow as PageWindow | undefined;
    return inside?.document ? inside : undefined;
  } catch {
    return undefined; // a page of another origin
  }
}

function statusOf(inside: Window) {
  const [entry] = inside.performance.getEntriesByType('navigation');
  return (entry as PerformanceNavigationTiming & { responseStatus?: number })?.responseStatus ?? 200;
}
