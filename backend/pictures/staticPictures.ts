import { media as closet } from '../../art/closet';
import { media as figures } from '../../art/figures';
import { media as people } from '../../art/people';

/** Illustrations that the app reads by fixed names from the static media storage. */
const drawings: Partial<Record<string, () => string>> = { ...people, ...figures, ...closet };
export const staticPictureNames = Object.keys(drawings);

/** One list of the advice pictures is read below "hardcoded/", the others at the top. */
export const staticPicture = (name: string) => drawings[name] ?? drawings[name.replace(/^hardcoded\//, '')];
