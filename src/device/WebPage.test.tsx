import { act, render } from '@testing-library/react-native';
import { useImperativeHandle as mockHandle, useState as mockState, type Ref } from 'react';
import { View as MockView, Platform } from 'react-native';
import { layPageOut, openKeyboard, roomBelow } from 'testing/keyboard';
import { isAndroid } from './platform';
import { WebPage } from './WebPage';

type Props = {
  ref?: Ref<object>;
  onContentProcessDidTerminate?: (e: object) => void;
  onRenderProcessGone?: (e: object) => void;
};
let mockPages: { endIOS: () => void; endAndroid: () => void; isWhite: boolean }[] = [];

/**
 * To win memory, the phone ends a page's process. The view then stays white until it loads again (iPhones) or is
 * replaced by a new one (Android).
 */
jest.mock('react-native-webview', () => ({
  WebView: function Page({ ref, ...props }: Props) {
    const [page] = mockState(() => {
      const fresh = { isWhite: false, endIOS: () => {}, endAndroid: () => {} };
      mockPages.push(fresh);
      return fresh;
    });
    page.endIOS = () => {
      page.isWhite = true;
      props.onContentProcessDidTerminate?.({ nativeEvent: {} });
    };
    page.endAndroid = () => {
      page.isWhite = true;
      props.onRenderProcessGone?.({ nativeEvent: { didCrash: false } });
    };
    mockHandle(ref, () => ({ reload: () => (page.isWhite = false) }));
    return <MockView testID="page" />;
  },
}));

const ignore = () => {};
const open = () =>
  render(
    <WebPage
      uri="https://shop.example"
      mayLoad={() => true}
      onPlace={ignore}
      onLoad={ignore}
      onFail={ignore}
      onMessage={ignore}
      onScroll={ignore}
    />,
  );

test.each(['endIOS', 'endAndroid'] as const)('a shop comes back after the phone has ended its page (%s)', (end) => {
  mockPages = [];
  open();
  act(() => mockPages[0][end]());
  expect(mockPages.at(-1)?.isWhite).toBe(false);
});

const onAndroid = isAndroid ? test : test.skip;

onAndroid.each([
  [28, 266],
  [29, 0],
])('the keyboard covers no field of a page: Android API %i', async (version, room) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  layPageOut(778);
  const page = open().getByTestId('page');
  await openKeyboard();
  expect(roomBelow(page)).toBe(room);
});
