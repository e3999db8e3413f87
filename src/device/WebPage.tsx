import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPageProps';

export function WebPage({ uri, mayLoad, onPlace, onFail, onMessage, onScroll, ref }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    run: (script) => view.current?.injectJavaScript(script),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    <WebView
      ref={view}
      source={{ uri }}
      originWhitelist={anywhere}
      // iPhones ask for each part of a page, too: a shop's payment form may come from elsewhere
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || mayLoad(url)}
      onNavigationStateChange={onPlace}
      startInLoadingState
      onError={onFail}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url)}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo={false}
      allowsBackForwardNavigationGestures
      geolocationEnabled={false}
      webviewDebuggingEnabled={false}
    />
  );
}

/** `mayLoad` decides: what isn't on this list would be handed to other apps. */
const anywhere = ['*'];
