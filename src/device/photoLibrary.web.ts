export type LibraryPage = { photos: string[]; next?: string; isPartial?: boolean };

/** A page has no access to the user's photos: users choose them in the browser's own window. */
export const readPhotoLibrary = async (): Promise<LibraryPage> => ({ photos: [], isPartial: true });
export const newestPhoto = async (): Promise<string | null> => null;
