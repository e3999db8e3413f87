import type { ColortypeTask } from '@/api/tasksAPI';
import type { Registry } from '@/navigation/registry';
import type { MagicServices } from './parts/magicServices';
import type { VideoInstructionSlidesProps } from './parts/VideoInstructionSlides';

/** What the user has entered before the selfie, when retaking the style type. */
export type RetakeData = {
  /** In centimetres, or as feet, a point and inches. */
  height: string;
  /** The option's number of the body type; 99 for none. */
  shape: number;
};

export type StyleTypeAnalysisScreenParams = {
  /** The screen that the user came from, for analytics. */
  fromScreen?: string;
  /** Called once the analysis has succeeded and is saved. A retake passes the style type that it has found. */
  onContinue?: (archetypeId?: number) => void;
  /**
   * Set if the user retakes the style type. The backend then accepts poorer light and shadows, and doesn't change the
   * profile.
   */
  retakeData?: RetakeData;
  /** The retake ends with `onContinue`, instead of the comparison of both style types. */
  newRetakeFlow?: boolean;
  /** The backend ignores small faults of the photo. */
  ignoreErrors?: boolean;
  /** A photo taken before, by its address. It is analyzed at once. */
  retryData?: { photo: string };
  /**
   * The steps of the animation after the analysis. They set how long the last stretch of the bar takes:
   * `serviceInterval` milliseconds for each.
   */
  serviceScript?: MagicServices[];
  serviceInterval?: number;
  /**
   * The instructions are the screen before this one: the back button of the page about a declined photo leads there.
   */
  isNewInstruction?: boolean;
};

export type TakePhotoInstructionParams = {
  fromScreen?: string;
  /** Opens the camera for a new color analysis, instead of the one for the style type. */
  colorAnalysis?: boolean;
  onCTChange?: (colortypeId: number) => void;
  retakeData?: RetakeData;
};

export type PhotoDeclinedParams = {
  task: ColortypeTask;
  /** The photo's address on this phone. */
  photo?: string;
  /** The photo can't be used, so the only button leads back to the camera. */
  hideUseCurrentOption?: boolean;
  /** Called instead of going back to the screen that opened the page. */
  handleRetake?: () => void;
  /** Called if the user wants the result in spite of the photo's faults. */
  onUseCurrent?: (task: ColortypeTask) => void;
  /** Called by the back button. It has to close the page itself. */
  onBack?: () => void;
};

/** The user's previous color analysis, if there is one, and the new one. */
export type TaskPair = [previous: ColortypeTask | undefined, current: ColortypeTask];

export type ColorAnalysisCameraParams = {
  /** Called once the analysis is done, instead of opening the page that shows its colors. */
  onContinue?: (tasks: TaskPair) => void;
  /** Called with the new color type once the user has accepted it. */
  onCTChange?: (colortypeId: number) => void;
  /** A photo that is analyzed at once, without the camera. */
  retryPhoto?: { uri: string };
};

export type AnalysisParams = {
  takePhotoInstructionNew: { onContinue?: () => void; fromScreen?: string } | undefined;
  takePhotoInstruction: TakePhotoInstructionParams | undefined;
  videoInstruction: VideoInstructionSlidesProps;
  styleTypeAnalysisScreen: StyleTypeAnalysisScreenParams | undefined;
  photoDeclinedWithOptions: PhotoDeclinedParams;
  cameraNetworkError: { onRetry: () => void };
  yourColorType: undefined;
  colorAnalysisInstruction: undefined;
  colorAnalysisCamera: ColorAnalysisCameraParams | undefined;
  whiteSheetError: undefined;
  photoInstructionWhiteSheet: { fromScreen?: string } | undefined;
  colorAnalysisResultScreen: undefined;
};

export const analysisScreens: Registry<AnalysisParams> = {
  takePhotoInstructionNew: { load: () => import('./instruction/TakePhotoInstructionScreenNew') },
  takePhotoInstruction: { load: () => import('./instruction/TakePhotoInstructionScreenTest') },
  videoInstruction: { load: () => import('./instruction/VideoInstructionScreen') },
  styleTypeAnalysisScreen: { load: () => import('./selfie/StyleTypeAnalysisScreen') },
  photoDeclinedWithOptions: { load: () => import('./declined/PhotoDeclinedScreenWithOptions') },
  cameraNetworkError: { load: () => import('./selfie/CameraNetworkErrorScreen') },
  yourColorType: { load: () => import('./yourColorType/YourColorType') },
  colorAnalysisInstruction: { load: () => import('./reanalysis/ColorAnalysisInstructionScreen') },
  colorAnalysisCamera: { load: () => import('./reanalysis/ColorAnalysisCameraScreen') },
  whiteSheetError: { load: () => import('./reanalysis/WhiteSheetError') },
  photoInstructionWhiteSheet: { load: () => import('./whiteSheet/PhotoInstructionWhiteSheetScreen') },
  colorAnalysisResultScreen: { load: () => import('./whiteSheet/ColorAnalysisResultScreen') },
};
