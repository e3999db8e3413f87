import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { basicColors } from '@/ui/colors';
import { Image } from '@/ui/Image';
import { splashPicture } from './splashPicture';

/**
 * The same without `ImageBackground`. On phones that lets the splash picture follow the launch picture without a gap;
 * in browsers it would only slow down the start.
 */
export const BlackScreen = ({ children }: { children?: ReactNode }) => (
  <View style={styles.page}>
    <Image source={splashPicture} loading="eager" style={StyleSheet.absoluteFill} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: basicColors.black },
});
