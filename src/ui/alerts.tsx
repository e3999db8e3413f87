import { View, type ViewProps } from 'react-native';
import { Text, type TextProps } from './Text';
import { useAnnouncement } from './useAnnouncement';

/**
 * An error message on the page itself. Screen readers read it out when it appears: in browsers because of the role, on
 * Android because of the live region, on iPhones because of the announcement.
 */
export function AlertText({ children, ...text }: TextProps & { children: string }) {
  useAnnouncement(children);
  return (
    <Text role="alert" accessibilityLiveRegion="assertive" {...text}>
      {children}
    </Text>
  );
}

/** Like `AlertText`, with any content. `says` is what iPhones read out. */
export function AlertBox({ says, ...box }: ViewProps & { says: string }) {
  useAnnouncement(says);
  return <View role="alert" accessibilityLiveRegion="assertive" {...box} />;
}
