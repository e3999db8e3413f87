import type { BodyMeasurements } from '@/api/account';
import type { Registry } from '@/navigation/registry';

/** `fromScreen` is where the user came from, for analytics. */
type From = { fromScreen?: string };

export type BodyParams = {
  /** `isElevateMode`: it was opened from the app-wide sheet, which shows again on the way back. */
  figureAndFit: (From & { isElevateMode?: boolean }) | undefined;
  figureRecommendations: { figure_problem_id: number; title: string };
  bodyMeasurementsScreen:
    | (From & {
        /** "Update" unless given. */
        buttonText?: string;
      })
    | undefined;
  enterBodyMeasurementsSlidesScreen: undefined;
  editBodyMeasurementScreen: From & {
    resource_name: keyof BodyMeasurements;
    /** Centimetres. */
    measurement?: number;
    /** Takes the changed measurement, in centimetres. */
    setMeasurements?: (change: BodyMeasurements) => void;
  };
  changeBodyType: { fromScreen: string };
  /** `answerState` is the number of the chosen option. */
  confirmChangeBodyType: { answerState: number; fromScreen: string };
};

export const bodyScreens: Registry<BodyParams> = {
  figureAndFit: { load: () => import('./page/FigureAndFitScreen') },
  figureRecommendations: { load: () => import('./articles/FigureRecommendationsScreen') },
  bodyMeasurementsScreen: { load: () => import('./measurements/BodyMeasurementsScreen') },
  enterBodyMeasurementsSlidesScreen: { load: () => import('./measurements/EnterBodyMeasurementsSlidesScreen') },
  editBodyMeasurementScreen: { load: () => import('./measurements/EditBodyMeasurementScreen') },
  changeBodyType: { load: () => import('./bodyType/ChangeBodyTypeScreen') },
  confirmChangeBodyType: { load: () => import('./bodyType/ConfirmChangeBodyTypeScreen') },
};
