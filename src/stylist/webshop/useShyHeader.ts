import { useRef, useState } from 'react';

const hideAfter = 120;
const showAfter = 20;

/** Whether to hide a header: it hides while the user scrolls down, and comes back when they scroll up. */
export function useShyHeader() {
  const [isHidden, setIsHidden] = useState(false);
  const reference = useRef(0);
  function onScroll(y: number) {
    const way = y - reference.current;
    const comesBack = way < -showAfter || y <= 0;
    if (way <= hideAfter && !comesBack) return;
    reference.current = y;
    setIsHidden(!comesBack);
  }
  return { isHidden, onScroll };
}
