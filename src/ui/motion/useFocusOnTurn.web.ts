import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * When the next page is turned to, the focused element disappears, and the next Tab would begin at the top of the app.
 * So the page that is turned to takes the focus.
 */
export function useFocusOnTurn(page: RefObject<View | null>, isCurrent: boolean) {
  const wasCurrent = useRef(isCurrent);
  useEffect(() => {
    if (isCurrent && !wasCurrent.current) takeFocus(page.current);
    wasCurrent.current = isCurrent;
  }, [page, isCurrent]);
}

function takeFocus(page: View | null) {
  const element = page as unknown as HTMLElement;
  if (element.contains(document.activeElement)) return; // a field in it already has the focus
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
}
