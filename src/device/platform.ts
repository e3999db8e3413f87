import { Platform } from 'react-native';

/** The phone that the app runs on. Everything that differs between phones asks here, the browser included. */
export const platform: 'ios' | 'android' = Platform.OS === 'android' ? 'android' : 'ios';
export const isIOS = platform === 'ios';
export const isAndroid = platform === 'android';
