// Writes a check that every x.web.ts offers what the x.ts beside it does: `tsc` alone follows only the phones' files.
import { existsSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './setup.mjs';

/** Answers the settings to hand to `tsc -p`. */
export function writeTwinsCheck() {
  const folder = path.join(root, 'node_modules', '.cache', 'twins');
  const source = path.join(root, 'src');
  const twins = readdirSync(source, { recursive: true })
    .filter((name) => /\.web\.tsx?$/.test(name) && existsSync(path.join(source, name.replace('.web', ''))))
    .map((name) => `../../../src/${name.replace(/\.web\.tsx?$/, '')}`);
  const lines = twins.map((name) => `(web: typeof import('${name}.web')): typeof import('${name}') => web;\n`);
  const settings = {
    extends: '../../../tsconfig.json',
    include: ['twins.ts', '../../../node_modules/expo/types'],
    exclude: [],
  };
  mkdirSync(folder, { recursive: true });
  writeFileSync(path.join(folder, 'twins.ts'), lines.join(''));
  writeFileSync(path.join(folder, 'tsconfig.json'), JSON.stringify(settings));
  return folder;
}
