import { assets as figures } from '../../art/figures';
import { assets as people } from '../../art/people';

/** Illustrations that the app reads by fixed names from the static media storage. */
export const staticPictures = new Map(
  Object.entries({ ...people, ...figures }).flatMap(([name, draw]): [string, () => string][] =>
    name.startsWith('assets/') ? [] : [[name, draw]],
  ),
);

/** One list of the advice pictures is read below "hardcoded/", the others at the top. */
export const staticPicture = (name: string) =>
  staticPictures.get(name) ?? staticPictures.get(name.replace(/^hardcoded\//, ''));
