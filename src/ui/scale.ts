import { Dimensions, PixelRatio } from 'react-native';
import { deviceInfo } from '@/device/deviceInfo';
import { isAndroid, isIOS } from '@/device/platform';

/** The window that the design was drawn for. On one as high as this, every size stays as designed. */
const guidelineBaseWidth = 666;
const guidelineBaseHeight = 812;

/** The window's size at start. Turning the phone or resizing the window changes nothing until the next start. */
const { width, height } = Dimensions.get('window');
const ratio = PixelRatio.get();
const screenSize = { width, height };
const screenSizeWithPixelRatio = { width: width * ratio, height: height * ratio };

export const getScreenSize = () => screenSize;
export const scale = (size: number) => (width / guidelineBaseWidth) * size;
export const verticalScale = (size: number) => (height / guidelineBaseHeight) * size;

/** Follows the window's height by `factor`: half of the way unless told otherwise. */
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

/** iPhones shrink with a low window and never enlarge. */
export const normalizeFont = (size: number) => size * Math.min(height / guidelineBaseHeight, 1);

/** A design size, in layout points, fitted to this window. Every size that isn't the theme's goes through it. */
export const moderateScale: (size: number) => number = isIOS ? normalizeFont : DeviceUiInfo.actualScale;

/** Ask once, when a module loads, and keep the answer. */
export const checkIfSmallScreen = () => Dimensions.get('window').height <= guidelineBaseHeight;

/** Android's on-screen buttons take room from the window. */
export const checkSystemNavBarExist = () =>
  isAndroid && Dimensions.get('screen').height - Dimensions.get('window').height >= 40;
