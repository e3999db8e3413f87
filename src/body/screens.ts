import type { Registry } from '@/navigation/registry';

export type BodyParams = {
  /** `fromScreen` is where the user came to the body-and-shape page from, for analytics. */
  changeBodyType: { fromScreen: string };
  /** `answerState` is the number of the chosen option. */
  confirmChangeBodyType: { answerState: number; fromScreen: string };
};

export const bodyScreens: Registry<BodyParams> = {
  changeBodyType: { load: () => import('./bodyType/ChangeBodyTypeScreen') },
  confirmChangeBodyType: { load: () => import('./bodyType/ConfirmChangeBodyTypeScreen') },
};
