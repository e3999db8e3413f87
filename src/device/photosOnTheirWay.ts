import { sharedState } from '@/state/sharedState';

/**
 * True from the moment when the phone's photo window opens until the chosen photos have arrived: iPhones fetch them
 * from the cloud.
 */
export const photosOnTheirWay = sharedState(false);
