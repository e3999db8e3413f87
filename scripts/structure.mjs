// Checks two rules about imports for which the linter would have to see all files at once. docs/style.md gives the
// reasons.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import ts from 'typescript';
import { circleIn } from './circleIn.mjs';
import { root } from './setup.mjs';

const source = path.join(root, 'src');
const names = readdirSync(source, { recursive: true }).filter((name) => /(?<!\.(test|d))\.tsx?$/.test(name));
const files = names.map((name) => ({
  name,
  file: path.join(source, name).replace(/(\.web)?\.tsx?$/, ''),
  text: readFileSync(path.join(source, name), 'utf8'),
}));

const targetOf = (file, text) =>
  text.startsWith('@/') ? path.join(source, text.slice(2)) : path.join(path.dirname(file), text);

/** The modules that a module needs when it loads. Types and late imports don't count. */
function needsOf({ file, name, text }) {
  const { statements } = ts.createSourceFile(name, text, ts.ScriptTarget.Latest);
  return statements.flatMap(({ moduleSpecifier, importClause, exportClause, isTypeOnly }) => {
    const names = importClause?.name ? undefined : (importClause?.namedBindings ?? exportClause)?.elements;
    if (!moduleSpecifier || isTypeOnly || importClause?.isTypeOnly || names?.every((each) => each.isTypeOnly))
      return [];
    const target = targetOf(file, moduleSpecifier.text);
    return modules.has(target) ? [target] : [];
  });
}

/** The modules of the phones' app. Circles among the browser's modules, packages included, fail in its build. */
const modules = new Map(files.filter(({ name }) => !/\.web\./.test(name)).map((each) => [each.file, each]));
for (const each of modules.values()) each.asks = needsOf(each);
const circle = circleIn(modules);

/** Files at the top of a feature's folder are meant for other features. A file that none of them uses is misplaced. */
const featureOf = (file) => path.relative(source, file).split(path.sep)[0];
const takenOutside = new Set();
for (const { file, text } of files) {
  for (const { fileName } of ts.preProcessFile(text).importedFiles) {
    const target = targetOf(file, fileName);
    if (featureOf(target) !== featureOf(file)) takenOutside.add(target);
  }
}
const isFeature = (folder) =>
  folder === 'api' || (folder !== 'app' && existsSync(path.join(source, folder, 'screens.ts')));
const misplaced = [...modules.values()].filter(
  ({ file, name }) =>
    name.split(path.sep).length === 2 &&
    isFeature(featureOf(file)) &&
    !takenOutside.has(file) &&
    !name.endsWith('testData.ts'),
);

const say = (words, found) => {
  if (found.length === 0) return;
  console.error([words, ...found].join('\n'));
  process.exitCode = 1;
};
say(
  'These modules import each other:',
  (circle ?? []).map((file) => modules.get(file).name),
);
say(
  'Only their own feature uses these: move them to the subfolder that does, or to parts/ if several do:',
  misplaced.map(({ name }) => name),
);
