// Rearranges Expo's web files for a quick first screen: the code for the start in several files that load side by side,
// the first of which sends the first requests while the others arrive; the rest sorted by the screens that need it.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { circleIn } from './circleIn.mjs';
import { sortModules } from './sortModules.mjs';

const address = '/_expo/static/js/web/';
const moduleStart = /^(?=__d\()/m;
/** A module's function, its number, and the numbers of modules that it imports, with the files of the late imports. */
const moduleParts = /^(__d\((function[^]*\}),(\d+),)(\[.*\]|\{.*\})\);\s*$/;
const lateImport = /(\w+)\[(\d+)\],\1\.paths/g;
/**
 * Expo's late import first tries to run the module without loading anything. Sorted by us, the module may be there
 * before the modules that it needs: the attempt would fail, and Metro never runs a module again that has failed. So it
 * is cut out.
 */
const lateImporter = 'unstable_importMaybeSync';
const attempt = /(?<=\.importAll\([\w,]*\);)try\{return \w+\(\)\}catch\((\w+)\)\{[^{}]*throw \1\}/;
const runLine = /^__r\((\d+)\);\s*/gm;
const tag = (file, priority = '') => `<script src="${file}"${priority} defer></script>`;
/** If one of the start's files doesn't arrive, the app can't start: the page is loaded again. */
const watch = `<script>
addEventListener('error', ({ target }) => target.defer && setTimeout(() => location.reload(), 2000), true);
</script>`;

export function quickenStart(folder, warn = console.warn) {
  const expo = readExpo(folder);
  if (!expo) {
    warn('scripts/quickStart.mjs can no longer read what Expo writes: the app works, but starts slowly');
    return;
  }
  const { runtime, modules, runs, old, html } = expo;
  const { first, second, late, later, filesOf } = sortModules(modules, runs);
  const write = (ids) => ids.map((id) => modules.get(id).write(filesOf)).join('');
  // The call that starts the app stands behind the first modules, and runs while the other files arrive. It waits for
  // the end of its file: with developer tools open, each Error made during the start reads all functions that are still
  // running again, and the file would be the longest.
  const startApp = (version) => `(${loadLate})('${address}', '-${version}.js', ${later});
queueMicrotask(() => {
${runs.map((id) => `__r(${id});`).join('\n')}
});
`;
  // Two files are compiled side by side, and ready when the first requests are sent. More would be ready no sooner, and
  // each costs the page's own thread some time.
  const texts = [...late.map(write), runtime + write(first), ...inParts(write(second), 2)];

  // files refer to each other by number, so if one changes, all get a new address
  const version = createHash('sha256')
    .update([...texts, startApp()].join())
    .digest('hex')
    .slice(0, 16);
  texts[late.length] += startApp(version);
  // this mark makes Chromium compile all functions while the files arrive, instead of one by one at their first use
  for (let n = late.length; n < texts.length; n++) texts[n] = `//# allFunctionsCalledOnLoad\n${texts[n]}`;
  const files = texts.map((_, n) => `${address}${n}-${version}.js`);
  for (const file of old) rmSync(path.join(folder, file));
  files.forEach((file, n) => writeFileSync(path.join(folder, file), texts[n]));

  const [firstFile, ...others] = files.slice(late.length);
  const tags = [tag(firstFile, ' fetchpriority="high"'), ...others.map((file) => tag(file))].join('\n');
  const kept = old.reduce((text, file) => text.replace(tag(file), ''), html);
  writeFileSync(
    path.join(folder, 'index.html'),
    kept.replace('</head>', `${watch}\n</head>`).replace('</body>', () => `${tags}\n</body>`),
  );
}

/** Splits code into parts of about the same size, but never within a module. */
function inParts(text, count) {
  const parts = Array.from({ length: count }, () => '');
  let done = 0;
  for (const module of text.split(moduleStart)) {
    parts[Math.floor(((done + module.length / 2) / text.length) * count)] += module;
    done += module.length;
  }
  return parts;
}

/**
 * Reads the files that Expo has written: all modules, the numbers of those that start the app, and the files' names.
 * Returns undefined if anything in them isn't as expected.
 */
function readExpo(folder) {
  const html = readFileSync(path.join(folder, 'index.html'), 'utf8');
  const modules = new Map();
  const runs = [];
  const old = [];
  let runtime = '';
  for (const name of readdirSync(path.join(folder, address))) {
    const text = readFileSync(path.join(folder, address, name), 'utf8');
    old.push(address + name);
    if (!moduleStart.test(text)) {
      runtime += `${text}\n`; // it runs modules, and has none itself
      continue;
    }
    if (text.includes(lateImporter) && !attempt.test(text)) return undefined;
    const pieces = text
      .replace(attempt, '')
      .replace(runLine, (_, id) => runs.push(Number(id)) && '')
      .split(moduleStart);
    for (const module of pieces.map(readModule)) {
      if (!module) return undefined;
      modules.set(module.id, module);
    }
  }
  const circle = circleIn(modules);
  if (circle)
    throw new Error(`These modules import each other:\n${circle.map((id) => modules.get(id).head).join('\n')}`);
  return runs.length && old.some((file) => html.includes(tag(file)))
    ? { html, runtime, modules, runs, old }
    : undefined;
}

function readModule(text) {
  const [, head, body, id, list] = text.match(moduleParts) ?? [];
  if (!list) return undefined;
  const { paths = {}, ...places } = JSON.parse(list);
  const latePlaces = [...body.matchAll(lateImport)].map(([, , place]) => place);
  const late = latePlaces.map((place) => places[place]);
  if (Object.keys(paths).some((each) => !late.includes(Number(each)))) return undefined;
  return {
    id: Number(id),
    size: text.length,
    head: text.slice(0, 200),
    late,
    asks: Object.keys(places).flatMap((place) => (latePlaces.includes(place) ? [] : [places[place]])),
    write(filesOf) {
      if (!late.length) return text;
      const files = Object.fromEntries(late.map((each) => [each, filesOf(each)]));
      return `${head}${JSON.stringify({ ...places, paths: files })});\n`;
    },
  };
}

/**
 * Runs in the page and replaces Expo's loader, which loads one file after the other. Loads all files for a late import
 * at once, and in quiet moments the files of all other screens. A late import also waits for the files that come with
 * the page.
 */
function loadLate(before, after, later) {
  const pageIsRead = new Promise((done) => addEventListener('DOMContentLoaded', done));
  const loads = {};
  const load = (n) =>
    (loads[n] ??= new Promise((done, fail) => {
      const script = document.createElement('script');
      script.src = before + n + after;
      script.onload = done;
      script.onerror = () => {
        script.remove();
        delete loads[n]; // the next call tries again
        fail(Object.assign(new Error(`${script.src} didn't come`), { name: 'AsyncRequireError' })); // Expo's name
      };
      document.head.append(script);
    }));
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => (numbers) => Promise.all([pageIsRead, ...numbers.map(load)]),
    set() {},
  });
  globalThis.fetchRestOfCode = async () => {
    const quiet = globalThis.requestIdleCallback ?? setTimeout;
    for (let n = 0; n < later; ) {
      await new Promise((go) => quiet(go));
      await load(n).then(
        () => n++,
        () => new Promise((go) => setTimeout(go, 5000)),
      );
    }
  };
}
