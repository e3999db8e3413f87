import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isAndroid } from '@/device/platform';

/** On Android the keyboard pushes the tab bar up: while someone writes to the stylist, the bar makes room. */
export function useKeyboardHidesTabBar(isWriting: boolean): boolean {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!isAndroid) return;
    const events = [
      Keyboard.addListener('keyboardDidShow', () => setIsOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsOpen(false)),
    ];
    return () => events.forEach((event) => event.remove());
  }, []);
  return isOpen && isWriting;
}
