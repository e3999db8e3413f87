import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isIOS } from '@/device/platform';

/** Has a screen reader say a text that comes up by itself. Elsewhere `aria-live` does, which iPhones don't know. */
export function useAnnouncement(text: string | false | undefined) {
  useEffect(() => {
    if (isIOS && text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
