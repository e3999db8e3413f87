/** In logic tests the phone is an iPhone, unless a test mocks this file. */
export const platform: 'ios' | 'android' = 'ios';
export const isIOS = true;
export const isAndroid = false;
