import { useImperativeHandle, useRef } from 'react';
import type { WebPageProps } from './webPageProps';

type FrameWindow = Window & { eval: (script: string) => unknown; ReactNativeWebView?: object };

/**
 * A page in a frame. Browsers give access only to pages of the app's own address. The frame follows links itself, so
 * that its pages leave nothing in the browser's history: there, the back button belongs to the app.
 */
export function WebPage({ uri, mayLoad, onPlace, onLoad, onFail, onMessage, onScroll, ref }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const visited = useRef({ pages: [uri], now: 0 });
  const pageInFrame = () => frame.current?.contentWindow as FrameWindow | null | undefined;
  function move(step: number) {
    const { pages, now } = visited.current;
    visited.current.now = now + step;
    pageInFrame()?.location.replace(pages[now + step]);
  }
  useImperativeHandle(ref, () => ({
    run(script) {
      const page = pageInFrame();
      if (page && isOwn(page)) page.eval(script);
    },
    goBack: () => move(-1),
    goForward: () => move(1),
    reload: () => move(0),
  }));

  function follow(event: MouseEvent) {
    const link = (event.target as Element).closest('a');
    if (!link?.href || event.defaultPrevented) return;
    event.preventDefault();
    if (!mayLoad(link.href)) return;
    const { pages, now } = visited.current;
    visited.current.pages = [...pages.slice(0, now + 1), link.href];
    move(1);
  }
  function begin() {
    const page = pageInFrame();
    const { pages, now } = visited.current;
    if (!page) return;
    if (!isOwn(page)) {
      if (pages[now].startsWith(location.origin)) onFail(); // the browser's own error page
      return;
    }
    page.ReactNativeWebView = { postMessage: (text: string) => onMessage(text, page.location.href) };
    page.addEventListener('click', follow);
    page.addEventListener('scroll', () => onScroll(page.scrollY));
    onPlace({ url: page.location.href, canGoBack: now > 0, canGoForward: now < pages.length - 1 });
    onLoad();
  }
  return (
    <iframe
      ref={frame}
      src={uri}
      title={uri}
      onLoad={begin}
      sandbox="allow-forms allow-same-origin allow-scripts"
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  );
}

function isOwn(page: Window) {
  try {
    return Boolean(page.document);
  } catch {
    return false;
  }
}
