import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isAndroid } from '@/device/platform';

/** On Android the tab bar is gone while someone writes to the stylist: the keyboard would only lie over it. */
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
