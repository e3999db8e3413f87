import { FullWindowOverlay } from 'react-native-screens';
import type { TopWindowProps } from './TopWindow';

/** A sheet, and a screen that opens as one, is a window of its own on iPhones, above the whole app. */
export const TopWindow = ({ isEmpty, children }: TopWindowProps) =>
  isEmpty ? null : (
    // VoiceOver goes on reading what lies below
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
  );
