import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { basicColors } from '@/ui/colors';
import { Image } from '@/ui/Image';
import { splashPicture } from './splashPicture';

/** As on phones. There the platform's own picture follows the launch picture without a gap; here it would only weigh on the start. */
export const BlackScreen = ({ children }: { children?: ReactNode }) => (
  <View style={styles.page}>
    <Image source={splashPicture} loading="eager" style={StyleSheet.absoluteFill} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: basicColors.black },
});
