/** The browser poses as an iPhone, and as an Android phone with `?os=android`, which lasts for that tab. */
const asked = new URLSearchParams(location.search).get('os');
if (asked === 'android' || asked === 'ios') sessionStorage.setItem('os', asked);

export const platform: 'ios' | 'android' = sessionStorage.getItem('os') === 'android' ? 'android' : 'ios';
export const isIOS = platform === 'ios';
export const isAndroid = platform === 'android';
