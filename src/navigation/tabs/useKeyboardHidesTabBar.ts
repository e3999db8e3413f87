import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isAndroid } from '@/device/platform';

/**
 * Whether to hide the tab bar: on Android, while the user writes to the stylist, as the keyboard would cover it
 * anyway.
 */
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
