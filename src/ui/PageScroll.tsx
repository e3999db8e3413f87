import { NavigationContext } from '@react-navigation/native';
import { type Ref, useContext } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The content of a page that scrolls down to the window's lower edge. */
export const PageScroll = ({ children, ...scroll }: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView {...scroll}>
    {children}
    <PageEnd />
  </ScrollView>
);

/**
 * Ends what scrolls down to the window's lower edge, so that the last of it can be drawn above the phone's own bar:
 * Android's three buttons take no touches for the app. In a tab the tab bar stands there.
 */
export function PageEnd() {
  const { bottom } = useSafeAreaInsets();
  const isInTab = useContext(NavigationContext)?.getParent() !== undefined;
  return bottom > 0 && !isInTab ? <View style={{ height: bottom }} /> : null;
}
