import { createHash, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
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

/** Part of each picture's name: after a change in this file, too, all are painted anew. */
const painter = readFileSync(__filename);

/**
 * Paints drawings into files and keeps them, each under a hash of what it shows. Several are painted at once, but the same
 * one never twice: whoever asks meanwhile waits for the first. Other servers may use the same folder.
 */
export function drawnFiles(folder: string) {
  const beingMade = new Map<string, Promise<Buffer>>();

  async function make(file: string, svg: string, width: number, type: Type) {
    const kept = await readFile(file).catch(() => undefined);
    if (kept) return kept;
    const bytes = await inTurn(() => paint(svg, width, type));
    const unfinished = `${file}.${randomUUID()}`;
    await mkdir(folder, { recursive: true });
    await writeFile(unfinished, bytes);
    await rename(unfinished, file);
    return bytes;
  }

  return (svg: string, width: number, type: Type): Promise<Buffer> => {
    const name = createHash('sha1').update(painter).update(svg).digest('hex');
    const file = join(folder, `${name}-${width}.${type}`);
    const made = beingMade.get(file) ?? make(file, svg, width, type).finally(() => beingMade.delete(file));
    beingMade.set(file, made);
    return made;
  };
}
