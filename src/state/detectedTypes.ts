import { storedState } from './storedState';

type DetectedTypes = { detectedArchetypeId: number; detectedColorTypeId: number; detectedTaskId: number };

/** What the selfie has shown, until the onboarding saves it at its end. On the phone, as the app may be closed before. */
export const detectedTypes = storedState<DetectedTypes | null>('detectedTypes');
