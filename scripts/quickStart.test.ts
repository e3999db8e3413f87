import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const code = '_expo/static/js/web';
const importLate = 'r(d[0])(d[1],d.paths)';
const home = { 'home.js': '__d(function(g,r,i,a,m,e,d){r(d[0])},2,[4]);\n' };
const files: Record<string, string> = {
  'main.js': `__d(function(g,r,i,a,m,e,d){${importLate}},0,{"0":1,"1":2,"paths":{"2":"/home.js"}});
__d(function(g,r,i,a,m,e,d){'loads'},1,[]);
__r(0);`,
  ...home,
  'shared.js': "__d(function(g,r,i,a,m,e,d){'shared'},4,[]);\n__d(function(g,r,i,a,m,e,d){'nobody'},5,[]);\n",
};

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(path.join(tmpdir(), 'orvelle-'));
  mkdirSync(path.join(folder, code), { recursive: true });
});
afterEach(() => rmSync(folder, { recursive: true }));

/** Writes files as Expo would, rearranges them, and returns the result. */
function arrange(texts: Record<string, string>, warn = 'undefined') {
  const tags = ['shared.js', 'main.js'].map((name) => `<script src="/${code}/${name}" defer></script>`);
  writeFileSync(path.join(folder, 'index.html'), `<body>${tags.join('')}</body>`);
  for (const [name, text] of Object.entries(texts)) writeFileSync(path.join(folder, code, name), text);
  const run = `import('./scripts/quickStart.mjs').then(({ quickenStart }) => quickenStart(${JSON.stringify(folder)}, ${warn}))`;
  execFileSync(process.execPath, ['-e', run], { stdio: 'pipe' });
  const read = (name: string) => readFileSync(path.join(folder, code, name), 'utf8');
  return {
    page: readFileSync(path.join(folder, 'index.html'), 'utf8'),
    code: Object.fromEntries(readdirSync(path.join(folder, code)).map((name) => [name, read(name)])),
  };
}

test('the page loads what the start needs, and a late import all that it needs itself', () => {
  const { page, code } = arrange(files);
  const starting = Object.keys(code).filter((name) => page.includes(name));
  const start = starting.map((name) => code[name]).join('');
  expect(start).toContain("'loads'");
  expect(start).not.toContain("'shared'");
  const [, numbers] = start.match(/"paths":\{"2":\[([\d,]+)\]\}/)!;
  const late = numbers.split(',').map((n) => Object.entries(code).find(([name]) => name.startsWith(`${n}-`))![1]);
  expect(late.join('')).toBe(`${home['home.js']}__d(function(g,r,i,a,m,e,d){'shared'},4,[]);\n`);
});

test('the page also loads what boot.web.ts imports late, behind the file that starts the app', () => {
  const main = `__d(function(g,r,i,a,m,e,d){r(d[0])},0,[1]);
__d(function(g,r,i,a,m,e,d){${importLate}},1,{"0":5,"1":2,"paths":{"2":"/home.js"}});
__r(0);`;
  const { page, code } = arrange({ ...files, 'main.js': main });
  const [first, ...others] = [...page.matchAll(/[^/]+\.js/g)].map(([name]) => code[name]);
  expect(first).toContain(importLate);
  expect(first).toContain('__r(0);');
  expect(others.join('')).toContain("'shared'");
});

test('a late import runs nothing before all that it needs is there', () => {
  const importer = (body: string) =>
    `__d(function(g,r,i,a,m,e,d){function t(t,o){const u=()=>r.importAll(t);${body}}o.unstable_importMaybeSync=t},1,[]);`;
  const load = 'const c=n(t,o);return null!=c?c.then(u):u()';
  const attempt = 'try{return u()}catch(s){const c=n(t,o);if(null!=c)return c.then(u);throw s}';
  const main = files['main.js'].replace("__d(function(g,r,i,a,m,e,d){'loads'},1,[]);", importer(attempt + load));
  const { code } = arrange({ ...files, 'main.js': main });
  expect(Object.values(code).join('')).toContain(importer(load));
});

test.each([
  ['a module', "__d(function (g, r, i, a, m, e, d) { 'shared' }, 4, []);\n"],
  [
    'a late import',
    files['shared.js'].replace("'shared'},4,[]", 'r(d[0]).late(d[1])},4,{"0":1,"1":2,"paths":{"2":"/x.js"}}'),
  ],
])('%s written in another way leaves Expo’s files as they are, with a warning', (_, text) => {
  const changed = { ...files, 'shared.js': text };
  const { page, code } = arrange(changed);
  expect(code).toEqual(changed);
  expect(page).not.toContain('__r(');
  expect(() => arrange(changed, '(text) => { throw new Error(text); }')).toThrow('starts slowly');
});

test('packages whose modules import each other are refused: one of them would find the other empty', () => {
  const circle = { 'home.js': files['home.js'].replace('[4]', '[4,2]') };
  expect(() => arrange({ ...files, ...circle })).toThrow('import each other');
});
