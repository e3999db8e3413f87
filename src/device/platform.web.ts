/** The browser poses as an iPhone or, after `?os=android`, as an Android phone until the tab is closed. */
const asked = new URLSearchParams(location.search).get('os');
if (asked === 'android' || asked === 'ios') sessionStorage.setItem('os', asked);

export const platform: 'ios' | 'android' = sessionStorage.getItem('os') === 'android' ? 'android' : 'ios';
export const isIOS = platform === 'ios';
export const isAndroid = platform === 'android';
