import type { RetakeData } from '@/analysis/screens';
import type { Registry } from '@/navigation/registry';
import type { Advice } from './texts/useLocalizedDescriptions';

/** Hears of another style type once it is saved. */
export type HearOfChange = (archetypeId: number) => void;

export type SelectStyleTypeParams = {
  cb?: HearOfChange;
  /** The route that the user came from, for analytics. */
  fromScreen?: string;
  /** Going back opens the sheet again that led here. */
  openModalOnGoBack?: boolean;
};

export type StyleTypeSelectResultParams = {
  /** The style type that was found. */
  detectedArchetypeId: number;
  /** What a retake has asked for; it is saved with the found style type. */
  retakeData?: RetakeData;
  /**
   * Takes over once the choice is saved, in place of the way back to the tabs. What it answers with is waited for: the
   * button stays busy until then.
   */
  onContinue?: () => void | Promise<void>;
  handleATChanged?: HearOfChange;
};

export type QuizParams = {
  /** Begins where the user stopped answering. */
  openNotFilledSlide?: boolean;
  /** The quiz is a step of the style course, and leads on in it. */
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
  /** Going back opens the sheet again that led here. */
  openModalOnGoBack?: boolean;
  handleATChanged?: HearOfChange;
  /** The retake goes on after the selfie. */
  afterPhotoAnalysis?: AfterPhotoAnalysis;
};

/** `fromScreen`: the route that the user came from, for analytics. */
type FromScreen = { fromScreen?: string };

export type StyletypeParams = {
  styleTypeChooseManual: undefined;
  chooseArchetype: undefined;
  /** `isElevateMode`: going back opens the sheet again that led here. */
  styleTypeAnalysis: (FromScreen & { isElevateMode?: boolean }) | undefined;
  retakeStyleType: FromScreen;
  /** `shape`: the number of the chosen body type's option. */
  changeHeight: FromScreen & { shape: number };
  retakeSelfieAndQuiz: RetakeParams | undefined;
  quiz: QuizParams | undefined;
  resultsV2: ResultsParams;
  /** The older name of the same page. */
  results: ResultsParams;
  selectStyleType: SelectStyleTypeParams | undefined;
  styleTypeSelectResult: StyleTypeSelectResultParams;
  /** `preview`: a step of the style course shows the page to look at only. */
  archetypeResult: { preview?: boolean } | undefined;
  /** `styleCourse`: the page is a step of the style course. */
  archetypeDescription: { styleCourse?: boolean } | undefined;
  archetypeRecommendation: { atd: Advice };
};

/** Opens a page of texts together with them: they load apart, and the page would jump when they come. */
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
