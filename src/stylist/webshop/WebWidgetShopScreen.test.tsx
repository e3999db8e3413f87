import { act } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { isIOS } from '@/device/platform';
import { strings } from '@/i18n/strings';
import WebWidgetShopScreen from './WebWidgetShopScreen';

let mockPage: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    mockPage = props;
    return null;
  },
}));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const params = { link: 'https://shop.example', shopTitle: 'Shop' };
const open = () =>
  renderApp(<WebWidgetShopScreen route={{ key: 'shop', name: 'webWidgetShop', params }} />, {
    screen: 'webWidgetShop',
    account: makeAccount(),
  });
const arrive = (canGoBack: boolean) =>
  act(async () => {
    const nativeEvent = { url: `${params.link}/dresses`, canGoBack, canGoForward: false } as never;
    mockPage.onNavigationStateChange?.(nativeEvent);
    mockPage.onLoad?.({ nativeEvent } as never);
  });

test('who goes back from a page that did not come sees the one before', async () => {
  const app = await open();
  await arrive(true);
  await act(async () => mockPage.onError?.({} as never));
  expect(app.queryByText(strings.badConnection2)).toBeTruthy();
  await arrive(false);
  expect(app.queryByText(strings.badConnection2)).toBeNull();
});

const onIPhones = isIOS ? test : test.skip; // on Android, the gesture acts as the back button

onIPhones('a swipe back leads through the pages of the shop before it leaves the shop', async () => {
  const app = await open();
  const swipeLeaves = () => app.UNSAFE_getByProps({ stackPresentation: 'push' }).props.gestureEnabled !== false;
  expect(swipeLeaves()).toBe(true);
  await arrive(true);
  expect(swipeLeaves()).toBe(false);
  await arrive(false);
  expect(swipeLeaves()).toBe(true);
});
