// Checks all types, and also that every x.web.ts exports what the app imports from the x.ts next to it: there `tsc` alone
// only reads the phones' files.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './setup.mjs';

/** Writes the check. Returns the folder for `tsc -p`. */
export function writeTwinsCheck() {
  const names = readdirSync(path.join(root, 'src'), { recursive: true }).filter((name) => /\.tsx?$/.test(name));
  const code = new Map(names.map((name) => [name, readFileSync(path.join(root, 'src', name), 'utf8')]));
  const words = (name) => new Set(code.get(name).match(/\w+/g));
  const takers = new Map(names.filter((name) => !/\.(test|web)\./.test(name)).map((name) => [name, words(name)]));

  const lines = names.flatMap((web) => {
    const phone = web.replace('.web.', '.');
    if (phone === web || !code.has(phone)) return [];
    const offered = [...code.get(phone).matchAll(/^export (?:async )?(?:const|function) (\w+)/gm)].map(
      ([, word]) => word,
    );
    const taken = offered.filter((word) => [...takers].some(([name, has]) => name !== phone && has.has(word)));
    const [from, to] = [web, phone].map((name) => `typeof import('../../../src/${name.replace(/\.tsx?$/, '')}')`);
    return taken.map((word) => `(web: ${from}['${word}']): ${to}['${word}'] => web;\n`);
  });

  const folder = path.join(root, 'node_modules', '.cache', 'twins');
  mkdirSync(folder, { recursive: true });
  writeFileSync(path.join(folder, 'twins.ts'), lines.join(''));
  writeFileSync(
    path.join(folder, 'tsconfig.json'),
    JSON.stringify({
      extends: '../../../tsconfig.json',
      files: ['twins.ts'],
      include: ['**/*.ts', '**/*.mts', '**/*.tsx'].map((names) => `../../../${names}`),
      exclude: ['../../../node_modules', '../../../dist*'],
    }),
  );
  return folder;
}
