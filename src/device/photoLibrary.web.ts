export type LibraryPage = { photos: string[]; next?: string; isPartial?: boolean };

/** A page may not look through the user's photos: they choose them in the browser's own window. */
export const readPhotoLibrary = async (): Promise<LibraryPage> => ({ photos: [], isPartial: true });
export const newestPhoto = async (): Promise<string | null> => null;
