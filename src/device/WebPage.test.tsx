import { act, render } from '@testing-library/react-native';
import { type Ref, useImperativeHandle as mockHandle, useState as mockState } from 'react';
import { WebPage } from './WebPage';

type Props = {
  ref?: Ref<object>;
  onContentProcessDidTerminate?: (e: object) => void;
  onRenderProcessGone?: (e: object) => void;
};
let mockPages: { endIOS: () => void; endAndroid: () => void; isWhite: boolean }[] = [];

/** The phone ends a page's process to win memory: the view stays white until it loads again (iPhones) or is a new one (Android). */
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
    return null;
  },
}));

const ignore = () => {};
test.each(['endIOS', 'endAndroid'] as const)('a shop comes back after the phone has ended its page (%s)', (end) => {
  mockPages = [];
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
  act(() => mockPages[0][end]());
  expect(mockPages.at(-1)?.isWhite).toBe(false);
});
