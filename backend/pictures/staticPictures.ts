import { media as closet } from '../../art/closet';
import { media as figures } from '../../art/figures';
import { media as people } from '../../art/people';

/** Illustrations that the app asks for by fixed names. */
const drawings: Partial<Record<string, () => string>> = { ...people, ...figures, ...closet };
export const staticPictureNames = Object.keys(drawings);

/** The app asks for some of the advice pictures below "hardcoded/", for the others without it. */
export const staticPicture = (name: string) => drawings[name] ?? drawings[name.replace(/^hardcoded\//, '')];
