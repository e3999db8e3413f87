import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { StatusBar } from 'react-native';
import { isAndroid, isIOS } from './platform';

/** Older iPhones without a notch are known by name. Models too new for expo-device have one. */
const hasNotch = isIOS && !/^iP[ao]d|iPhone (6|7|8|SE)/.test(Device.modelName ?? '');

export const deviceInfo = {
  model: Device.modelName ?? '',
  osName: Device.osName ?? '',
  osVersion: Device.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
  hasNotch,
  /** Android reports it. iPhones with a notch have 47 points, the others 20. */
  statusBarHeight: isAndroid ? (StatusBar.currentHeight ?? 24) : hasNotch ? 47 : 20,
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
