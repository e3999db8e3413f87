import { Dimensions, PixelRatio } from 'react-native';
import { deviceInfo } from '@/device/deviceInfo';
import { isAndroid, isIOS } from '@/device/platform';

/** The window that the design was drawn for. In a window of this height, every size stays as designed. */
const guidelineBaseWidth = 666;
const guidelineBaseHeight = 812;

/** The window's size at the start. Turning the phone or resizing the window has no effect until the next start. */
const { width, height } = Dimensions.get('window');
const ratio = PixelRatio.get();
const screenSize = { width, height };
const screenSizeWithPixelRatio = { width: width * ratio, height: height * ratio };

export const getScreenSize = () => screenSize;
export const scale = (size: number) => (width / guidelineBaseWidth) * size;
export const verticalScale = (size: number) => (height / guidelineBaseHeight) * size;

/** Adapts a size to the window's height. `factor` says how far, from 0 to 1. */
const scaleByFactor = (size: number, factor = 0.5) => size + (verticalScale(size) - size) * factor;

export const DeviceUiInfo = {
  screenSize,
  screenSizeWithPixelRatio,
  guidelineBaseWidth,
  guidelineBaseHeight,
  isIphoneX: deviceInfo.hasNotch,
  getScreenSize,
  getScreenSizeWithPixelRatio: () => screenSizeWithPixelRatio,
  isIphoneRounded: () => deviceInfo.hasNotch,
  scale,
  verticalScale,
  moderateScale: scaleByFactor,
  actualScale: (size: number) => scaleByFactor(size),
};

/** On iPhones sizes shrink in a low window and never grow. */
export const normalizeFont = (size: number) => size * Math.min(height / guidelineBaseHeight, 1);

/** Fits a design size, in layout points, to this window. Use it for every size that doesn't come from the theme. */
export const moderateScale: (size: number) => number = isIOS ? normalizeFont : DeviceUiInfo.actualScale;

/** Call it once, when a module loads, and keep the result. */
export const checkIfSmallScreen = () => Dimensions.get('window').height <= guidelineBaseHeight;

/** Whether Android shows on-screen buttons, by the space that they take from the window. */
export const checkSystemNavBarExist = () =>
  isAndroid && Dimensions.get('screen').height - Dimensions.get('window').height >= 40;
