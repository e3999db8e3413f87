import { createHash } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import { access, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { loadSharp } from '../photos';

type Type = 'png' | 'jpeg';

async function paint(svg: string, width: number, type: Type) {
  const [, ownWidth] = /viewBox="0 0 (\S+)/.exec(svg) ?? [];
  const sharp = await loadSharp();
  const picture = sharp(Buffer.from(svg), { density: (72 * width) / Number(ownWidth) }).resize(width);
  return type === 'png'
    ? picture.png({ palette: true }).toBuffer()
    : picture.flatten({ background: '#ffffff' }).jpeg({ quality: 84 }).toBuffer();
}

/** The threads that paint also read the app's files: one stays free for them, or a new screen waits for all pictures. */
const painters = Math.max(1, Number(process.env.UV_THREADPOOL_SIZE ?? 4) - 1);
const waiting: (() => void)[] = [];
let busy = 0;

async function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  if (busy >= painters) await new Promise<void>((begin) => waiting.push(begin));
  else busy++;
  try {
    return await work();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else busy--;
  }
}

/**
 * Paints drawings into files and keeps them, each under a hash of what it shows. Several are painted at once, but the same
 * one never twice: who asks meanwhile waits for the first.
 */
export function drawnFiles(folder: string) {
  mkdirSync(folder, { recursive: true });
  const files = new Map<string, Promise<string>>();

  async function make(file: string, svg: string, width: number, type: Type) {
    const isThere = await access(file).then(
      () => true,
      () => false,
    );
    if (isThere) return file;
    await writeFile(`${file}.new`, await inTurn(() => paint(svg, width, type)));
    await rename(`${file}.new`, file);
    return file;
  }

  return (svg: string, width: number, type: Type): Promise<string> => {
    const file = join(folder, `${createHash('sha1').update(svg).digest('hex')}-${width}.${type}`);
    const known = files.get(file);
    if (known) return known;
    const made = make(file, svg, width, type).catch((error: unknown) => {
      files.delete(file);
      throw error;
    });
    files.set(file, made);
    return made;
  };
}
