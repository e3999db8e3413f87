import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';

/** Shows a web page over the app, with a button that closes it. Nothing happens when it can't open. */
export async function openInAppBrowser(url: string): Promise<void> {
  await openBrowserAsync(url, {
    presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
    dismissButtonStyle: 'close',
    toolbarColor: '#000000',
    controlsColor: '#FFFFFF',
    showTitle: true,
    enableBarCollapsing: true,
    enableDefaultShareMenuItem: true,
  }).catch(() => {});
}
