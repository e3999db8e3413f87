import { requestReview } from 'expo-store-review';

/** Offers to rate the app in the phone's store. It ends whatever comes of it. */
export const askForReview = (): Promise<void> => requestReview().catch(() => {});
