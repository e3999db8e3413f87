import { useRef, useState } from 'react';

const hideAfter = 120;
const showAfter = 20;

/** Whether a header makes room while the user reads on: it goes as they scroll down, and comes back as they turn. */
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
