import type { ColortypeTask } from '@/api/tasksAPI';
import type { Registry } from '@/navigation/registry';
import type { MagicServices } from './parts/magicServices';
import type { VideoInstructionSlidesProps } from './parts/VideoInstructionSlides';

/** What a user who retakes the style type has told before the selfie. */
export type RetakeData = {
  /** Centimetres, or feet, a point and inches. */
  height: string;
  /** The body type's option number, 99 for none. */
  shape: number;
};

export type StyleTypeAnalysisScreenParams = {
  /** The route that the user came from, for analytics. */
  fromScreen?: string;
  /** Takes over once the analysis has succeeded and is saved. A retake hands over the found style type. */
  onContinue?: (archetypeId?: number) => void;
  /** Marks a retake of the style type: it judges light and shadows mildly and leaves the profile alone. */
  retakeData?: RetakeData;
  /** A retake that ends in `onContinue` in place of the comparison of both style types. */
  newRetakeFlow?: boolean;
  /** The backend lets small faults of the photo pass. */
  ignoreErrors?: boolean;
  /** The address of a photo that was taken before: it is analyzed at once. */
  retryData?: { photo: string };
  /** With `serviceInterval`, the milliseconds for each step, this makes the time of the last run of the bar. */
  serviceScript?: MagicServices[];
  serviceInterval?: number;
  /** Came straight from the instructions before it: the declined page's back arrow leads there. */
  isNewInstruction?: boolean;
};

export type TakePhotoInstructionParams = {
  fromScreen?: string;
  /** Ends in the camera that analyzes the colors anew. */
  colorAnalysis?: boolean;
  onCTChange?: (colortypeId: number) => void;
  retakeData?: RetakeData;
};

export type PhotoDeclinedParams = {
  task: ColortypeTask;
  /** The photo's address on this phone. */
  photo?: string;
  /** The photo can't be used: there is only the way back to the camera. */
  hideUseCurrentOption?: boolean;
  /** In place of the way back to the screen that opened the page. */
  handleRetake?: () => void;
  /** The user wants the result in spite of the photo's faults. */
  onUseCurrent?: (task: ColortypeTask) => void;
  /** Leaves the page: the arrow alone doesn't. */
  onBack?: () => void;
};

/** The analysis of the user's colors that stood before, where there is one, and the new one. */
export type TaskPair = [previous: ColortypeTask | undefined, current: ColortypeTask];

export type ColorAnalysisCameraParams = {
  /** Takes over once the analysis is done, in place of the page that shows its colors. */
  onContinue?: (tasks: TaskPair) => void;
  /** Hears of the new color type once the user has taken it. */
  onCTChange?: (colortypeId: number) => void;
  /** Is analyzed at once, without the camera. */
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
