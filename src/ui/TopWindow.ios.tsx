import { FullWindowOverlay } from 'react-native-screens';
import type { TopWindowProps } from './TopWindow';

/**
 * On iPhones a sheet, or a screen that opens as one, is a window of its own above the app. So this has to be one, too.
 */
export const TopWindow = ({ isEmpty, children }: TopWindowProps) =>
  isEmpty ? null : (
    // lets VoiceOver read what lies below, too
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
  );
