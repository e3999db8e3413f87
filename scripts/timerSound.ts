import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';

/** `npx tsx scripts/timerSound.ts` makes the ticking of the camera's timer; it needs ffmpeg. */

const rate = 44_100;
const seconds = 6;
const sound = Buffer.alloc(rate * seconds * 2);

/** A sound like a knock on wood: a short tone that fades, with a click at its beginning. */
function knock(at: number, pitch: number, loudness: number) {
  for (let i = 0; i < rate * 0.09; i++) {
    const t = i / rate;
    const tone = Math.sin(2 * Math.PI * pitch * t) + 0.4 * Math.sin(2 * Math.PI * pitch * 2.76 * t);
    const click = i < 60 ? ((i * 7919) % 200) / 200 - 0.5 : 0;
    const value = loudness * (tone * Math.exp(-t * 70) * 0.6 + click * 0.5);
    const place = (Math.round(at * rate) + i) * 2;
    if (place + 1 < sound.length) sound.writeInt16LE(Math.round(Math.max(-1, Math.min(1, value)) * 30_000), place);
  }
}

for (let second = 0; second < seconds; second++) {
  knock(second, 1150, 0.8);
  knock(second + 0.5, 860, 0.5);
}
// ticks twice as fast in the last second
for (const at of [4.25, 4.75]) knock(at, 1150, 0.6);

mkdirSync('assets/sounds', { recursive: true });
const input = `-f s16le -ar ${rate} -ac 1 -i -`.split(' ');
execFileSync('ffmpeg', ['-y', '-loglevel', 'error', ...input, '-b:a', '64k', 'assets/sounds/timer.mp3'], {
  input: sound,
});
