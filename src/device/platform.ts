import { Platform } from 'react-native';

/**
 * The phone that the app runs on; browsers pose as one. Use this, not `Platform.OS`, for all that differs between
 * phones.
 */
export const platform: 'ios' | 'android' = Platform.OS === 'android' ? 'android' : 'ios';
export const isIOS = platform === 'ios';
export const isAndroid = platform === 'android';
