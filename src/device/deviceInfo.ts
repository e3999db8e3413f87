import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { StatusBar } from 'react-native';
import { isAndroid, isIOS } from './platform';

const notchless = /iPhone (6|7|8|SE)|iPhone1?\d,/;

export const deviceInfo = {
  model: Device.modelName ?? '',
  osName: Device.osName ?? '',
  osVersion: Device.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
  hasNotch: isIOS && !notchless.test(Device.modelName ?? ''),
  /** Android tells it; iPhones with a notch have 47, the others 20. */
  statusBarHeight: isAndroid ? (StatusBar.currentHeight ?? 24) : notchless.test(Device.modelName ?? '') ? 20 : 47,
  /** Who installed the app: "TestFlight", "AppStore", a store's package name; "" when unknown. */
  async installer(): Promise<string> {
    if (isAndroid) return (await Application.getInstallReferrerAsync().catch(() => '')) ? 'com.android.vending' : '';
    const release = await Application.getIosApplicationReleaseTypeAsync();
    return release === Application.ApplicationReleaseType.APP_STORE ? 'AppStore' : 'TestFlight';
  },
  async uniqueId(): Promise<string> {
    if (isAndroid) return Application.getAndroidId();
    return (await Application.getIosIdForVendorAsync()) ?? '';
  },
};
