// Fails when modules of the phones' app import each other. Those of the browser's, packages included, fail its build.
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import ts from 'typescript';
import { circleIn } from './circleIn.mjs';
import { root } from './setup.mjs';

const source = path.join(root, 'src');
const names = readdirSync(source, { recursive: true }).filter((name) => /(?<!\.(test|web|d))\.tsx?$/.test(name));
const files = new Map(names.map((name) => [path.join(source, name).replace(/\.tsx?$/, ''), name]));

/** What a module needs at once: neither types nor what it loads later. */
function importsOf(file, name) {
  const { statements } = ts.createSourceFile(
    name,
    readFileSync(path.join(source, name), 'utf8'),
    ts.ScriptTarget.Latest,
  );
  return statements.flatMap(({ moduleSpecifier, importClause, exportClause, isTypeOnly }) => {
    const names = importClause?.name ? undefined : (importClause?.namedBindings ?? exportClause)?.elements;
    if (!moduleSpecifier || isTypeOnly || importClause?.isTypeOnly || names?.every((each) => each.isTypeOnly))
      return [];
    const { text } = moduleSpecifier;
    const target = text.startsWith('@/') ? path.join(source, text.slice(2)) : path.join(path.dirname(file), text);
    return files.has(target) ? [target] : [];
  });
}

const modules = new Map(Array.from(files, ([file, name]) => [file, { asks: importsOf(file, name) }]));
const circle = circleIn(modules);
if (circle) {
  console.error(`These modules import each other:\n${circle.map((file) => files.get(file)).join('\n')}`);
  process.exitCode = 1;
}
