import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * The page before takes the keyboard's place with it, and the next key would begin at the top of the app. So a page that
 * is turned to becomes that place.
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
  if (element.contains(document.activeElement)) return; // a field in it was quicker
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
}
