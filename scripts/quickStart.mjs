// Arranges Expo's web files for a quick first screen.
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const address = '/_expo/static/js/web/';
const moduleStart = /^(?=__d\()/m;
/** A module's function, its number, and the numbers of those it asks for, with the files of the late ones. */
const moduleParts = /^(__d\((function[^]*\}),(\d+),)(\[.*\]|\{.*\})(?=\);)/;
const lateImport = /(\w+)\[(\d+)\],\1\.paths/g;
const runLines = /^(__r\(\d+\);\n?)+/m;

export function quickenStart(folder) {
  const names = readdirSync(path.join(folder, address)).filter((name) => name.endsWith('.js'));
  const texts = new Map(names.map((name) => [address + name, readFileSync(path.join(folder, address, name), 'utf8')]));
  loadSharedCodeLate(texts);
  const [main, text] = [...texts].find(([, code]) => runLines.test(code));
  const [run] = text.match(runLines);

  // Chromium then compiles all functions while the files arrive, several files side by side, not one by one at first use
  const parts = inParts(text.replace(runLines, ''), 4).map((part, n) => [main.replace('.js', `.${n}.js`), part]);
  texts.delete(main);
  rmSync(path.join(folder, main));
  for (const [file, part] of parts) texts.set(file, `//# allFunctionsCalledOnLoad\n${part}`);
  for (const [file, code] of texts) writeFileSync(path.join(folder, file), code);

  const page = path.join(folder, 'index.html');
  const tag = (file) => `<script src="${file}" defer></script>`;
  const html = readFileSync(page, 'utf8')
    .replace(/<script src="[^"]*__common-[^>]*><\/script>/, '')
    .replace(tag(main), parts.map(([file]) => tag(file)).join('\n'));
  // the call that starts the app follows the loader; with developer tools open, an Error made meanwhile also reads the
  // whole file that the call stands in once more
  writeFileSync(page, html.replace('</body>', `<script type="module">\n${loader}${run}\n</script>\n</body>`));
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

/**
 * Expo makes a file of each late import, and one more of what several of these share. That one grows with every feature,
 * and Expo loads it before the app starts. Here it comes together with the first file that needs it.
 */
function loadSharedCodeLate(texts) {
  const shared = [...texts.keys()].find((file) => file.startsWith(`${address}__common-`));
  const sharedIds = new Set(modulesIn(texts.get(shared) ?? '').map(({ id }) => id));
  const needsShared = (file) =>
    file !== shared && modulesIn(texts.get(file)).some(({ asks }) => asks.some((id) => sharedIds.has(id)));
  const together = new Map([...texts.keys()].map((file) => [file, needsShared(file) ? `${shared} ${file}` : file]));

  for (const [file, text] of texts) {
    const pieces = text.split(moduleStart).map((piece) => {
      const [module] = modulesIn(piece);
      if (!module?.late.length) return piece;
      const { places, paths, late } = module;
      const files = Object.fromEntries(late.map((id) => [id, together.get(paths[id] ?? shared)]));
      return piece.replace(moduleParts, (_, start) => start + JSON.stringify({ ...places, paths: files }));
    });
    texts.set(file, pieces.join(''));
  }
}

function modulesIn(text) {
  const found = text.split(moduleStart).map((piece) => piece.match(moduleParts));
  return found.filter(Boolean).map(([, , body, id, list]) => {
    const { paths = {}, ...places } = JSON.parse(list);
    const late = [...body.matchAll(lateImport)].map(([, , place]) => places[place]);
    const asks = Object.values(places).filter((asked) => !late.includes(asked));
    return { id: Number(id), places, paths, late, asks };
  });
}

/**
 * Expo's loader takes one file at a time, and is set while the app starts. What stands in its place takes the shared file
 * and one that needs it: both are fetched at once, but the second never runs without the first.
 */
const loader = `Object.defineProperty(globalThis, '__loadBundleAsync', {
  configurable: true,
  set: (load) =>
    Object.defineProperty(globalThis, '__loadBundleAsync', {
      async value(files) {
        const [first, second] = files.split(' ');
        const hint = { rel: 'preload', as: 'script', href: second };
        if (second) document.head.append(Object.assign(document.createElement('link'), hint));
        await load(first);
        if (second) await load(second);
      },
    }),
});
`;
