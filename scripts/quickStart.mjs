// Arranges Expo's web files for a quick first screen: the start in several files, the rest by what each screen needs.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { circleIn } from './circleIn.mjs';
import { sortModules } from './sortModules.mjs';

const address = '/_expo/static/js/web/';
const moduleStart = /^(?=__d\()/m;
/** A module's function, its number, and the numbers of those it asks for, with the files of the late ones. */
const moduleParts = /^(__d\((function[^]*\}),(\d+),)(\[.*\]|\{.*\})\);\s*$/;
const lateImport = /(\w+)\[(\d+)\],\1\.paths/g;
/**
 * Expo's late import first tries without loading anything. In files of ours a module may be there before all that it
 * needs is: it would fail, and Metro keeps a module that has failed once from ever running.
 */
const lateImporter = 'unstable_importMaybeSync';
const attempt = /(?<=\.importAll\([\w,]*\);)try\{return \w+\(\)\}catch\((\w+)\)\{[^{}]*throw \1\}/;
const runLine = /^__r\((\d+)\);\s*/gm;
const tag = (file) => `<script src="${file}" defer></script>`;
/** The app starts with all of its files or not at all: when one doesn't come, the page is loaded anew. */
const watch = `<script>
addEventListener('error', ({ target }) => target.defer && setTimeout(() => location.reload(), 2000), true);
</script>`;

export function quickenStart(folder, warn = console.warn) {
  const expo = readExpo(folder);
  if (!expo) {
    warn('scripts/quickStart.mjs can no longer read what Expo writes: the app works, but starts slowly');
    return;
  }
  const { modules, runs, old, html } = expo;
  const { start, late, later, filesOf } = sortModules(modules, runs);
  const write = (ids) => ids.map((id) => modules.get(id).write(filesOf)).join('');
  // Chromium then compiles all functions while the files arrive, not one by one at first use. It takes six files side by
  // side: these, and the one that runs modules
  const startTexts = inParts(write(start), 5).map((text) => `//# allFunctionsCalledOnLoad\n${text}`);
  const texts = [...late.map(write), ...startTexts];

  // files know each other by number: when one changes, all get a new address
  const version = createHash('sha256').update(texts.join()).digest('hex').slice(0, 16);
  const files = texts.map((_, n) => `${address}${n}-${version}.js`);
  for (const file of old) rmSync(path.join(folder, file));
  files.forEach((file, n) => writeFileSync(path.join(folder, file), texts[n]));

  // the call that starts the app follows the loader; with developer tools open, an Error made meanwhile also reads the
  // whole file that the call stands in once more
  const run = [`(${loadLate})('${address}', '-${version}.js', ${later});`, ...runs.map((id) => `__r(${id});`)].join(
    '\n',
  );
  const tags = `${files.slice(late.length).map(tag).join('\n')}\n<script type="module">\n${run}\n</script>`;
  const kept = old.reduce((text, file) => text.replace(tag(file), ''), html);
  writeFileSync(
    path.join(folder, 'index.html'),
    kept.replace('</head>', `${watch}\n</head>`).replace('</body>', () => `${tags}\n</body>`),
  );
}

/** Modules stay whole. */
function inParts(text, count) {
  const parts = Array.from({ length: count }, () => '');
  let done = 0;
  for (const module of text.split(moduleStart)) {
    parts[Math.floor((done / text.length) * count)] += module;
    done += module.length;
  }
  return parts;
}

/** All modules, those that start the app, and the files they stood in. Nothing if any of it is written in another way. */
function readExpo(folder) {
  const html = readFileSync(path.join(folder, 'index.html'), 'utf8');
  const modules = new Map();
  const runs = [];
  const old = [];
  for (const name of readdirSync(path.join(folder, address))) {
    const text = readFileSync(path.join(folder, address, name), 'utf8');
    if (!moduleStart.test(text)) continue; // what runs modules, not one of them
    old.push(address + name);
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
  return runs.length && old.some((file) => html.includes(tag(file))) ? { html, modules, runs, old } : undefined;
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
 * Runs in the page, in place of Expo's own loader, which takes one file at a time: fetches all files at once that a late
 * import needs, and later the files of all other screens.
 */
function loadLate(before, after, later) {
  const loads = {};
  const load = (n) =>
    (loads[n] ??= new Promise((done, fail) => {
      const script = document.createElement('script');
      script.src = before + n + after;
      script.onload = done;
      script.onerror = () => {
        script.remove();
        delete loads[n]; // the next call tries anew
        fail(Object.assign(new Error(`${script.src} didn't come`), { name: 'AsyncRequireError' })); // as Expo calls it
      };
      document.head.append(script);
    }));
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => (numbers) => Promise.all(numbers.map(load)),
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
