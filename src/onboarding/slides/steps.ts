import type { ImageSource } from 'expo-image';
import { strings } from '@/i18n/strings';

/** The three things that the onboarding sets up. */
export const Steps = { styleProfile: 'styleProfile', shopping: 'shopping', wardrobe: 'wardrobe' } as const;
export type Steps = (typeof Steps)[keyof typeof Steps];

export type StepCard = {
  key: Steps;
  icon: ImageSource | number;
  titleSmall: string;
  titleBig: string;
  footerText: string;
  footerSmallText?: string;
};

export const stepIcons: Record<Steps, number> = {
  styleProfile: require('../../../assets/images/onboarding/stepStyle.png'),
  shopping: require('../../../assets/images/onboarding/stepShopping.png'),
  wardrobe: require('../../../assets/images/onboarding/stepWardrobe.png'),
};

/** The cards of the built-in onboarding. */
export const builtInSteps = (): StepCard[] => [
  {
    key: 'styleProfile',
    icon: stepIcons.styleProfile,
    titleSmall: strings.onboardingV3_s1,
    titleBig: strings.onboardingV3_sp,
    footerText: strings.onboardingV3_desc1,
  },
  {
    key: 'shopping',
    icon: stepIcons.shopping,
    titleSmall: strings.onboardingV3_s2,
    titleBig: strings.onboardingV3_shopping,
    footerText: strings.onboardingV3_desc2,
  },
  {
    key: 'wardrobe',
    icon: stepIcons.wardrobe,
    titleSmall: strings.onboardingV3_s3,
    titleBig: strings.onboardingV3_wb,
    footerText: strings.onboardingV3_desc3,
  },
];
