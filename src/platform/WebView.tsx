import { useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebPage, WebViewProps } from './webViewTypes';

const ofCalls = {
  allowsInlineMediaPlayback: true,
  mediaPlaybackRequiresUserAction: false,
  mediaCapturePermissionGrantType: 'grant',
} as const;

/** A page in the app, in one window. */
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
  const view = useRef<NativeWebView>(null);
  const page: WebPage = {
    run: (script) => view.current?.injectJavaScript(`${script}; true;`),
    wipe() {
      view.current?.injectJavaScript('localStorage.clear(); true;');
      view.current?.clearCache(true);
    },
  };
  return (
    <NativeWebView
      ref={view}
      source={html ? { html, baseUrl: address } : { uri: address }}
      {...(html && ofCalls)}
      // The library's allowlist matches prefixes only: "https://bank.example.evil" would match "https://bank.example".
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || url === address || mayLoad(url)}
      setSupportMultipleWindows={false}
      javaScriptCanOpenWindowsAutomatically
      injectedJavaScriptBeforeContentLoaded={scriptBefore && `${scriptBefore}; true;`}
      injectedJavaScript={scriptAfter && `${scriptAfter}; true;`}
      onLoadProgress={() => onProgress?.(page)}
      onLoadEnd={onLoad}
      onNavigationStateChange={onNavigate}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onError={onFail}
      onHttpError={onFail}
    />
  );
}
