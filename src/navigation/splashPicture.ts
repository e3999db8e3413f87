export const splashPicture: number = require('../../assets/onboarding/splash.png');
