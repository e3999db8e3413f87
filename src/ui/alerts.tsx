import { View, type ViewProps } from 'react-native';
import { Text, type TextProps } from './Text';
import { useAnnouncement } from './useAnnouncement';

/**
 * What went wrong, said on the page itself. Screen readers read it out as it comes up: browsers because of the role,
 * Android because the region is live, iPhones because they are told to.
 */
export function AlertText({ children, ...text }: TextProps & { children: string }) {
  useAnnouncement(children);
  return (
    <Text role="alert" accessibilityLiveRegion="assertive" {...text}>
      {children}
    </Text>
  );
}

/** The same with more in it than a text. `says` is what iPhones read out. */
export function AlertBox({ says, ...box }: ViewProps & { says: string }) {
  useAnnouncement(says);
  return <View role="alert" accessibilityLiveRegion="assertive" {...box} />;
}
