/** Needed on iPhones only: a browser has no settings for a single app. */
export const preferredLanguage = (): string | undefined => undefined;
