import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isIOS } from '@/device/platform';

/** Makes VoiceOver read out a text that appears by itself. Elsewhere `aria-live` does that, which iPhones ignore. */
export function useAnnouncement(text: string | false | undefined) {
  useEffect(() => {
    if (isIOS && text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
