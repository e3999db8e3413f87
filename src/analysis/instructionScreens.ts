/** All that tells how to take a selfie, in one file to load: what the pages share then stays out of the app's start. */
export { default as TakePhotoInstructionScreenNew } from './instruction/TakePhotoInstructionScreenNew';
export { default as TakePhotoInstructionScreenTest } from './instruction/TakePhotoInstructionScreenTest';
export { default as VideoInstructionScreen } from './instruction/VideoInstructionScreen';
export { SelfieVideoInstructionSlides } from './SelfieVideoInstructionSlides';
export { default as PhotoInstructionWhiteSheetScreen } from './whiteSheet/PhotoInstructionWhiteSheetScreen';
