import { readFileSync } from 'node:fs';
import { file, unpack } from './nets';

/** In a file of its own: learning anew needs none of what was learned before. */
export const learned = unpack(readFileSync(file));
