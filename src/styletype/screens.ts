import type { RetakeData } from '@/analysis/screens';
import type { Registry } from '@/navigation/registry';
import type { Advice } from './texts/useLocalizedDescriptions';

/** Called with the new style type once it is saved. */
export type HearOfChange = (archetypeId: number) => void;

export type SelectStyleTypeParams = {
  cb?: HearOfChange;
  /** The screen that the user came from, for analytics. */
  fromScreen?: string;
  /** Going back reopens the sheet that led here. */
  openModalOnGoBack?: boolean;
};

export type StyleTypeSelectResultParams = {
  /** The style type found by the analysis or quiz. */
  detectedArchetypeId: number;
  /** The answers of a retake. They are saved together with the new style type. */
  retakeData?: RetakeData;
  /**
   * Called once the choice is saved, instead of going back to the tabs. The button stays busy until its promise
   * resolves.
   */
  onContinue?: () => void | Promise<void>;
  handleATChanged?: HearOfChange;
};

export type QuizParams = {
  /** Opens the first unanswered question. */
  openNotFilledSlide?: boolean;
  /** The quiz is a step of the style course, whose next step follows. */
  styleCourse?: boolean;
};

/** `images`: pictures that the user chose in the quiz, the newest choice first. */
export type ResultsParams = { images: number[] };

/** What the long retake knows after the selfie. */
export type AfterPhotoAnalysis = RetakeData & {
  /** The style type that the selfie has found. */
  detectedArchetypeId?: number;
};

export type RetakeParams = {
  /** Going back reopens the sheet that led here. */
  openModalOnGoBack?: boolean;
  handleATChanged?: HearOfChange;
  /** Set after the selfie: the retake goes on with the quiz. */
  afterPhotoAnalysis?: AfterPhotoAnalysis;
};

/** `fromScreen`: the screen that the user came from, for analytics. */
type FromScreen = { fromScreen?: string };

export type StyletypeParams = {
  styleTypeChooseManual: undefined;
  chooseArchetype: undefined;
  /** `isElevateMode`: going back reopens the sheet that led here. */
  styleTypeAnalysis: (FromScreen & { isElevateMode?: boolean }) | undefined;
  retakeStyleType: FromScreen;
  /** `shape`: the option's number of the chosen body type. */
  changeHeight: FromScreen & { shape: number };
  retakeSelfieAndQuiz: RetakeParams | undefined;
  quiz: QuizParams | undefined;
  resultsV2: ResultsParams;
  /** An older name of the same page. */
  results: ResultsParams;
  selectStyleType: SelectStyleTypeParams | undefined;
  styleTypeSelectResult: StyleTypeSelectResultParams;
  /** `preview`: the page is a step of the style course, and can't be edited. */
  archetypeResult: { preview?: boolean } | undefined;
  /** `styleCourse`: the page is a step of the style course. */
  archetypeDescription: { styleCourse?: boolean } | undefined;
  archetypeRecommendation: { atd: Advice };
};

/** Loads a page together with its texts, which are a separate file. Otherwise the page would jump when they arrive. */
const withTexts =
  <Screen>(load: () => Promise<Screen>) =>
  async () => {
    const [screen] = await Promise.all([load(), import('./texts/texts').then(({ loadTexts }) => loadTexts())]);
    return screen;
  };

export const styletypeScreens: Registry<StyletypeParams> = {
  styleTypeChooseManual: { load: () => import('./manual/StyleTypeChooseManualScreen') },
  chooseArchetype: { load: () => import('./manual/ChooseArchetypeScreen') },
  styleTypeAnalysis: { load: () => import('./retake/StyleTypeAnalysis') },
  retakeStyleType: { load: () => import('./retake/RetakeStyleType') },
  changeHeight: { load: () => import('./retake/ChangeHeight') },
  retakeSelfieAndQuiz: { load: () => import('./retake/RetakeSelfieAndQuiz') },
  quiz: { load: () => import('./quiz/Quiz') },
  resultsV2: { load: withTexts(() => import('./quiz/ResultScreenV2')) },
  results: { load: withTexts(() => import('./quiz/ResultScreenV2')) },
  selectStyleType: { load: withTexts(() => import('./manual/SelectStyleType')) },
  styleTypeSelectResult: { load: () => import('./compare/StyleTypeSelectResult') },
  archetypeResult: { load: withTexts(() => import('./page/ArchetypeDescriptionScreen')) },
  archetypeDescription: { load: withTexts(() => import('./page/ArchetypeResultScreen')) },
  archetypeRecommendation: { load: () => import('./page/ArchetypeRecommendationScreen') },
};
