import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdir, stat } from 'node:fs/promises';
import { dirname } from 'node:path';
import sharp from 'sharp';
import { films } from '../art/films/films';
import { type Film, frame } from '../art/films/stage';

/**
 * `npm run films` makes all instruction films and their posters; it needs ffmpeg.
 * `npm run films -- "step 2"` only makes those with one of these words in their name.
 */

const rate = 30;
const mostBytes = 400_000;
const svg = (film: Film, t: number) => Buffer.from(frame(film, t));

async function pictures(film: Film): Promise<Buffer[]> {
  const count = Math.round(film.seconds * rate);
  const done: Buffer[] = [];
  let next = 0;
  const work = async () => {
    for (let i = next++; i < count; i = next++)
      done[i] = await sharp(svg(film, i / rate))
        .removeAlpha()
        .raw()
        .toBuffer();
  };
  await Promise.all(Array.from({ length: 5 }, work));
  return done;
}

async function encode(frames: Buffer[], { size }: Film, file: string, quality: number) {
  const from = `-f rawvideo -pix_fmt rgb24 -s ${size.join('x')} -r ${rate} -i - -vf scale=out_color_matrix=bt709:out_range=tv`;
  const colors = '-colorspace bt709 -color_primaries bt709 -color_trc bt709 -color_range tv';
  const to = `-c:v libx264 -preset slow -tune animation -crf ${quality} -g 300 -pix_fmt yuv420p ${colors} -movflags +faststart -an -f mp4`;
  const ffmpeg = spawn('ffmpeg', ['-y', '-loglevel', 'error', ...from.split(' '), ...to.split(' '), file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const ended = once(ffmpeg, 'close');
  for (const one of frames) if (!ffmpeg.stdin.write(one)) await once(ffmpeg.stdin, 'drain');
  ffmpeg.stdin.end();
  if ((await ended)[0]) throw new Error(`ffmpeg failed for ${file}`);
  return (await stat(file)).size;
}

/** The average difference between two pictures, from 0 to 255. */
const difference = (a: Buffer, b: Buffer) => a.reduce((sum, value, i) => sum + Math.abs(value - b[i]), 0) / a.length;

/** The times at which a picture differs much more from the one before than its neighbors do: something jumps there. */
const jumps = (steps: number[]) =>
  steps.flatMap((step, i) => {
    const around = Math.max(steps.at(i - 1) ?? 0, steps[(i + 1) % steps.length]);
    return step > 0.1 + 2.2 * around ? [(((i + 1) % steps.length) / rate).toFixed(2)] : [];
  });

async function make(file: string, film: Film, poster?: string) {
  const frames = await pictures(film);
  await mkdir(dirname(file), { recursive: true });
  let quality = 19;
  let bytes = await encode(frames, film, file, quality);
  while (bytes > mostBytes) bytes = await encode(frames, film, file, ++quality);
  if (poster) {
    await mkdir(dirname(poster), { recursive: true });
    await sharp(svg(film, 0)).flatten().jpeg({ quality: 88, mozjpeg: true }).toFile(poster);
  }
  const found = jumps(frames.map((one, i) => difference(frames[(i + 1) % frames.length], one)));
  const faults = found.length ? `, JUMPS at ${found.join(', ')}` : '';
  console.log(`${file}: ${film.seconds} s, ${Math.round(bytes / 1000)} KB${faults}`);
}

async function main(words: string[]) {
  for (const [file, { film, poster }] of Object.entries(films))
    if (!words.length || words.some((word) => file.includes(word))) await make(file, film, poster);
}
main(process.argv.slice(2));
