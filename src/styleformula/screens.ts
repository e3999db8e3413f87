import type { Registry } from '@/navigation/registry';

export type QuizStyleFormulaParams = {
  /** Skips the welcome page, because the user comes from an invitation. */
  skipWelcome?: boolean;
  /** Called when the user has chosen a style type at the end of the quiz. */
  handleChange?: () => void;
};

export type StyleFormulaParams = {
  myStyleResults: object;
  quizStyleFormula: QuizStyleFormulaParams | undefined;
  myStyleFormula: undefined;
  /**
   * The same page, scrolled to the preferences. It opens above the tab bar, so that the back button leads to the screen
   * before.
   */
  myPreferences: { atPreferences: true } | undefined;
  outfitsQuestionScreen: undefined;
  outfitsQuestionResultScreen: undefined;
  styleCourseExplore: undefined;
  checkIfClothesAreMatch: undefined;
  discoverOutfitIdeas: undefined;
  /** `photo`: the address of a garment's photo on the phone. */
  kivLoaderScreen: { photo: string };
  styleYourItems: undefined;
  discoverNewStyleIdeas: undefined;
  pairWardrobeFinish: undefined;
  experienceUniqueOnlineShopping: undefined;
  individualPalette: undefined;
  discoverColorProfileFinish: undefined;
  styleCourseOutfits: undefined;
  elevateYourStyleFinish: undefined;
};
export const styleFormulaScreens: Registry<StyleFormulaParams> = {
  myStyleResults: { load: () => import('./results/MyStyleResultsScreen') },
  quizStyleFormula: { load: () => import('./quiz/QuizStyleFormula') },
  myStyleFormula: { load: () => import('./page/MyStyleFormulaScreen') },
  myPreferences: { load: () => import('./page/MyStyleFormulaScreen') },
  outfitsQuestionScreen: { load: () => import('./questions/OutfitsQuestionsScreen') },
  outfitsQuestionResultScreen: { load: () => import('./questions/OutfitsQuestionsResultScreen') },
  styleCourseExplore: { load: () => import('./course/Explore') },
  checkIfClothesAreMatch: { load: () => import('./course/CheckIfClothesAreMatch') },
  discoverOutfitIdeas: { load: () => import('./course/DiscoverOutfitIdeas') },
  kivLoaderScreen: { load: () => import('./course/KivLoaderScreen') },
  styleYourItems: { load: () => import('./course/StyleYourItems') },
  discoverNewStyleIdeas: { load: () => import('./course/DiscoverNewStyleIdeas') },
  pairWardrobeFinish: { load: () => import('./course/PairWardrobeFinish') },
  experienceUniqueOnlineShopping: { load: () => import('./course/ExperienceUniqueOnlineShopping') },
  individualPalette: { load: () => import('./course/IndividualPalette') },
  discoverColorProfileFinish: { load: () => import('./course/DiscoverColorProfileFinish') },
  styleCourseOutfits: { load: () => import('./course/StyleCourseOutfits') },
  elevateYourStyleFinish: { load: () => import('./course/ElevateYourStyleFinish') },
};
