import { sharedState } from '@/state/sharedState';

/** From the opening of the phone's window with the photos until the chosen ones are there: iPhones fetch them from the cloud. */
export const photosOnTheirWay = sharedState(false);
