import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { attribution } from '@/device/attribution';
import { isAndroid } from '@/device/platform';
import { Navigation } from '@/navigation/Navigation';
import { settings } from '@/settings';
import { Palette } from '@/ui/Palette';
import { useAppsFlyer } from './attribution/useAppsFlyer';
import { ErrorBoundary } from './ErrorBoundary';
import { GalleryHost } from './gallery/GalleryHost';
import { InternetNotAvailable } from './InternetNotAvailable';
import { AfterStart } from './launch/AfterStart';
import { useSendFCMTokenEachLaunch } from './launch/useSendFCMTokenEachLaunch';
import { useSplash, useSplashTimer } from './SplashProvider';
import { SplashScreenWithStatus } from './SplashScreenWithStatus';
import { useAmplitude } from './services/useAmplitude';
import { useSentry } from './services/useSentry';

/**
 * All screens, and what covers them at first: the splash picture, and perhaps the page that says there is no network.
 */
export function App() {
  const { showSplashScreen } = useSplash();
  const [isSettled] = useState(attribution.leadsNowhere); // if no link leads elsewhere, the picture isn't needed
  useSentry();
  useAppsFlyer();
  useAmplitude();
  useSendFCMTokenEachLaunch(); // a new account waits for it
  useSplashTimer(3000);

  return (
    <>
      {isAndroid && <StatusBar barStyle="dark-content" backgroundColor={Palette.white} />}
      <ErrorBoundary>
        <Navigation />
        {showSplashScreen && !isSettled ? (
          <View style={StyleSheet.absoluteFill} testID="splash">
            <SplashScreenWithStatus hideStatus />
          </View>
        ) : (
          <InternetNotAvailable />
        )}
      </ErrorBoundary>
      <AfterStart />
      {(__DEV__ || settings.showGallery) && <GalleryHost />}
    </>
  );
}
