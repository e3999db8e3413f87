import { useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { isAndroid } from './platform';
import type { WebPageProps } from './webPageProps';

export function WebPage({ uri, mayLoad, onPlace, onLoad, onFail, onMessage, onScroll, ref }: WebPageProps) {
  const view = useRef<WebView>(null);
  const place = useRef(uri);
  const [renewed, setRenewed] = useState({ times: 0, uri });
  useImperativeHandle(ref, () => ({
    run: (script) => view.current?.injectJavaScript(script),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    <AboveKeyboard enabled={isAndroid && Number(Platform.Version) < pagesKnowKeyboard}>
      <WebView
        key={renewed.times}
        ref={view}
        source={{ uri: renewed.uri }}
        // a phone short of memory ends the page's process and leaves the view white; Android can't use that view again
        onContentProcessDidTerminate={() => view.current?.reload()}
        onRenderProcessGone={() => setRenewed({ times: renewed.times + 1, uri: place.current })}
        originWhitelist={anywhere}
        // iPhones ask for frames inside a page, too: a shop's payment form may come from elsewhere
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || mayLoad(url)}
        onNavigationStateChange={(next) => {
          place.current = next.url;
          onPlace(next);
        }}
        startInLoadingState
        onLoad={onLoad}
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
    </AboveKeyboard>
  );
}

/**
 * The first Android version (10) in which web pages make room for the keyboard themselves. Older phones can't get a
 * newer web view.
 */
const pagesKnowKeyboard = 29;

/** Lets `mayLoad` decide alone: addresses that aren't on this list would be handed to other apps. */
const anywhere = ['*'];
