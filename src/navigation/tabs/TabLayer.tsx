import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';

export const TabLayers = ({ children }: { children: ReactNode }) => (
  <ScreenContainer hasTwoStates style={styles.container}>
    {children}
  </ScreenContainer>
);

/** A tab's screens. Hidden tabs are removed from the window. */
export const TabLayer = ({ shown, children }: { shown: boolean; children: ReactNode }) => (
  <Screen style={StyleSheet.absoluteFill} activityState={shown ? 2 : 0}>
    {children}
  </Screen>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
