import { useEffect, useRef, useState } from 'react';
import { getRandomInRange } from '@/general/lists';
import { sleep } from '@/general/retries';
import { ChatElementTypes } from './blocks';

const { actionBlock, textMessage } = ChatElementTypes;
const pause = () => sleep(getRandomInRange(50, 100));

/**
 * Lets a new answer appear from top to bottom, its text word by word. `onEnd` is called when all of it is visible, even
 * if the message has left the screen meanwhile: the rest of the answer waits for that.
 */
export function useReveal(blocks: readonly ChatElementTypes[], text: string, isNew: boolean, onEnd: () => void) {
  const [revealed, setRevealed] = useState(() => (isNew ? { count: 0, text: '' } : null));
  const begin = useRef<(() => void) | null>(null);

  async function reveal() {
    for (const [before, block] of blocks.entries()) {
      if (block === actionBlock) await pause();
      setRevealed((now) => ({ text: '', ...now, count: before + 1 }));
      if (block === textMessage) await typeOut();
      else if (block !== actionBlock) await pause();
    }
    setRevealed(null);
    onEnd();
  }
  async function typeOut() {
    for (const word of text.split(' ')) {
      await pause();
      setRevealed((now) => now && { ...now, text: now.text ? `${now.text} ${word}` : word });
    }
  }
  useEffect(() => {
    if (!begin.current) begin.current = () => void reveal();
  });
  useEffect(() => {
    if (!isNew) return;
    begin.current?.();
    begin.current = () => {}; // only once for each message
  }, [isNew]);

  return revealed ? { blocks: blocks.slice(0, revealed.count), text: revealed.text } : { blocks, text };
}
