import { storedState } from './storedState';

type DetectedTypes = { detectedArchetypeId: number; detectedColorTypeId: number; detectedTaskId: number };

/**
 * The types that the selfie has shown, until the onboarding saves them at its end. They are stored on the phone, as
 * the user may close the app before.
 */
export const detectedTypes = storedState<DetectedTypes | null>('detectedTypes');
