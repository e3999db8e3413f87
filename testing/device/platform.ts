/** Logic tests run on an iPhone, unless they mock this file. */
export const platform: 'ios' | 'android' = 'ios';
export const isIOS = true;
export const isAndroid = false;
