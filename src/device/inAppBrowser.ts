import { dismissBrowser, openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import { inPhoneWindow } from './phoneWindow';

/** Shows a web page over the app, with a button that closes it. If it can't open, nothing happens. */
export async function openInAppBrowser(url: string): Promise<void> {
  const look = {
    presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
    dismissButtonStyle: 'close' as const,
    toolbarColor: '#000000',
    controlsColor: '#FFFFFF',
    showTitle: true,
    enableBarCollapsing: true,
    enableDefaultShareMenuItem: true,
  };
  await inPhoneWindow(() => openBrowserAsync(url, look)).catch(() => {});
}

/** Closes the page: on iPhones it would cover whatever a link or a push opens. Android closes it by itself. */
export async function closeInAppBrowser(): Promise<void> {
  try {
    await dismissBrowser();
  } catch {} // none is open
}
