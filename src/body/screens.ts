import type { BodyMeasurements } from '@/api/account';
import type { Registry } from '@/navigation/registry';

/** `fromScreen` is where the user came from, for analytics. */
type From = { fromScreen?: string };

/** For the body scan: the user's weight in kilograms, and whether they take the photos alone. */
type ScanMode = { weight: string; isSelfie: boolean };
export type BodyPhotos = ScanMode & { frontPhoto: string; sidePhoto: string };

export type BodyParams = {
  /** `isElevateMode`: the screen was opened from the app-wide sheet, which shows again when it closes. */
  figureAndFit: (From & { isElevateMode?: boolean }) | undefined;
  figureRecommendations: { figure_problem_id: number; title: string };
  bodyMeasurementsScreen:
    | (From & {
        /** "Update" by default. */
        buttonText?: string;
      })
    | undefined;
  enterBodyMeasurementsSlidesScreen: undefined;
  editBodyMeasurementScreen: From & {
    resource_name: keyof BodyMeasurements;
    /** In centimetres. */
    measurement?: number;
    /** Called with the changed measurement, in centimetres. */
    setMeasurements?: (change: BodyMeasurements) => void;
  };
  changeBodyType: { fromScreen: string };
  /** `answerState` is the number of the chosen option. */
  confirmChangeBodyType: { answerState: number; fromScreen: string };
  /** `weight`: known from an earlier scan, and not asked again. */
  takeMeasurements3DLook: { weight?: string } | undefined;
  /** With a front photo, the camera takes the side photo. */
  bodyCamera: ScanMode & { frontPhotoPath?: string };
  bodyPhotoReviewResult: ScanMode & { frontPhoto: string; sidePhoto?: string };
  processBodyPhotos: BodyPhotos;
  /** `error`: the service's message. `customError`: a text that is shown as it is. */
  failedBodyPhotoAnalysis: ScanMode & { error?: string; customError?: string };
  bodyAnalysisResult: ScanMode;
};

export const bodyScreens: Registry<BodyParams> = {
  figureAndFit: { load: () => import('./page/FigureAndFitScreen') },
  figureRecommendations: { load: () => import('./articles/FigureRecommendationsScreen') },
  bodyMeasurementsScreen: { load: () => import('./measurements/BodyMeasurementsScreen') },
  enterBodyMeasurementsSlidesScreen: { load: () => import('./measurements/EnterBodyMeasurementsSlidesScreen') },
  editBodyMeasurementScreen: { load: () => import('./measurements/EditBodyMeasurementScreen') },
  changeBodyType: { load: () => import('./bodyType/ChangeBodyTypeScreen') },
  confirmChangeBodyType: { load: () => import('./bodyType/ConfirmChangeBodyTypeScreen') },
  takeMeasurements3DLook: { load: () => import('./scanIntro/TakeMeasurements3DLook') },
  bodyCamera: { load: () => import('./scan/BodyCamera') },
  bodyPhotoReviewResult: { load: () => import('./scan/BodyPhotoReviewResult') },
  processBodyPhotos: { load: () => import('./scan/ProcessBodyPhotos') },
  failedBodyPhotoAnalysis: { load: () => import('./scan/FailedBodyPhotoAnalysis') },
  bodyAnalysisResult: { load: () => import('./scan/BodyAnalysisResult') },
};
