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
 * The space below content that scrolls down to the window's lower edge. It lets the last lines be scrolled above the
 * phone's own bar: touches on Android's three buttons don't reach the app. Tabs don't need it, as they end at the tab
 * bar.
 */
export function PageEnd() {
  const { bottom } = useSafeAreaInsets();
  const isInTab = useContext(NavigationContext)?.getParent() !== undefined;
  return bottom > 0 && !isInTab ? <View style={{ height: bottom }} /> : null;
}
