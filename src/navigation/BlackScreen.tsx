import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { basicColors } from '@/ui/colors';
import { splashPicture } from './splashPicture';

/** The splash picture over the whole screen. It shows alone until the first screen is known. */
export const BlackScreen = ({ children }: { children?: ReactNode }) => (
  <ImageBackground source={splashPicture} style={styles.page}>
    {children}
  </ImageBackground>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: basicColors.black },
});
