import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import sharp from 'sharp';
import { assets as closet } from '../art/closet';
import { assets as figures } from '../art/figures';
import { bodyTypeOptions, bodyTypePaths, assets as people } from '../art/people';
import { contactSheets } from './contactSheets';

/**
 * `npm run pictures` writes the pictures that ship with the app into assets/.
 * `npm run pictures -- sheets` draws contact sheets of everything into art/sheets/, to look at after a change.
 */

/**
 * The size below which a drawing is a small mark. Marks are drawn at the size at which the app shows them, and get
 * three pixels per point; all others are drawn at twice that size.
 */
const smallMark = 32;

async function paint(file: string, svg: string) {
  const [, width] = /viewBox="0 0 (\S+)/.exec(svg) ?? [];
  const picture = sharp(Buffer.from(svg), { density: Number(width) < smallMark ? 3 * 72 : 72 });
  return file.endsWith('.jpg')
    ? picture.flatten({ background: '#ffffff' }).jpeg({ quality: 84, mozjpeg: true }).toBuffer()
    : picture.png({ palette: true, effort: 10 }).toBuffer();
}

async function write(file: string, bytes: Buffer) {
  const old = await readFile(file).catch(() => undefined);
  if (old?.equals(bytes)) return;
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, bytes);
  console.log(file, `${Math.ceil(bytes.length / 1024)} KB`);
}

/** The app colors these drawings itself, so they are written as paths, not as pictures. */
const bodyTypes = () => {
  const types = bodyTypeOptions.map((name) => {
    const values = Object.entries(bodyTypePaths(name)).map(([key, value]) => {
      const [start, text] = [`    ${key}:`, typeof value === 'string' ? `'${value}'` : value];
      const isShort = key.length < 5 || `${start} ${text},`.length <= 120; // breaks lines as the formatter does
      return `${start}${isShort ? ' ' : '\n      '}${text},\n`;
    });
    return `  ${name}: {\n${values.join('')}  },\n`;
  });
  return `/** The body types: a shape to fill with a color, and a figure in lines over it. Written by "npm run pictures". */
export const bodyTypes = {\n${types.join('')}};\n`;
};

async function main([what]: string[]) {
  if (what === 'sheets') return contactSheets((name, png) => write(`art/sheets/${name}.png`, png));
  const drawings = Object.entries({ ...people, ...figures, ...closet });
  await Promise.all(drawings.map(async ([file, draw]) => write(file, await paint(file, draw()))));
  await write('assets/images/bodyTypes.ts', Buffer.from(bodyTypes()));
}
main(process.argv.slice(2));
