import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const remember = (answer: boolean) => {
  isReduced = answer;
};
AccessibilityInfo.isReduceMotionEnabled().then(remember, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

/** Whether the user has asked the phone for less movement. Then things fade or are simply there. */
export const prefersReducedMotion = () => isReduced;
